import type {
  BeneficiaryFilter,
  CompanyMembershipFilter,
  UsersArgsFilter,
} from "../../core/graphql/types.generated";
import { ApiError } from "../errors";
import { isRecord } from "../query/fields";

type Known<Filter> = Record<keyof Filter, true>;

/** What can be asked of people: a field that the API gains has to be answered, and named here. */
const person: Known<UsersArgsFilter> = {
  id: true,
  search: true,
  email: true,
  status: true,
  companyMembership: true,
  beneficiaries: true,
  preferences: true,
};
const membership: Known<CompanyMembershipFilter> = {
  company: true,
  state: true,
  role: true,
  contract: true,
  jobTitle: true,
  worksite: true,
  seniority: true,
  customFields: true,
  proofFiles: true,
  AND: true,
  OR: true,
};
const beneficiary: Known<BeneficiaryFilter> = { relationship: true, status: true, birthDate: true };

const check = (filter: object | null | undefined, known: object) => {
  for (const name of Object.keys(filter ?? {}))
    if (!Object.hasOwn(known, name))
      throw new ApiError("not-implemented", `People cannot be found by "${name}" yet`);
};

const checkMembership = (filter: CompanyMembershipFilter | null | undefined): void => {
  check(filter, membership);
  for (const one of [...(filter?.AND ?? []), ...(filter?.OR ?? [])]) checkMembership(one);
};

/** Refuses a filter with a field that nobody reads: it would mean everybody, or nobody. */
export const checkPersonFilter = (filter: UsersArgsFilter | null | undefined): void => {
  check(filter, person);
  checkMembership(filter?.companyMembership);
  for (const some of Object.values(filter?.beneficiaries ?? {}))
    check(isRecord(some) ? some : undefined, beneficiary);
};
