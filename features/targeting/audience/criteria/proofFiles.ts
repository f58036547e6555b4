/*
 * Chooses people by what their papers prove: listed values, numbers, dates, or that a paper was
 * not given. The people filter may spread one field over alternatives, and event nodes may spread
 * it over several nodes; both readings join the pieces by key into one criterion. Types come from
 * the company's kinds of paper or, for events, from the operation itself.
 */
import type { TFunction } from "i18next";
import type {
  CompanyMembershipFilter,
  ProofFileFieldType,
  ProofFileFilter,
} from "../../../../core/graphql/types.generated";
import { toast } from "../../../../core/notices/toasts";
import { cohortProofFilesSchema } from "../../company-criteria/cohortProofFilesSchema";
import type { ProofFileCriterion, ProofFileValue } from "../cohortUserValue";
import type { Criterion } from "../criterion";
import type { ProofFileKind } from "../proofFileKind";
import { proofFileToNodes } from "../proofFileToNodes";
import { keyedOperation, withKeyed } from "../queryNodes";
import { dig } from "../storedNodes";
import type { UserQueryFilter } from "../userQueryFilterSchema";
import { writeProofFiles } from "../writeProofFiles";

/** Every condition, those of alternatives first. */
const conditionsOf = (filter: CompanyMembershipFilter): ProofFileFilter[] => [
  ...[...(filter.AND ?? []), ...(filter.OR ?? [])].flatMap(conditionsOf),
  ...(filter.proofFiles ?? []),
];

/**
 * A filter that was just written can hold Dates, a stored one holds texts; criteria keep texts.
 */
const textOf = (moment: Date | string): string =>
  typeof moment === "string" ? moment : moment.toISOString();

/**
 * Leaves out what is absent, so that an alternative with only isNull doesn't wipe out the bounds
 * of another when readFilters spreads them together.
 */
const readCondition = ({ isNull, in: values, gte, lte, startsAt, endsAt }: ProofFileFilter) => ({
  ...(isNull && { isNull }),
  ...(values && { in: values }),
  ...((typeof gte === "number" || typeof lte === "number") && { gte, lte }),
  ...(startsAt && { startsAt: textOf(startsAt) }),
  ...(endsAt && { endsAt: textOf(endsAt) }),
});

/** What a field was, when the company no longer keeps it. */
const typeOf = ({ in: values, startsAt, endsAt }: ProofFileValue): ProofFileFieldType => {
  // A mere absence shows no type and counts as NUMBER.
  if (values) return "ENUM";
  return startsAt || endsAt ? "DATE" : "NUMBER";
};

/** Criteria on fields that are gone stay: without them the audience would be wider than it was chosen. */
const readFilters = (
  membership: CompanyMembershipFilter,
  kinds: readonly ProofFileKind[] | null | undefined,
): ProofFileCriterion[] => {
  // Without the kinds the fields' types are not known yet, so nothing is read.
  if (!kinds) return [];
  const types = new Map<string, ProofFileFieldType>(
    kinds.flatMap((kind) =>
      kind.fields.map(({ name, type }) => [`${kind.name}_${name}`, type] as const),
    ),
  );
  // One entry for each key, in the order in which keys are first met. The alternatives { isNull:
  // true } and { gte: 2 } on the same field become one value with both.
  const values = new Map<string, ProofFileValue>();
  for (const condition of conditionsOf(membership))
    values.set(condition.key, { ...values.get(condition.key), ...readCondition(condition) });
  return [...values].map(([key, value]) => ({
    key,
    type: types.get(key) ?? typeOf(value),
    value,
  }));
};

const writeNodes = (criterion: ProofFileCriterion): UserQueryFilter[] => {
  // Caught for each criterion, so that one which can't be converted doesn't keep the others from
  // being written.
  try {
    return proofFileToNodes(criterion);
  } catch {
    console.error("Error while converting proof file filter");
    toast.error("Error while converting proof file filter");
    return [];
  }
};

const dateText = (value: unknown) => (value instanceof Date ? value.toISOString() : value);

const readOperation = (op: unknown): [ProofFileFieldType, object] | undefined => {
  // True or undefined, never false, so that `given` can drop it.
  const isNull = dig(op, "isNull") === true || undefined;
  switch (dig(op, "type")) {
    case "string":
      return ["ENUM", { in: dig(op, "in"), isNull }];
    case "number":
      // A bound of 0 counts as none and becomes undefined.
      return [
        "NUMBER",
        { gte: dig(op, "gte") || undefined, lte: dig(op, "lte") || undefined, isNull },
      ];
    case "date":
      // The node's gt and lt are the start and end of the period.
      return ["DATE", { startsAt: dateText(dig(op, "gt")), endsAt: dateText(dig(op, "lt")) }];
    default:
      return undefined;
  }
};

/**
 * Members that are undefined would overwrite known ones when spread. With { gte: 2 } known, a node
 * with lte 5 is read as gte undefined and lte 5; only lte passes, and the criterion becomes { gte:
 * 2, lte: 5 }.
 */
const given = (value: object): ProofFileValue =>
  Object.fromEntries(Object.entries(value).filter(([, member]) => member !== undefined));

/**
 * The first kind of condition that is found gives the line: values, then numbers, then dates, and
 * absence only when nothing else is set. The numbers are compared with null, so a bound of 0 is
 * still told.
 */
const lineOf = (t: TFunction, filter: ProofFileFilter, name: string): string => {
  const { in: values, gte, lte, startsAt, endsAt, isNull } = filter;
  if (values) return t("customIn", { name, values: values.join(", ") });
  if (gte != null && lte != null) return t("customBetween", { name, gte, lte });
  if (gte != null) return t("customGte", { name, gte });
  if (lte != null) return t("customLte", { name, lte });
  if (startsAt && endsAt) return t("dateRange", { startsAt, endsAt });
  if (startsAt) return t("startsAt", { startsAt });
  if (endsAt) return t("endsAt", { endsAt });
  return isNull == null ? "" : t("isNull", { name });
};

/** What people prove with papers. */
export const proofFiles: Criterion<"proofFiles"> = {
  schema: cohortProofFilesSchema,
  people: {
    // No criteria are written as an empty list, so writeProofFiles is never given null.
    write: (criteria) => ({ companyMembership: writeProofFiles(criteria ?? []) }),
    read: ({ companyMembership }, kinds) => readFilters(companyMembership ?? {}, kinds),
  },
  event: {
    text: null,
    write: (criteria) => (criteria ?? []).flatMap(writeNodes),
    read: (node, known) => {
      const { key, op } = keyedOperation(node, "proofFilesMetadata") ?? {};
      const read = readOperation(op);
      // A node of another criterion, or with an operation of unknown type, is left to others.
      if (key === undefined || !read) return undefined;
      const [type, value] = read;
      // The value of a criterion may also be a text, which has no members to carry over; the
      // spread below takes only objects.
      const before = known?.find((one) => one.key === key)?.value;
      return withKeyed(known, {
        key,
        type,
        value: { ...(typeof before === "object" && before), ...given(value) },
      });
    },
  },
  ticket: null,
  recap: {
    words: () => ({}),
    lines: (t, content) =>
      content.proofFiles.map((filter) => lineOf(t, filter, content.proofFileName(filter.key))),
  },
};
