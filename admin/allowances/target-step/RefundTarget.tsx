import { useTranslation } from "react-i18next";
import { Alert } from "../../../ui/feedback/Alert";
import { FormField } from "../../../ui/forms/FormField";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { StepCard } from "../funnel-frame/StepCard";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { RefundTypeField } from "./RefundTypeField";

/** Which expenses are paid back, and how much of them. */
export const RefundTarget = () => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionTargetStep.refund" });
  const { state } = useSubventionFunnelState();
  const notice = state.subvention?.subventionSchema?.percentReimbursementNotice;
  return (
    <StepCard heading={t("title")} info={t("infos")}>
      {notice && (
        <Alert color="warning" className="lg:w-2/3">
          {notice}
        </Alert>
      )}
      <FormField name="refundType" label={t("type.label")} className="lg:w-2/3">
        <RefundTypeField />
      </FormField>
      <FormField name="detail" label={t("label")}>
        <TextArea placeholder={t("placeholder")} className="min-h-30" />
      </FormField>
      <FormField
        name="reimbursementPolicy"
        label={
          <>
            {t("reimbursementPolicy.label")}{" "}
            <span className="font-normal text-neutral-medium">
              {t("reimbursementPolicy.optional")}
            </span>
          </>
        }
      >
        <TextArea placeholder={t("reimbursementPolicy.placeholder")} className="min-h-30" />
      </FormField>
    </StepCard>
  );
};
