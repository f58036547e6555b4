import type { Domain } from "../domain";

/** Dashboards, mailed exports and invoices. */
export const reports: Domain = {};
