/*
 * Turns the format of an allowance into its list of form fields. A table names, for each format,
 * the fields in the order they are shown, with their input, texts and dependencies; the component
 * only maps over the entry for its type. The names are keys of the form values, so what is typed
 * reaches the schema and the budget rules under the same name.
 */
import type { ReactElement } from "react";
import { useTranslation } from "react-i18next";
import type { SubventionType } from "../../../core/graphql/types.generated";
import { FormField } from "../../../ui/forms/FormField";
import { CurrencyInput } from "../../../ui/forms/inputs/CurrencyInput";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { Translation } from "../../../ui/text/Translation";
import type { SubventionBudgetFormValues } from "./subventionBudgetSchema";

/**
 * The texts are looked up under `texts`, but the value is kept under `name`. So productQuantity
 * can be worded differently in three formats and still be one form value.
 */
interface AmountField {
  name: keyof SubventionBudgetFormValues;
  /** Of its texts, where it isn't the field's own name. */
  texts?: string;
  hasNote?: boolean;
  input: ReactElement;
  /** Amounts that it is compared with. */
  deps?: string[];
}

/**
 * These elements are only descriptions, so one of them can stand in several fields without sharing
 * what is typed.
 */
const money = <CurrencyInput placeholder="0" />;
const count = <NumberInput placeholder="0" />;
/**
 * The same bounds as the rule for percentageDiscounted in budgetRules: 1 and 100 are both allowed.
 */
const percent = <NumberInput isFloat min={1} max={100} step={0.01} placeholder="0" />;

/**
 * The Record type makes a format without an entry a type error. maxBudget and maxInitialOfferPrice
 * name priceValue in `deps` because their rules compare them with it.
 */
const fields: Record<SubventionType, AmountField[]> = {
  FUND: [{ name: "amountByGrantee", input: money }],
  DISCOUNT_AMOUNT: [
    { name: "amountDiscounted", input: money },
    { name: "productQuantity", input: count },
  ],
  DISCOUNT_PERCENTAGE: [
    { name: "percentageDiscounted", input: percent },
    { name: "maxAmountDiscountedByGrantee", input: money, hasNote: true },
    {
      name: "productQuantity",
      texts: "discountPercentageProductQuantity",
      input: count,
      hasNote: true,
    },
    { name: "maxAmountDiscountedPerArticle", input: money, hasNote: true },
  ],
  FIXED_PRICE: [
    { name: "priceValue", input: money, hasNote: true },
    { name: "productQuantity", texts: "fixedPriceProductQuantity", input: count },
    { name: "maxBudget", input: money, hasNote: true, deps: ["priceValue"] },
    { name: "maxInitialOfferPrice", input: money, hasNote: true, deps: ["priceValue"] },
  ],
};

/** What an allowance is worth, in the terms of its format. */
export const BudgetAmounts = ({ type }: { type: SubventionType }) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionBudgetStep" });
  // A name occurs once within a format, so it can be the key. Without `deps` the property is left
  // out instead of being passed as undefined.
  return fields[type].map(({ name, texts = name, hasNote, input, deps }) => (
    <FormField
      key={name}
      name={name}
      label={t(`${texts}.label`)}
      note={
        hasNote && (
          <Translation
            i18nKey={`translation:SubventionBudgetStep.${texts}.note`}
            components={{ 1: <strong /> }}
          />
        )
      }
      {...(deps && { deps })}
    >
      {input}
    </FormField>
  ));
};
