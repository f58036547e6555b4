import * as z from "zod/mini";

const moment = z.pipe(
  z.union([z.date(), z.string(), z.number()]),
  z.pipe(
    z.transform((value: Date | number | string) => new Date(value)),
    z.date(),
  ),
);
const interval = z.object({
  unit: z.enum(["second", "minute", "hour", "day", "week", "month", "year"]),
  value: z.int(),
});
const text = z.string();
const longText = z.string().check(z.minLength(1));
const isNull = z.optional(z.boolean());

const equality = <Value extends z.ZodMiniType>(value: Value) => ({
  eq: z.optional(value),
  neq: z.optional(value),
  in: z.optional(z.array(value)),
  notIn: z.optional(z.array(value)),
});
const order = <Value extends z.ZodMiniType>(value: Value) => ({
  ...equality(value),
  gt: z.optional(value),
  gte: z.optional(value),
  lt: z.optional(value),
  lte: z.optional(value),
});

/** Names what it compares with, and holds exactly one operator. */
const operation = <Type extends string, Shape extends z.core.$ZodShape>(type: Type, shape: Shape) =>
  z
    .object({ type: z.literal(type), ...shape })
    .check(
      z.refine(
        (value) =>
          Object.entries(value).filter(
            ([name, wanted]) => name !== "type" && name !== "referenceDate" && wanted !== undefined,
          ).length === 1,
        "You must set one operation per filter",
      ),
    );

const strings = operation("string", {
  ...equality(text),
  contains: z.optional(longText),
  startsWith: z.optional(longText),
  endsWith: z.optional(longText),
  isNull,
});
const numbers = operation("number", { ...order(z.number()), isNull });
const members = <Member extends string>(names: readonly Member[]) =>
  operation("enum", equality(z.enum(names)));

const keyed = z.object({
  type: z.literal("json"),
  path: z.array(text),
  op: z.union([
    strings,
    numbers,
    operation("boolean", { eq: z.optional(z.boolean()), neq: z.optional(z.boolean()) }),
    operation("date", order(moment)),
  ]),
});
const age = operation("age", { referenceDate: moment, ...order(z.number()), isNull });

const userConditions = z.object({
  id: z.optional(operation("id", equality(z.uuid()))),
  contract: z.optional(strings),
  seniority: z.optional(
    operation("interval", {
      referenceDate: z.union([z.literal("now"), moment]),
      ...order(interval),
    }),
  ),
  worksite: z.optional(strings),
  role: z.optional(members(["ADMIN", "MEMBER"])),
  status: z.optional(members(["ACTIVATED", "ARCHIVED", "BANNED", "CREATED", "INVITED"])),
  age: z.optional(age),
  metadata: z.optional(keyed),
  proofFilesMetadata: z.optional(keyed),
});
/** What can be asked of a person. A condition that is missing here would be cut off. */
export type UserConditions = z.input<typeof userConditions>;

const nodes = z.optional(z.lazy(() => z.array(node)));
const branches = { and: nodes, or: nodes };

const node: z.ZodMiniType<UserQueryFilter> = z.discriminatedUnion("filterType", [
  z.object({
    filterType: z.literal("user"),
    ...userConditions.shape,
    ...branches,
  }),
  z.object({
    filterType: z.literal("beneficiary"),
    beneficiaryType: z.enum(["CHILD", "PARTNER"]),
    age: z.optional(age),
    count: z.optional(numbers),
    ...branches,
  }),
  z.object({ filterType: z.literal("operation"), ...branches }),
]);

/** A tree of conditions on a person, as events store whom they invite. */
export interface UserQueryFilter extends Record<string, unknown> {
  filterType: "beneficiary" | "operation" | "user";
  and?: UserQueryFilter[] | undefined;
  or?: UserQueryFilter[] | undefined;
}

export const userQueryFilterSchema = node;
