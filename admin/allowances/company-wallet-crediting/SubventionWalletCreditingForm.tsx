/*
 * Asks for the amount, in cents, that the company is about to transfer, and hands it to onSubmit
 * once the schema accepts it. The typed value is watched, so the warning about the recommended
 * amount follows each change. Transfers that are still pending are shown above the submit button,
 * as a reminder before another one is declared.
 */
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { CurrencyInput } from "../../../ui/forms/inputs/CurrencyInput";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Translation } from "../../../ui/text/Translation";
import type { SubventionWalletCreditingTransferFragment } from "./CompanyWalletCrediting.generated";
import { fundValueSchema } from "./fundValueSchema";
import { PendingTransfers } from "./PendingTransfers";
import type { SubventionWalletCreditingProps } from "./SubventionWalletCrediting";

/**
 * The closing callback is left out because the form doesn't close the dialog; its parent replaces
 * the form once a transfer is declared.
 */
interface SubventionWalletCreditingFormProps extends Omit<
  SubventionWalletCreditingProps,
  "onCloseModal"
> {
  pendingTransfers: readonly SubventionWalletCreditingTransferFragment[] | undefined;
  /**
   * Goes to PendingTransfers, which needs it to count the transfers it doesn't list.
   */
  pendingCount: number;
  /** Gets the amount in cents. */
  onSubmit: (amount: number) => Promise<void>;
}

/**
 * Declaring is left to the parent through onSubmit, so the form itself sends no request.
 */
export const SubventionWalletCreditingForm = ({
  pendingTransfers,
  pendingCount,
  recommendedFund,
  totalSubventionBudget,
  onSubmit,
}: SubventionWalletCreditingFormProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionWalletCreditingForm" });
  const formatMoney = useFormatMoney();
  // Without a budget the field begins at 0, which the schema refuses, since an amount must be
  // above zero. The schema is built during render because its messages are translated when it is
  // created.
  const form = useSchemaForm({
    validationSchema: fundValueSchema(),
    defaultValues: { fundValue: totalSubventionBudget ?? 0 },
    mode: "onChange",
  });
  // An emptied field can be null here, hence the fallback to 0 in the comparison below.
  const fundValue = useWatch({ control: form.control, name: "fundValue" });

  // The warning is advice and doesn't block submitting. With 50000 recommended, 30000 shows it and
  // 50000 hides it; a recommendation of 0 or none never shows it.
  return (
    <Form
      id="wallet-crediting"
      form={form}
      onValid={(values) => onSubmit(values.fundValue)}
      className="flex flex-col gap-4"
    >
      <HeldFields className="contents">
        <FormField name="fundValue" label={t("fundValue.amount")}>
          <CurrencyInput />
        </FormField>
      </HeldFields>
      {Boolean(recommendedFund) && (fundValue || 0) < (recommendedFund ?? 0) && (
        <Alert color="warning">
          <Translation
            i18nKey="translation:SubventionWalletCreditingForm.recommendedFund"
            values={{ recommendedFund: formatMoney(recommendedFund ?? 0) }}
            components={{ funded: <strong /> }}
          />
        </Alert>
      )}
      <PendingTransfers transfers={pendingTransfers} totalCount={pendingCount} />
      <SubmitButton fluid variant="stroke">
        {t("pendingFund.cta")}
      </SubmitButton>
    </Form>
  );
};
