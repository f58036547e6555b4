import { toast } from "../../../core/notices/toasts";
import type {
  CohortUserFilters,
  CustomFieldCriterion,
  ProofFileCriterion,
} from "../../targeting/audience/cohortUserValue";
import { allOf, proofFileToNodes, userNode } from "./proofFileToNodes";
import { userQueryFilterSchema, type UserQueryFilter } from "./userQueryFilterSchema";

type Criterion = "contract" | "role" | "status" | "worksite";

const listNode = (name: Criterion, type: "enum" | "string", list: string[] | null | undefined) =>
  list?.length ? [userNode({ [name]: { type, in: list } })] : [];

const childNode = (condition: object): UserQueryFilter => ({
  filterType: "beneficiary",
  beneficiaryType: "CHILD",
  ...condition,
});

const childrenNodes = (children: CohortUserFilters["children"], referenceDate: Date) => {
  const { has, age } = children ?? {};
  const ageNode = (bound: object) => childNode({ age: { type: "age", referenceDate, ...bound } });
  return [
    ...(typeof has === "boolean"
      ? [childNode({ count: { type: "number", ...(has ? { gt: 0 } : { eq: 0 }) } })]
      : []),
    ...(age?.gte ? [ageNode({ gte: age.gte })] : []),
    ...(age?.lte ? [ageNode({ lte: age.lte })] : []),
  ];
};

const seniorityNodes = (seniority: CohortUserFilters["seniority"], reference: Date) => {
  const monthsNode = (bound: "gte" | "lte", value: number, referenceDate: Date | "now") =>
    userNode({ seniority: { type: "interval", referenceDate, [bound]: { unit: "month", value } } });
  const { gte, lte } = seniority ?? {};
  return [
    // Whoever only reaches it by the event's date can't register yet.
    ...(gte ? [allOf([monthsNode("gte", gte, reference), monthsNode("gte", gte, "now")])] : []),
    ...(lte ? [monthsNode("lte", lte, reference)] : []),
  ];
};

const customFieldNodes = ({ key, type, value }: CustomFieldCriterion): UserQueryFilter[] => {
  const nodeOf = (op: object) => userNode({ metadata: { type: "json", path: [key], op } });
  if (type === "STRING") return value?.length ? [nodeOf({ type: "string", in: value })] : [];
  return [
    ...(typeof value?.gte === "number" ? [nodeOf({ type: "number", gte: value.gte })] : []),
    ...(typeof value?.lte === "number" ? [nodeOf({ type: "number", lte: value.lte })] : []),
  ];
};

const readableProofFileNodes = (criterion: ProofFileCriterion): UserQueryFilter[] => {
  try {
    return proofFileToNodes(criterion);
  } catch {
    console.error("Error while converting proof file filter");
    toast.error("Error while converting proof file filter");
    return [];
  }
};

/**
 * The criteria of an audience as events store them. Ages and time in the company count at the
 * reference date. Throws for criteria that the API could not read.
 */
export const cohortFiltersToUserQueryFilter = (
  filters: CohortUserFilters | null | undefined,
  referenceDate: Date = new Date(),
): UserQueryFilter => {
  if (!filters) return userNode({});
  return userQueryFilterSchema.parse(
    allOf([
      ...listNode("contract", "string", filters.contract),
      ...listNode("worksite", "string", filters.worksite),
      ...listNode("role", "enum", filters.role),
      ...listNode("status", "enum", filters.status),
      ...childrenNodes(filters.children, referenceDate),
      ...seniorityNodes(filters.seniority, referenceDate),
      ...(filters.customFields ?? []).flatMap(customFieldNodes),
      ...(filters.proofFiles ?? []).flatMap(readableProofFileNodes),
    ]),
  );
};
