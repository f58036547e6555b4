import type { Domain } from "../domain";
import { walletResolvers } from "./resolvers";

/** Where people are paid: the payment provider, bank accounts, the partner card. */
export const wallet: Domain = {
  resolvers: [walletResolvers],
  rules: {
    MangopayUser: { default: "self", fields: {} },
    MangopayBankAccount: { default: "self", fields: {} },
  },
};
