/*
 * Two inputs that are typed independently, laid out in the shared columns. RefundFormStep shows
 * them when the limits carry no percent; it watches totalAmount and refundAmount by name, so the
 * names must match the form's values.
 */
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { CurrencyInput } from "../../../ui/forms/inputs/CurrencyInput";
import { AmountColumns, amountFieldClass } from "./AmountColumns";

/** For allowances that pay whole expenses. */
export const RefundAmountFields = () => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundFormStep" });
  return (
    <AmountColumns
      total={
        <FormField name="totalAmount" label={t("totalAmount")} className={amountFieldClass}>
          <CurrencyInput placeholder="0" />
        </FormField>
      }
      refund={
        <FormField name="refundAmount" label={t("refundAmount")} className={amountFieldClass}>
          <CurrencyInput placeholder="0" />
        </FormField>
      }
    />
  );
};
