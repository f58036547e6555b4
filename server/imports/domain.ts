import type { Domain } from "../domain";

/** Files of people, read and applied. */
export const imports: Domain = {};
