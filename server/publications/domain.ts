import type { Domain } from "../domain";

/** The feed of posts. */
export const publications: Domain = {};
