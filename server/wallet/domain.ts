import type { Domain } from "../domain";

/** Where people are paid: the payment provider, bank accounts, the partner card. */
export const wallet: Domain = {};
