/*
 * Draws the ways to lower a price as radio boxes inside the form of the step around it. The
 * component keeps no state: the chosen kind is watched from the form's type field, and a click
 * writes it back, which redraws the boxes. It must stand under a form provider that holds
 * SubventionTypeValues.
 */
import { useFormContext, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { SelectionBox } from "../funnel-frame/SelectionBox";
import type { SubventionTypeValues } from "./SubventionTypeStep";

const kinds = [
  { id: "discount_base", type: "DISCOUNT_AMOUNT", text: "discount" },
  { id: "discountPercentage", type: "DISCOUNT_PERCENTAGE", text: "discountPercentage" },
  { id: "fixedPrice", type: "FIXED_PRICE", text: "fixedPrice" },
] as const;

/** How prices are lowered. */
export const DiscountKinds = () => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionTypeStep" });
  const { setValue } = useFormContext<SubventionTypeValues>();
  const chosen = useWatch<SubventionTypeValues, "type">({ name: "type" });
  return (
    <div
      role="radiogroup"
      aria-label={t("type.priceReduction.label")}
      className="grid gap-4 lg:grid-cols-3"
    >
      {kinds.map(({ id, type, text }) => (
        <SelectionBox
          key={id}
          type="radio"
          id={id}
          name="type"
          title={t(`discountType.${text}.label`)}
          description={t(`discountType.${text}.description`)}
          selected={chosen === type}
          onClick={() => {
            setValue("type", type, { shouldDirty: true, shouldValidate: true });
            // Spending modes are not asked for here, yet the schema wants at least one, so
            // choosing a kind fills in APP.
            setValue("spendingModes", ["APP"], { shouldDirty: true, shouldValidate: true });
          }}
        />
      ))}
    </div>
  );
};
