/*
 * Checks the list of proof file criteria by looking up a rule for each entry's type. An entry
 * first has to have a key and a textual type; its value is then tested against that rule, and a
 * failure is reported on `type` or `value`. The number and choice rules are exported so that the
 * cards can apply the same ones.
 */
import * as z from "zod/mini";
import type { ProofFileFieldType } from "../../../core/graphql/types.generated";
import type { ProofFileCriterion } from "../audience/cohortUserValue";
import { momentSchema } from "../criterion-inputs/cohortCriteriaDateIntervalSchema";
import { cohortCriteriaIntegerRangeSchema } from "../criterion-inputs/cohortCriteriaIntegerRangeSchema";
import { isValid } from "../criterion-inputs/ruleErrors";

type Expected = "date" | "object" | "string";

const text = z.optional(z.nullable(z.string()));

/** The whole numbers that a saved audience may hold; the card itself lets more through. */
export const proofFileNumberSchema = cohortCriteriaIntegerRangeSchema();

export const proofFileChoiceSchema = z.optional(
  z.nullable(
    z.object({
      in: z.optional(z.nullable(z.array(z.string()))),
      isNull: z.optional(z.nullable(z.boolean())),
    }),
  ),
);

/**
 * Each pair holds the rule and the kind of value that a failure reports as expected.
 */
const number: [z.ZodMiniType, Expected] = [proofFileNumberSchema, "object"];
// A text has no card, so it stays without a value.
const free: [z.ZodMiniType, Expected] = [text, "string"];

/**
 * The Record makes a type added to ProofFileFieldType fail to compile until it has a rule here.
 */
const rules: Record<ProofFileFieldType, [z.ZodMiniType, Expected]> = {
  NUMBER: number,
  DIVIDE: number,
  MULTIPLY: number,
  SUBSTRACT: number,
  SUM: number,
  CURRENCY: number,
  TEXT: free,
  TEXT_AREA: free,
  DATE: [
    z.optional(z.nullable(z.object({ startsAt: momentSchema, endsAt: momentSchema }))),
    "date",
  ],
  ENUM: [proofFileChoiceSchema, "object"],
};

/**
 * Looks at own keys only, so an inherited name such as "toString" doesn't pass as a type.
 */
const isKnownType = (type: string): type is ProofFileFieldType => Object.hasOwn(rules, type);

/**
 * Loose, so that further members such as `name` survive parsing instead of being stripped. The
 * value is accepted as anything at first, because its rule depends on the type beside it.
 */
const entry = z
  .looseObject({
    key: z.string(),
    type: z.custom<ProofFileFieldType>((type) => typeof type === "string"),
    value: z.optional(z.custom<ProofFileCriterion["value"]>()),
  })
  .check(({ value: { type, value }, issues }) => {
    // Has to come before the lookup: an unknown type has no pair to take apart.
    if (!isKnownType(type)) {
      const message = `Type '${String(type)}' non reconnu.`;
      issues.push({ code: "custom", input: type, path: ["type"], message });
      return;
    }
    const [rule, expected] = rules[type];
    if (isValid(rule, value)) return;
    const message = `Le champ 'value' n'est pas valide pour le type '${type}'.`;
    console.warn(message);
    issues.push({ code: "invalid_type", expected, input: value, path: ["value"], message });
  });

export const cohortProofFilesSchema = () => z.optional(z.nullable(z.array(entry)));
