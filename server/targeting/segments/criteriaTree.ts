/*
 * Defines the criteria that a segment may hold, both as a schema for checking and as types for the
 * matcher. A leaf asks one thing of one field, and its type decides which operators and values it
 * takes; groups join leaves and other groups to any depth.
 */
import * as z from "zod/mini";

const field = z.string().check(z.minLength(1));
const day = z.iso.date();
const numberOperator = z.enum([
  "EQUALS",
  "GREATER_THAN",
  "GREATER_THAN_OR_EQUAL",
  "LESS_THAN",
  "LESS_THAN_OR_EQUAL",
  "BETWEEN",
]);
/**
 * The number of values is not checked here; the matcher treats a range with too few as not met.
 */
const numbers = { field, operator: numberOperator, value: z.array(z.number()) };

const leaf = z.discriminatedUnion("type", [
  z.object({
    type: z.literal("string"),
    field,
    operator: z.enum(["EQUALS", "CONTAINS", "STARTS_WITH", "ENDS_WITH"]),
    value: z.array(z.string()),
  }),
  z.object({ type: z.literal("number"), ...numbers }),
  z.object({ type: z.literal("duration"), ...numbers }),
  z.object({
    type: z.literal("date"),
    field,
    operator: z.enum(["EQUALS", "AFTER", "BEFORE", "AFTER_OR_EQUAL", "BEFORE_OR_EQUAL", "BETWEEN"]),
    value: z.array(day),
  }),
  z.object({
    type: z.literal("children"),
    ...numbers,
    minBirthDate: z.optional(day),
    maxBirthDate: z.optional(day),
  }),
  z.object({
    type: z.literal("partner"),
    field,
    operator: z.literal("EQUALS"),
    value: z.array(z.number()),
    minUnionDate: z.optional(day),
    maxUnionDate: z.optional(day),
  }),
  z.object({ type: z.literal("null"), field, operator: z.enum(["IS_NULL", "IS_NOT_NULL"]) }),
]);

const group = z.object({
  type: z.enum(["and", "or"]),
  // A getter, because criteriaTree is declared further down and cannot be read yet while this
  // object is built.
  get criterias() {
    return z.array(criteriaTree);
  },
});

/**
 * The type is written out because the schema contains itself, and TypeScript cannot infer it from
 * a circular definition.
 */
export const criteriaTree: z.ZodMiniType<CriteriaNode> = z.union([leaf, group]);

export type CriteriaLeaf = z.infer<typeof leaf>;
export type CriteriaNode = CriteriaLeaf | { type: "and" | "or"; criterias: CriteriaNode[] };
