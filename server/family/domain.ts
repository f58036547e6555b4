import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { beneficiaryResolvers } from "./beneficiaries";
import { decideFamily } from "./decide";
import { proofFileResolvers } from "./proofFiles";
import { familyResolvers } from "./resolvers";
import { reviewResolvers } from "./reviewLists";
import { reviewMutations } from "./reviews";
import { seedFamily } from "./seed";

/** Beneficiaries and the papers that prove who they are. */
export const family: Domain = {
  resolvers: [
    familyResolvers,
    beneficiaryResolvers,
    proofFileResolvers,
    reviewResolvers,
    reviewMutations,
  ],
  owners: {
    beneficiaryId: ofCompany((db, id) => db.beneficiaries.get(id)),
    proofFileId: ofCompany((db, id) => db.proofFiles.get(id)),
    companyConfigId: ofCompany((db, id) => db.proofFileConfigs.get(id)),
  },
  rules: {
    Beneficiary: { default: "self", fields: {} },
    ProofFile: { default: "self", fields: {} },
  },
  decide: decideFamily,
  seed: seedFamily,
};
