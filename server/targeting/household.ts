import type { UsersArgsFilter } from "../../core/graphql/types.generated";
import type { BeneficiaryRecord } from "../family/records";
import { matches } from "../query/filter";

/**
 * Tells which members of the households in an audience count: checked ones and, of the kind that it
 * asks for, those of the age that it asks for.
 */
export const householdTest = (filter: UsersArgsFilter | null | undefined) => {
  const { relationship, birthDate } = filter?.beneficiaries?.SOME ?? {};
  return (beneficiary: BeneficiaryRecord): boolean =>
    beneficiary.status === "ACCEPTED" &&
    (!matches(beneficiary, { relationship }) || matches(beneficiary, { birthDate }));
};
