import type {
  CohortSelectionMode,
  CompanyMembershipFilter,
  CustomFieldFilter,
  ProofFileFieldType,
  ProofFileFilter,
  UsersArgsFilter,
} from "../../../core/graphql/types.generated";
import type {
  CohortUserFilters,
  CohortUserValue,
  CustomFieldCriterion,
  ProofFileCriterion,
  ProofFileValue,
} from "./cohortUserValue";

export interface ProofFileKind {
  name: string;
  fields: readonly { name: string; type: ProofFileFieldType }[];
}

const monthsOf = (days: number | null | undefined) => (days ? days / 30 : undefined);

/** The year of a day, which comes as text from a stored filter. */
const yearOf = (day: Date | string): number =>
  typeof day === "string" ? Number(day.slice(0, 4)) : day.getFullYear();

const readChildren = ({ beneficiaries }: UsersArgsFilter): CohortUserFilters["children"] => {
  const { SOME, NONE } = beneficiaries ?? {};
  if (SOME?.relationship?.is === "CHILD") {
    const { gte, lte } = SOME.birthDate ?? {};
    const year = new Date().getFullYear();
    return {
      has: true,
      age: { ...(gte && { lte: year - yearOf(gte) }), ...(lte && { gte: year - yearOf(lte) }) },
    };
  }
  return NONE?.relationship?.is === "CHILD" ? { has: false } : undefined;
};

const readCustomField = ({
  key,
  in: texts,
  gte,
  lte,
}: CustomFieldFilter): CustomFieldCriterion[] => {
  if (texts) return [{ key, type: "STRING", value: texts }];
  return typeof gte === "number" || typeof lte === "number"
    ? [{ key, type: "INTEGER", value: { gte, lte } }]
    : [];
};

/** Every condition, those of alternatives first. */
const conditionsOf = (filter: CompanyMembershipFilter): ProofFileFilter[] => [
  ...[...(filter.AND ?? []), ...(filter.OR ?? [])].flatMap(conditionsOf),
  ...(filter.proofFiles ?? []),
];

const textOf = (moment: Date | string): string =>
  typeof moment === "string" ? moment : moment.toISOString();

const readCondition = ({ isNull, in: values, gte, lte, startsAt, endsAt }: ProofFileFilter) => ({
  ...(isNull && { isNull }),
  ...(values && { in: values }),
  ...((typeof gte === "number" || typeof lte === "number") && { gte, lte }),
  ...(startsAt && { startsAt: textOf(startsAt) }),
  ...(endsAt && { endsAt: textOf(endsAt) }),
});

/** What a field was, when the company no longer keeps it. */
const typeOf = ({ in: values, startsAt, endsAt }: ProofFileValue): ProofFileFieldType => {
  if (values) return "ENUM";
  return startsAt || endsAt ? "DATE" : "NUMBER";
};

/** Criteria on fields that are gone stay: without them the audience would be wider than it was chosen. */
const readProofFiles = (
  membership: CompanyMembershipFilter,
  kinds: readonly ProofFileKind[] | null | undefined,
): ProofFileCriterion[] => {
  if (!kinds) return [];
  const types = new Map<string, ProofFileFieldType>(
    kinds.flatMap((kind) =>
      kind.fields.map(({ name, type }) => [`${kind.name}_${name}`, type] as const),
    ),
  );
  const values = new Map<string, ProofFileValue>();
  for (const condition of conditionsOf(membership))
    values.set(condition.key, { ...values.get(condition.key), ...readCondition(condition) });
  return [...values].map(([key, value]) => ({
    key,
    type: types.get(key) ?? typeOf(value),
    value,
  }));
};

/** A stored audience as the editor holds it. */
export const usersFilterToCohort = (
  filter: UsersArgsFilter | null | undefined,
  selectionMode: CohortSelectionMode,
  proofFileKinds?: readonly ProofFileKind[] | null,
): CohortUserValue => {
  if (selectionMode === "ALL") return { mode: "ALL" };
  if (selectionMode === "MANUAL") {
    const { in: chosen, notIn: leftOut } = filter?.id ?? {};
    return { mode: "SELECT", isExclusionMode: Boolean(leftOut), userIds: leftOut ?? chosen ?? [] };
  }
  const membership = filter?.companyMembership ?? {};
  const { contract, jobTitle, role, worksite, company, seniority, customFields } = membership;
  return {
    mode: "FILTER",
    filters: {
      contract: contract?.in,
      jobTitle: jobTitle?.in,
      role: role?.in,
      worksite: worksite?.in,
      subsidiary: company?.id?.in,
      status: filter?.status?.in,
      ...(seniority && {
        seniority: { gte: monthsOf(seniority.gte), lte: monthsOf(seniority.lte) },
      }),
      children: readChildren(filter ?? {}),
      customFields: customFields?.flatMap(readCustomField),
      proofFiles: readProofFiles(membership, proofFileKinds),
    },
  };
};
