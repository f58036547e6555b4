import type { Domain } from "../domain";

/** The drive of company documents. */
export const documents: Domain = {};
