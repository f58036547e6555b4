import type { Domain } from "../domain";

/** Audiences and the segments that companies keep. */
export const targeting: Domain = {};
