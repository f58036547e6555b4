interface Leaf<Type extends string> {
  type: Type;
  /** The attribute that it is about, as a criteria definition names it. */
  field: string;
  operator: string;
}

interface ValueLeaf<Type extends string, Value> extends Leaf<Type> {
  value: Value[];
}

type UserSegmentStringCriteria = ValueLeaf<"string", string>;
type UserSegmentNumberCriteria = ValueLeaf<"number", number>;
/** In months. */
type UserSegmentDurationCriteria = ValueLeaf<"duration", number>;
/** Days are written YYYY-MM-DD, here and below. */
type UserSegmentDateCriteria = ValueLeaf<"date", string>;
export type UserSegmentNullCriteria = Leaf<"null">;

interface UserSegmentChildrenCriteria extends ValueLeaf<"children", number> {
  minBirthDate?: string;
  maxBirthDate?: string;
}

interface UserSegmentPartnerCriteria extends ValueLeaf<"partner", number> {
  minUnionDate?: string;
  maxUnionDate?: string;
}

/** A condition on one attribute. */
export type UserSegmentLeafCriteria =
  | UserSegmentStringCriteria
  | UserSegmentNumberCriteria
  | UserSegmentDurationCriteria
  | UserSegmentDateCriteria
  | UserSegmentChildrenCriteria
  | UserSegmentPartnerCriteria
  | UserSegmentNullCriteria;

interface Group<Type extends string> {
  type: Type;
  criterias: UserSegmentBaseCriteria[];
}

/** At the root the builder writes one: a child for each attribute in use. */
export type UserSegmentAndCriteria = Group<"and">;
export type UserSegmentOrCriteria = Group<"or">;

/** Part of the tree that tells whom a segment targets. The server evaluates it. */
export type UserSegmentBaseCriteria =
  | UserSegmentLeafCriteria
  | UserSegmentAndCriteria
  | UserSegmentOrCriteria;

export const isGroup = (
  node: UserSegmentBaseCriteria,
): node is UserSegmentAndCriteria | UserSegmentOrCriteria =>
  node.type === "and" || node.type === "or";
