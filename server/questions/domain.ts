import type { Domain } from "../domain";

/** Questions, answers and points of contact. */
export const questions: Domain = {};
