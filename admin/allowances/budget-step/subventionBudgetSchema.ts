/*
 * Validates the budget form in two stages. First each field is checked by itself for type, sign
 * and size, and the dates for being there; a missing date ends the validation at that point. Then
 * the budgetRules for the chosen format add their issues to the same list, so the form gets all
 * messages by field.
 */
import i18next from "i18next";
import * as z from "zod/mini";
import { addDays, isBefore, isValidDate } from "../../../core/dates/dates";
import { formatMoney } from "../../../core/money/money";
import { missingDay } from "../../../ui/forms/inputs/dates/dayWithin";
import type { SubventionType } from "../../../core/graphql/types.generated";
import { budgetRules } from "./budgetRules";

type Amount = number | null | undefined;

/** Amounts in cents. */
export interface SubventionBudgetFormValues {
  subventionType?: SubventionType | undefined;
  startsAt?: Date | null | undefined;
  endsAt?: Date | null | undefined;
  amountByGrantee?: Amount;
  amountDiscounted?: Amount;
  productQuantity?: Amount;
  percentageDiscounted?: Amount;
  maxAmountDiscountedByGrantee?: Amount;
  maxAmountDiscountedPerArticle?: Amount;
  priceValue?: Amount;
  maxInitialOfferPrice?: Amount;
  maxBudget?: Amount;
}

const textOf = (key: string, values?: object) =>
  i18next.t(`SubventionBudgetStep.${key}`, { ...values });
/**
 * The text is looked up when an error occurs, not when the module loads, so it follows the current
 * language.
 */
const text = (key: string) => ({ error: () => textOf(key) });

const positive = text("number.positive");
/** The API holds amounts and counts in 32 bits. */
const largest = 2 ** 31 - 1;
/**
 * `format` writes the limit into the message, as money or as a plain number.
 */
const notAbove = (most: number, format: (most: number) => string) =>
  z.lte(most, { error: () => textOf("number.max", { value: format(most) }) });
const inMoney = (cents: number) => formatMoney(cents, i18next.language, 2);

/**
 * Refuses 0 as well as negative numbers. priceValue doesn't build on it, because a price of 0 is
 * allowed.
 */
const number = z.number(positive).check(z.gt(0, positive));
const cents = number.check(notAbove(largest, inMoney));
const count = number.check(
  z.int(positive),
  notAbove(largest, (most) => most.toLocaleString(i18next.language)),
);
const day = (key: string) =>
  z.custom<Date | null | undefined>(isValidDate, { error: missingDay(() => textOf(key)) });
// Told at once, whatever is still to be filled in.
const isFarEnough = z.refine<Date | null | undefined>(
  (start) => !isBefore(start, addDays(new Date(), 6)),
  text("startsAt.min"),
);
/**
 * Typed as unknown so that `includes` takes any input. An undefined format isn't in the list and
 * is refused.
 */
const types: readonly unknown[] = ["FUND", "DISCOUNT_AMOUNT", "DISCOUNT_PERCENTAGE", "FIXED_PRICE"];

export const subventionBudgetSchema: z.ZodMiniType<
  SubventionBudgetFormValues,
  SubventionBudgetFormValues
> = z
  .object({
    subventionType: z.custom<SubventionType | undefined>((type) => types.includes(type)),
    startsAt: day("startsAt.required").check(isFarEnough),
    endsAt: day("endsAt.required"),
    amountByGrantee: z.nullish(cents),
    amountDiscounted: z.nullish(cents),
    productQuantity: z.nullish(count),
    percentageDiscounted: z.nullish(number),
    maxAmountDiscountedByGrantee: z.nullish(cents),
    maxAmountDiscountedPerArticle: z.nullish(cents),
    priceValue: z.nullish(z.number(positive)),
    maxInitialOfferPrice: z.nullish(cents),
    maxBudget: z.nullish(number),
  })
  .check(({ value, issues }) => {
    // Failed size checks don't keep the rules from running. A percentage of -5 already has an
    // issue for its sign, so the rule for 1 to 100 adds no second one.
    const isWrong = (field: string) => issues.some(({ path }) => path?.[0] === field);
    for (const { type, field, text: key, isBroken } of budgetRules)
      // One reason for a field is enough.
      if ((!type || type === value.subventionType) && !isWrong(field) && isBroken(value))
        issues.push({ code: "custom", input: value, path: [field], message: textOf(key) });
  });
