import type { Domain } from "../domain";

/** Newsletters and their sending. */
export const newsletters: Domain = {};
