/*
 * Asks for the trader, the amounts, the invoice's date and a description. It starts from the
 * values saved in the funnel's state, while the limits come from the allowance as the server has
 * it now; they feed the schema, the choice of amount fields and the line with what is left. Typed
 * values stay in the form until Next or the back button hands them to the reducer.
 */
import { isSubventionFund } from "../../../core/pricing/typeguards";
import { useEffect, useState, type Dispatch } from "react";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { PartialRefundAmountFields } from "./PartialRefundAmountFields";
import { RefundAmountFields } from "./RefundAmountFields";
import { refundLimits } from "./refundAmounts";
import { refundFormSchema } from "./refundFormSchema";
import type { ReimbursementFunnelAction, RefundFormValues } from "./reimbursementFunnelReducer";
import {
  useAdvantageReimbursementFunnelQuery,
  type FunnelAdvantageFragment,
} from "./ReimbursementRequestFunnel.generated";
import { StepBackButton } from "./StepBackButton";
import { StepTitle } from "./StepTitle";

interface RefundFormStepProps {
  advantage: FunnelAdvantageFragment;
  values: RefundFormValues;
  dispatch: Dispatch<ReimbursementFunnelAction>;
}

/** What is left may have changed since the allowance was chosen, as a refused request tells. */
const useLatest = (advantage: FunnelAdvantageFragment): FunnelAdvantageFragment => {
  const { data } = useAdvantageReimbursementFunnelQuery({
    variables: { filter: { id: { is: advantage.node.id } } },
    fetchPolicy: "network-only",
  });
  // The chosen allowance stands in until the answer is there, and also when the query fails or
  // lists nothing.
  return data?.viewer?.subventionPagination.edges[0] ?? advantage;
};

/** Step 2: what was bought, and what is asked back. */
export const RefundFormStep = ({ advantage: chosen, values, dispatch }: RefundFormStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundFormStep" });
  const { t: common } = useTranslation("common");
  const formatMoney = useFormatMoney();
  const advantage = useLatest(chosen);
  // One moment for the schema and the date picker, kept over all renders, so both judge the
  // invoice's date alike.
  const [now] = useState(() => new Date());
  const limits = refundLimits(advantage);
  // A percent brings the computed refund and its notice; without one, both amounts are free
  // inputs.
  const { amountLeft, percent } = limits;
  const { node } = advantage;

  // The schema is built from the present limits on each render, as amountLeft may change with the
  // answer. With mode "all", fields are checked on change and on blur, so messages come before any
  // submit.
  const form = useSchemaForm({
    validationSchema: refundFormSchema({ t, formatMoney, amountLeft, percent, now }),
    defaultValues: values,
    mode: "all",
  });
  // getValues lets the back button keep half-filled or invalid entries; Next passes values on only
  // once they are valid.
  const { control, getValues, trigger } = form;
  const { isValid } = useFormState({ control });
  // Watched so that this step renders with each change of the amounts: the total sets off the
  // effect below, the refund lowers the amount shown as left.
  const [totalAmount, refundAmount] = useWatch({ control, name: ["totalAmount", "refundAmount"] });

  // The refund is judged by the total and by what is left, so it is judged anew with each.
  useEffect(() => {
    // A refund not yet filled in is skipped, or it could show an error before anyone typed. One of
    // 4000 entered with 5000 left is judged again when the answer says 3000, though nobody touches
    // the field.
    if (getValues("refundAmount") !== null) void trigger("refundAmount");
  }, [totalAmount, amountLeft, getValues, trigger]);

  // What stays left is held between 0 and amountLeft: of 5000, a refund of 2000 leaves 3000, one
  // of 6000 leaves 0 instead of -1000, and an empty one leaves 5000.
  return (
    <>
      <div className="flex flex-col gap-2">
        <StepBackButton
          onClick={() => dispatch({ type: "GO_BACK_TO_START", formValues: getValues() })}
        >
          {node.name}
        </StepBackButton>
        <StepTitle>{t("title")} (2/3)</StepTitle>
      </div>
      <div className="rounded-xl bg-neutral-lightest p-4">
        <Text bold>{t("detailTitle")}</Text>
        <Text className="mt-1 wrap-anywhere whitespace-pre-line">{node.detail}</Text>
      </div>
      <Form
        form={form}
        onValid={(formValues) => dispatch({ type: "SET_FORM", formValues })}
        className="flex flex-col gap-5"
      >
        <UnsavedFormQuestion />
        <FormField name="trader" label={t("trader")}>
          <TextField />
        </FormField>
        <Divider top={0} bottom={0} />
        {percent ? <PartialRefundAmountFields limits={limits} /> : <RefundAmountFields />}
        {percent && (
          <Alert color="primary">
            <Translation
              i18nKey="translation:SummaryCategoriesBrands.reimbursementPercentOfAmount"
              values={{ value: percent }}
            />
          </Alert>
        )}
        {isSubventionFund(node) && (
          <Text semibold>
            <strong>{formatMoney(amountLeft)}</strong> {t("availableAmount")}
            <br />
            {t("amountLeft")}{" "}
            <strong>
              {formatMoney(Math.min(Math.max(amountLeft - (refundAmount || 0), 0), amountLeft))}
            </strong>
          </Text>
        )}
        <FormField name="invoiceDate" label={t("invoiceDate")}>
          <DatePicker maxDate={now} />
        </FormField>
        <Divider top={0} bottom={0} />
        <FormField
          name="description"
          label={t("description.label")}
          appendToLabel={
            <Text as="span" className="text-neutral-medium">
              {t("description.optional")}
            </Text>
          }
        >
          <TextArea rows={2} placeholder={t("decription.placehholder")} />
        </FormField>
        <SubmitButton fluid disabled={!isValid}>
          {common("buttons.next")}
        </SubmitButton>
      </Form>
    </>
  );
};
