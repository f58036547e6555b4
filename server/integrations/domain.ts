import type { Domain } from "../domain";

/** HR software and its synchronisations. */
export const integrations: Domain = {};
