/*
 * Registers allowances with the server: resolvers, the lookup of an id's owner, the rules on who
 * may read which field, the export route and the seed. Any argument named in `owners` is traced to
 * a company and its grantees through the same lookup, and the four granted kinds share one set of
 * field rules, while drafts are for administrators.
 */
import type { FindOwner } from "../access/owner";
import type { TypeRules } from "../access/rules";
import type { Domain } from "../domain";
import { companyAllowances } from "./companyResolvers";
import { exportGrantees } from "./exportGrantees";
import { grantOf } from "./grants";
import { allowanceMutations } from "./mutations";
import { allowanceResolvers } from "./resolvers";
import { seedAllowances } from "./seed/seed";

/**
 * Gives undefined for an unknown id.
 */
const subvention: FindOwner = (db, id) => {
  const found = db.subventions.get(id);
  return (
    found && {
      companyId: found.companyId,
      // A function, so the grants are only searched when someone asks about a particular user.
      isGivenTo: (userId) => grantOf(db, id, userId) !== undefined,
    }
  );
};

/** Employees know an allowance by what it gives them, not by what it costs. */
const allowance: TypeRules = {
  default: "member",
  fields: {
    budgetTotalBigInt: "admin",
    budgetConsumedBigInt: "admin",
    cohort: "admin",
    granteesCount: "admin",
    transactionsPagination: "admin",
    userPagination: "admin",
  },
};

/** What companies pay towards their people's purchases. */
export const allowances: Domain = {
  resolvers: [allowanceResolvers, allowanceMutations, companyAllowances],
  owners: { discountSubventionId: subvention, subventionId: subvention },
  withoutOwner: ["subventionSchemaId"],
  rules: {
    SubventionDraft: { default: "admin", fields: {} },
    SubventionFund: allowance,
    SubventionDiscountAmount: allowance,
    SubventionDiscountPercentage: allowance,
    SubventionFixedPrice: allowance,
  },
  routes: { "/v1/subvention": exportGrantees },
  seed: seedAllowances,
};
