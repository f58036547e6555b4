/*
 * Chooses people by the fields that a company defines itself, each criterion being a list of texts
 * or a range of numbers under the field's key. The people filter holds a field in one condition,
 * while event nodes split a range into one node for each bound, which reading joins again by key.
 * The recap works from the filter's conditions and the company's fields, whose labels it shows.
 */
import type { TFunction } from "i18next";
import type { CustomFieldFilter } from "../../../../core/graphql/types.generated";
import { cohortCustomFieldsSchema } from "../../company-criteria/cohortCustomFieldsSchema";
import type { CustomFieldCriterion, NumberRange } from "../cohortUserValue";
import type { Criterion } from "../criterion";
import { keyedOperation, userNode, withKeyed } from "../queryNodes";
import type { CustomField } from "../recap";
import { dig } from "../storedNodes";
import type { UserQueryFilter } from "../userQueryFilterSchema";
import { boundsOf } from "../writeProofFiles";

const writeFilter = (criterion: CustomFieldCriterion): CustomFieldFilter[] => {
  const { key, type, value } = criterion;
  // A field that was added but has no value yet writes nothing, as does an empty list of texts.
  if (!value) return [];
  if (type === "STRING") return value.length ? [{ key, in: value }] : [];
  // Tests for numbers and not for truth, so that 0 counts as a bound here.
  const isBounded = typeof value.gte === "number" || typeof value.lte === "number";
  return isBounded ? [{ key, ...boundsOf(value) }] : [];
};

/**
 * The stored filter doesn't name the type, so it follows from the members: a list makes a STRING,
 * a bound an INTEGER. A condition with neither is no criterion of this kind and gives an empty
 * array, which flatMap drops.
 */
const readFilter = ({ key, in: texts, gte, lte }: CustomFieldFilter): CustomFieldCriterion[] => {
  if (texts) return [{ key, type: "STRING", value: texts }];
  return typeof gte === "number" || typeof lte === "number"
    ? [{ key, type: "INTEGER", value: { gte, lte } }]
    : [];
};

const writeNodes = ({ key, type, value }: CustomFieldCriterion): UserQueryFilter[] => {
  const path = [key];
  if (type === "STRING")
    return value?.length
      ? [userNode({ metadata: { type: "json", path, op: { type: "string", in: value } } })]
      : [];
  // { gte: 1, lte: 3 } on "days" gives two nodes with the path ["days"], one with gte 1 and one
  // with lte 3.
  return (["gte", "lte"] as const).flatMap((bound) => {
    const limit = value?.[bound];
    return typeof limit === "number"
      ? [userNode({ metadata: { type: "json", path, op: { type: "number", [bound]: limit } } })]
      : [];
  });
};

const readOperation = (
  key: string,
  op: unknown,
  known: CustomFieldCriterion | undefined,
): CustomFieldCriterion | undefined => {
  if (dig(op, "type") === "string")
    return { key, type: "STRING", value: dig(op, "in") as string[] };
  if (dig(op, "type") !== "number") return undefined;
  // Starts from a copy of the bounds read so far: with { gte: 1 } known, a node with lte 3 gives {
  // gte: 1, lte: 3 }. A known list of texts is not carried into a range.
  const range: NumberRange = { ...(known?.type === "INTEGER" && known.value) };
  for (const bound of ["gte", "lte"] as const) {
    const limit = dig(op, bound);
    if (typeof limit === "number") range[bound] = limit;
  }
  return { key, type: "INTEGER", value: range };
};

const lineOf = (
  t: TFunction,
  { key, in: values, gte, lte }: CustomFieldFilter,
  fields: readonly CustomField[],
): string => {
  const field = fields.find((one) => one.key === key);
  // Without the field there is no label to show, so the line stays empty.
  if (!field) return "";
  const { label: name } = field;
  if (field.type === "STRING")
    return values ? t("customIn", { name, values: values.join(", ") }) : "";
  if (typeof gte === "number")
    return typeof lte === "number"
      ? t("customBetween", { name, gte, lte })
      : t("customGte", { name, gte });
  return typeof lte === "number" ? t("customLte", { name, lte }) : "";
};

/** What the company itself keeps of its people. */
export const customFields: Criterion<"customFields"> = {
  schema: cohortCustomFieldsSchema,
  people: {
    write: (criteria) => ({
      companyMembership: { customFields: criteria?.flatMap(writeFilter) },
    }),
    read: ({ companyMembership }) => companyMembership?.customFields?.flatMap(readFilter),
  },
  event: {
    text: null,
    write: (criteria) => (criteria ?? []).flatMap(writeNodes),
    // Undefined tells that the node holds no such field or an operation of another type. Otherwise
    // the result is the list of criteria with this one worked in.
    read: (node, known) => {
      const { key, op } = keyedOperation(node, "metadata") ?? {};
      if (key === undefined) return undefined;
      const read = readOperation(
        key,
        op,
        known?.find((one) => one.key === key),
      );
      return read && withKeyed(known, read);
    },
  },
  ticket: null,
  recap: {
    words: () => ({}),
    // One entry for each condition, in the filter's order.
    lines: (t, content) => content.customFields.map((filter) => lineOf(t, filter, content.fields)),
  },
};
