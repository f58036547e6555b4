/*
 * Edits a single amount in a dialog with a form of one field. The outer component builds the texts
 * from the kind of amount and passes the remaining props to the form, which validates against a
 * schema made from the bounds. A valid submit hands the new amount to the caller and then closes
 * the dialog, while cancelling closes it without saving. Nothing is sent to a server from here.
 */
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Button } from "../../../ui/controls/Button";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { CurrencyInput } from "../../../ui/forms/inputs/CurrencyInput";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Dialog } from "../../../ui/overlays/Dialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { reimbursementAmountSchema } from "./reimbursementAmountSchema";

/**
 * Each bound may be absent: ReimbursementDetailAmounts passes none for the total, and up to three
 * for the reimbursement.
 */
export interface AmountBounds {
  /** In cents, as all amounts here. */
  maxAmount?: number | undefined;
  availableAmount?: number | undefined;
  /**
   * Comes together with maxAmount, which ReimbursementDetailAmounts works out from the total and
   * this percentage.
   */
  reimbursementPercentOfAmount?: number | undefined;
}

interface AmountFormProps extends AmountBounds {
  amount: number;
  inputLabel: string;
  onClose: () => void;
  onSave: (amount: number) => void;
}

const AmountForm = ({
  amount,
  inputLabel,
  onClose,
  onSave,
  maxAmount,
  availableAmount,
  reimbursementPercentOfAmount,
}: AmountFormProps) => {
  const { t } = useTranslation("common");
  const form = useSchemaForm({
    validationSchema: reimbursementAmountSchema(
      maxAmount,
      availableAmount,
      reimbursementPercentOfAmount,
    ),
    defaultValues: { amount },
    mode: "all",
  });
  // With mode "all" the form validates on change as well as on blur, so the submit button follows
  // the typing and is disabled as long as the amount breaks a rule.
  const { isValid } = useFormState({ control: form.control });
  return (
    <Form
      form={form}
      onValid={(values) => {
        // Not awaited: the dialog closes as soon as the caller has been given the amount, so a
        // later failure has to be told by the caller.
        onSave(values.amount);
        onClose();
      }}
    >
      <FormField name="amount" label={inputLabel}>
        <CurrencyInput />
      </FormField>
      <div className="mt-6 ml-auto grid max-w-80 grid-cols-2 gap-4">
        <Button fluid variant="stroke" color="neutral" onClick={onClose}>
          {t("buttons.cancel")}
        </Button>
        <SubmitButton fluid disabled={!isValid}>
          {t("buttons.register")}
        </SubmitButton>
      </div>
    </Form>
  );
};

/**
 * The input's label is left out because the dialog derives it from the type.
 */
export interface ReimbursementDetailAmountModalProps extends Omit<AmountFormProps, "inputLabel"> {
  type: "reimbursement" | "total";
  /** What the person had indicated. */
  askedAmount: number;
  isOpen: boolean;
}

/** Corrects one amount of a request. It starts afresh each time it opens. */
export const ReimbursementDetailAmountModal = ({
  type,
  isOpen,
  askedAmount,
  ...form
}: ReimbursementDetailAmountModalProps) => {
  const { t } = useTranslation("translation");
  const formatMoney = useFormatMoney();
  // For "total" this is "ReimbursementDetailAmount.totalModal", which holds the title, the
  // description and the input's label.
  const texts = `ReimbursementDetailAmount.${type}Modal`;
  // Rendered twice: as the dialog's own description, which is hidden from view, and as visible
  // text with aria-hidden, so that a screen reader doesn't meet it twice.
  const description = (
    <Translation
      i18nKey={`translation:${texts}.description`}
      values={{ value: formatMoney(askedAmount) }}
    />
  );
  return (
    <Dialog
      opened={isOpen}
      onOpenChange={form.onClose}
      title={t(`${texts}.title`)}
      description={description}
      descriptionHidden
    >
      <Text aria-hidden className="mb-5">
        {description}
      </Text>
      <AmountForm {...form} inputLabel={t(`${texts}.inputLabel`)} />
    </Dialog>
  );
};
