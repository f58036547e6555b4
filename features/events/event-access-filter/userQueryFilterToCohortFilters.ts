import type {
  CohortUserFilters,
  CustomFieldCriterion,
  NumberRange,
  ProofFileCriterion,
  ProofFileValue,
} from "../../targeting/audience/cohortUserValue";

type Node = Record<string, unknown>;

const isNode = (value: unknown): value is Node =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** A member however deep, of a record of which nothing is certain. */
const dig = (value: unknown, ...path: string[]): unknown => {
  let found = value;
  for (const name of path) found = isNode(found) ? found[name] : undefined;
  return found;
};

const nodesOf = (list: unknown): Node[] => (Array.isArray(list) ? list.filter(isNode) : []);

const mergeDeep = (into: Node, more: Node): Node => {
  const merged = { ...into };
  for (const [name, value] of Object.entries(more)) {
    const known = merged[name];
    merged[name] = isNode(known) && isNode(value) ? mergeDeep(known, value) : value;
  }
  return merged;
};

/** What one condition that stands by itself says. */
export const userQueryFilterLeafToCohortFilters = (node: Node): CohortUserFilters => {
  if (node.filterType === "beneficiary") {
    if (dig(node, "count", "gt") === 0) return { children: { has: true } };
    if (dig(node, "count", "eq") === 0) return { children: { has: false } };
    for (const bound of ["gte", "lte"] as const) {
      const years = dig(node, "age", bound);
      if (typeof years === "number") return { children: { age: { [bound]: years } } };
    }
  }
  if (node.filterType !== "user") return {};
  for (const name of ["contract", "worksite", "role", "status"]) {
    const list = dig(node, name, "in");
    if (list) return { [name]: list };
  }
  for (const bound of ["gte", "lte"] as const) {
    const months = dig(node, "seniority", bound, "value");
    if (typeof months === "number") return { seniority: { [bound]: months } };
  }
  return {};
};

const given = (members: Node): Node =>
  Object.fromEntries(Object.entries(members).filter(([, value]) => value !== undefined));

const dateText = (value: unknown) => (value instanceof Date ? value.toISOString() : value);

const readCustomField = (
  key: string,
  op: unknown,
  known: CustomFieldCriterion | undefined,
): CustomFieldCriterion | undefined => {
  if (dig(op, "type") === "string")
    return { key, type: "STRING", value: dig(op, "in") as string[] };
  if (dig(op, "type") !== "number") return known;
  const bounds = given({ gte: dig(op, "gte"), lte: dig(op, "lte") }) as NumberRange;
  return {
    key,
    type: "INTEGER",
    value: { ...(known?.type === "INTEGER" && known.value), ...bounds },
  };
};

const readProofFile = (
  key: string,
  op: unknown,
  known: ProofFileCriterion | undefined,
): ProofFileCriterion | undefined => {
  const isNull = dig(op, "isNull") === true || undefined;
  const readers: Partial<Record<string, [ProofFileCriterion["type"], Node]>> = {
    string: ["ENUM", { in: dig(op, "in"), isNull }],
    number: [
      "NUMBER",
      { gte: dig(op, "gte") || undefined, lte: dig(op, "lte") || undefined, isNull },
    ],
    date: ["DATE", { startsAt: dateText(dig(op, "gt")), endsAt: dateText(dig(op, "lt")) }],
  };
  const read = readers[String(dig(op, "type"))];
  if (!read) return known;
  const [type, value] = read;
  return { key, type, value: { ...(known?.value as ProofFileValue | undefined), ...given(value) } };
};

/** The criteria of a stored filter. Whatever is unknown in it says nothing. */
export const userQueryFilterToCohortFilters = (filter: unknown): CohortUserFilters => {
  const top = [...nodesOf(dig(filter, "and")), ...nodesOf(dig(filter, "or"))];
  if (!top.length) return {};

  let plain: Node = {};
  const customFields = new Map<string, CustomFieldCriterion>();
  const proofFiles = new Map<string, ProofFileCriterion>();

  const readKeyed = <Criterion>(
    json: unknown,
    found: Map<string, Criterion>,
    read: (key: string, op: unknown, known: Criterion | undefined) => Criterion | undefined,
  ) => {
    const path = dig(json, "path");
    const key = Array.isArray(path) ? path.join(".") : "";
    const criterion = read(key, dig(json, "op"), found.get(key));
    if (criterion) found.set(key, criterion);
  };
  const visit = (node: Node): void => {
    if (node.filterType === "operation")
      for (const part of [...nodesOf(node.and), ...nodesOf(node.or)]) visit(part);
    else if (node.filterType === "user" && node.metadata)
      readKeyed(node.metadata, customFields, readCustomField);
    else if (node.filterType === "user" && node.proofFilesMetadata)
      readKeyed(node.proofFilesMetadata, proofFiles, readProofFile);
    else plain = mergeDeep(plain, { ...userQueryFilterLeafToCohortFilters(node) });
  };
  for (const node of top) visit(node);

  // The order of the members is that of the summary of an event's access.
  return {
    customFields: [...customFields.values()],
    ...plain,
    ...(proofFiles.size && { proofFiles: [...proofFiles.values()] }),
  };
};
