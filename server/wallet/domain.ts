import { personal } from "../access/owner";
import type { Domain } from "../domain";
import { cardPage } from "./cardPage";
import { decideIdentity } from "./identityChecks";
import { walletResolvers } from "./resolvers";

/** Where people are paid: the payment provider, bank accounts, the partner card. */
export const wallet: Domain = {
  resolvers: [walletResolvers],
  owners: { mangopayBankAccountId: personal((db, id) => db.mangopayBankAccounts.get(id)) },
  rules: {
    // Administrators see which account an expense is paid to, and nothing of the identity check.
    MangopayUser: { default: "self", fields: { mangopayKycDocumentPagination: "own" } },
    MangopayBankAccount: { default: "self", fields: {} },
    MangopayKycDocument: { default: "own", fields: {} },
    TreasuryUserIban: { default: "own", fields: {} },
    SorewardsUser: { default: "own", fields: {} },
  },
  routes: { "/smart-card": cardPage },
  decide: decideIdentity,
  seed: (db) => {
    const user = db.users.find(({ email }) => email === "employee@demo.example");
    if (!user) throw new Error("The demo accounts come first");
    db.sorewardsUsers.insert({
      __typename: "SorewardsUser",
      id: `sorewards-${user.id}`,
      companyId: user.companyId,
      userId: user.id,
      onboardingCompleted: false,
    });
  },
};
