import { useEffect, useState } from "react";
import { flushSync } from "react-dom";
import { useFormContext, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { CurrencyInput } from "../../../ui/forms/inputs/CurrencyInput";
import { AmountColumns, amountFieldClass } from "./AmountColumns";
import { ComputedRefund } from "./ComputedRefund";
import { computeRefund, type RefundLimits } from "./refundAmounts";
import type { RefundFormValues } from "./reimbursementFunnelReducer";

/** For allowances that pay a part of expenses: the refund follows, and may be lowered by hand. */
export const PartialRefundAmountFields = ({ limits }: { limits: RefundLimits }) => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundFormStep" });
  const { control, getValues, resetField, setValue } = useFormContext<RefundFormValues>();
  const computed = computeRefund(useWatch({ control, name: "totalAmount" }), limits);
  // Whoever comes back to an amount of their own finds it again.
  const [isEditing, setIsEditing] = useState(() => {
    const refund = getValues("refundAmount");
    return refund !== null && refund !== computed;
  });

  useEffect(() => {
    if (!isEditing && computed !== null)
      setValue("refundAmount", computed, { shouldDirty: true, shouldValidate: true });
  }, [isEditing, computed, setValue]);

  const edit = () => {
    flushSync(() => setIsEditing(true));
    resetField("refundAmount");
    // At once, for phones only then show their keyboard; the form library would wait.
    document.getElementById("refundAmount")?.focus();
  };

  return (
    <AmountColumns
      total={
        <FormField name="totalAmount" label={t("totalAmount")} className={amountFieldClass}>
          <CurrencyInput placeholder="0" />
        </FormField>
      }
      refund={
        <FormField name="refundAmount" label={t("refundAmount")} className={amountFieldClass}>
          {isEditing ? (
            <CurrencyInput placeholder="0" />
          ) : (
            <ComputedRefund amount={computed ?? 0} onEdit={limits.isEditable ? edit : undefined} />
          )}
        </FormField>
      }
    />
  );
};
