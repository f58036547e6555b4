import { isValidDate, toDate } from "../../../core/dates/dates";
import type { ProofFileCriterion } from "./cohortUserValue";
import { allOf, userNode } from "./queryNodes";
import type { UserConditions, UserQueryFilter } from "./userQueryFilterSchema";

type Operation = NonNullable<UserConditions["proofFilesMetadata"]>["op"];

const calculated = new Set(["DIVIDE", "MULTIPLY", "NUMBER", "SUBSTRACT", "SUM"]);
const chosen = new Set(["ENUM", "TEXT", "TEXT_AREA"]);

const isGiven = (value: unknown): value is number => typeof value === "number";

/** The conditions on one value of a person's papers; people who have not given it may count too. */
export const proofFileToNodes = ({ key, type, value }: ProofFileCriterion): UserQueryFilter[] => {
  if (!value || typeof value === "string") return [];
  const nodeOf = (op: Operation) =>
    userNode({ proofFilesMetadata: { type: "json", path: [key], op } });

  if (type === "DATE") {
    const { startsAt, endsAt } = value;
    return [
      ...(isValidDate(startsAt) ? [nodeOf({ type: "date", gt: toDate(startsAt) })] : []),
      ...(isValidDate(endsAt) ? [nodeOf({ type: "date", lt: toDate(endsAt) })] : []),
    ];
  }

  const isNumber = calculated.has(type);
  if (!isNumber && !chosen.has(type)) return [];
  const { gte, lte, in: values } = value;
  const conditions = isNumber
    ? [
        ...(isGiven(gte) ? [nodeOf({ type: "number", gte })] : []),
        ...(isGiven(lte) ? [nodeOf({ type: "number", lte })] : []),
      ]
    : values?.length
      ? [nodeOf({ type: "string", in: values })]
      : [];
  if (value.isNull !== true) return conditions;

  const missing = nodeOf({ type: isNumber ? "number" : "string", isNull: true });
  const [first, ...others] = conditions;
  if (!first) return [missing];
  return [{ filterType: "operation", or: [missing, others.length ? allOf(conditions) : first] }];
};
