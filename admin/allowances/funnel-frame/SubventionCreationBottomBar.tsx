/*
 * Puts the back and next buttons under a step and mounts the question about unsaved changes beside
 * them.
 */
import { useTranslation } from "react-i18next";
import { FormActions } from "../../../ui/forms/FormActions";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";

interface SubventionCreationBottomBarProps {
  /**
   * Left out, FormActions gets no back action.
   */
  onBack?: (() => void) | undefined;
  labelNext?: string;
  /**
   * Next is disabled unless the caller passes true.
   */
  isValid?: boolean;
  submitLoading: boolean;
  formId?: string;
}

/** Leads from step to step: going on submits the form around it, leaving it asks first. */
export const SubventionCreationBottomBar = ({
  onBack,
  labelNext,
  isValid = false,
  submitLoading,
  formId,
}: SubventionCreationBottomBarProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "subventionCreationBottomBar" });
  // Waiting covers the request and also the move that follows it, so the buttons are not released
  // between the two.
  const { isMoving } = useSubventionFunnelState();
  return (
    <>
      <UnsavedFormQuestion />
      <FormActions
        hasArrows
        back={onBack && { label: t("previousButton"), onClick: onBack }}
        nextLabel={labelNext ?? t("continueButton")}
        formId={formId}
        isNextDisabled={!isValid}
        isWaiting={submitLoading || isMoving}
        className="rounded-xl border border-neutral-lighter shadow-md"
      />
    </>
  );
};
