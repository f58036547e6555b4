import i18next from "i18next";
import * as z from "zod/mini";
import { isValidDate } from "../../../core/dates/dates";
import type { SubventionType } from "../../../core/graphql/types.generated";
import { budgetRules } from "./budgetRules";

type Amount = number | null | undefined;

/** Amounts in cents, but for the discount of a product. */
export interface SubventionBudgetFormValues {
  subventionType?: SubventionType | undefined;
  startsAt?: Date | null | undefined;
  endsAt?: Date | null | undefined;
  amountByGrantee?: Amount;
  /** In euros. */
  amountDiscounted?: Amount;
  productQuantity?: Amount;
  percentageDiscounted?: Amount;
  maxAmountDiscountedByGrantee?: Amount;
  maxAmountDiscountedPerArticle?: Amount;
  priceValue?: Amount;
  maxInitialOfferPrice?: Amount;
  maxBudget?: Amount;
}

const textOf = (key: string) => i18next.t(`SubventionBudgetStep.${key}`);
const text = (key: string) => ({ error: () => textOf(key) });

const positive = text("number.positive");
const number = z.number(positive).check(z.gt(0, positive));
const count = z.number(positive).check(z.int(positive), z.gt(0, positive));
const day = (key: string) => z.custom<Date | null | undefined>(isValidDate, text(key));
const types: readonly unknown[] = ["FUND", "DISCOUNT_AMOUNT", "DISCOUNT_PERCENTAGE", "FIXED_PRICE"];

export const subventionBudgetSchema: z.ZodMiniType<
  SubventionBudgetFormValues,
  SubventionBudgetFormValues
> = z
  .object({
    subventionType: z.custom<SubventionType | undefined>((type) => types.includes(type)),
    startsAt: day("startsAt.required"),
    endsAt: day("endsAt.required"),
    amountByGrantee: z.nullish(number),
    amountDiscounted: z.nullish(number),
    productQuantity: z.nullish(count),
    percentageDiscounted: z.nullish(number),
    maxAmountDiscountedByGrantee: z.nullish(number),
    maxAmountDiscountedPerArticle: z.nullish(number),
    priceValue: z.nullish(z.number(positive)),
    maxInitialOfferPrice: z.nullish(number),
    maxBudget: z.nullish(number),
  })
  .check(({ value, issues }) => {
    const now = new Date();
    const isWrong = (field: string) => issues.some(({ path }) => path?.[0] === field);
    for (const { type, field, text: key, isBroken } of budgetRules)
      // One reason for a field is enough.
      if ((!type || type === value.subventionType) && !isWrong(field) && isBroken(value, now))
        issues.push({ code: "custom", input: value, path: [field], message: textOf(key) });
  });
