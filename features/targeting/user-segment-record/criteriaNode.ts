interface Leaf<Type extends string> {
  type: Type;
  /** The attribute that it is about, as a criteria definition names it. */
  field: string;
  operator: string;
}

interface ValueLeaf<Type extends string, Value> extends Leaf<Type> {
  value: Value[];
}

/** A condition on one attribute. Days are written YYYY-MM-DD, durations in months. */
export type CriteriaLeaf =
  | ValueLeaf<"string", string>
  | ValueLeaf<"number" | "duration", number>
  | ValueLeaf<"date", string>
  | (ValueLeaf<"children", number> & { minBirthDate?: string; maxBirthDate?: string })
  | (ValueLeaf<"partner", number> & { minUnionDate?: string; maxUnionDate?: string })
  | Leaf<"null">;

export interface CriteriaGroup {
  type: "and" | "or";
  criterias: CriteriaNode[];
}

/** Part of the tree that tells whom a segment targets. The server evaluates it. */
export type CriteriaNode = CriteriaLeaf | CriteriaGroup;

/** What the builder writes: one child for each attribute in use. */
export interface CriteriaRoot extends CriteriaGroup {
  type: "and";
}

export const isGroup = (node: CriteriaNode): node is CriteriaGroup =>
  node.type === "and" || node.type === "or";
