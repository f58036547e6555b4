import type { Domain } from "../domain";

/** Beneficiaries and the papers that prove who they are. */
export const family: Domain = {};
