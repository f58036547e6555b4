/*
 * Joins the wallet's parts into one Domain: resolvers, the owners of ids, access rules, a route,
 * decisions and demo data. Most of it is handed over ready-made from the neighbouring modules.
 * Seeding needs the demo users to be in the database first.
 */
import { personal } from "../access/owner";
import type { Domain } from "../domain";
import { cardPage } from "./cardPage";
import { companyOfAccount } from "./company/companyWallet";
import { decidePayIn } from "./company/payIns";
import { companyWalletResolvers } from "./company/resolvers";
import { seedPayIns } from "./company/seed";
import { decideIdentity } from "./identityChecks";
import { walletResolvers } from "./resolvers";

/** Where people are paid: the payment provider, bank accounts, the partner card. */
export const wallet: Domain = {
  resolvers: [walletResolvers, companyWalletResolvers],
  owners: {
    mangopayBankAccountId: personal((db, id) => db.mangopayBankAccounts.get(id)),
    // The owner of this id is a company rather than a person, so only a companyId is given. When
    // no company is found, that empty result is passed on.
    mangopayUserId: (db, id) => {
      const company = companyOfAccount(db, id);
      return company && { companyId: company.id };
    },
  },
  rules: {
    // Administrators see which account an expense is paid to, and nothing of the identity check.
    MangopayUser: { default: "self", fields: { mangopayKycDocumentPagination: "own" } },
    MangopayWallet: { default: "admin", fields: {} },
    MangopayBankwireDirectPayIn: { default: "admin", fields: {} },
    MangopayBankAccount: { default: "self", fields: {} },
    MangopayKycDocument: { default: "own", fields: {} },
    TreasuryUserIban: { default: "own", fields: {} },
    SorewardsUser: { default: "own", fields: {} },
  },
  routes: { "/smart-card": cardPage },
  // decideIdentity answers false when it finds no papers for the id, which hands the decision to
  // decidePayIn. If it throws, decidePayIn isn't asked.
  decide: (desk, ...decision) =>
    decideIdentity(desk, ...decision) || decidePayIn(desk, ...decision),
  // The card record starts with onboarding not completed, so createCardLogin refuses this person
  // until completeOnboarding has updated it.
  seed: (db, now) => {
    seedPayIns(db, now);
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
