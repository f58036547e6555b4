/*
 * Frames the steps of an import with the stepper, the heading and the two buttons. Forward calls
 * submit on the step on screen, and it is the step that decides whether to move on; backward is
 * handled here, through the button or an earlier entry of the stepper.
 */
import { Suspense, useState, type ReactNode, type RefObject } from "react";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useAttempt } from "../../../core/notices/useAttempt";
import { FunnelPage } from "../../../frame/layout/FunnelPage";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { FormActions } from "../../../ui/forms/FormActions";
import type { ImportStepHandle } from "../import-fields/FieldsMappingStep";
import type { UserImportKind } from "../import-fields/userImportKind";

interface ImportFunnelPageProps<Step extends string> {
  title: string;
  kind: UserImportKind;
  steps: readonly Step[];
  step: Step;
  /**
   * Called from here only to go back.
   */
  onStepChange: (step: Step) => void;
  heading: string;
  introduction?: ReactNode;
  previousLabel: string;
  nextLabel: string;
  /** The step on screen, which the forward button sends. */
  handle: RefObject<ImportStepHandle | null>;
  children: ReactNode;
}

/** The frame of every way to change many people. The way back from the first step is the choice of it. */
export const ImportFunnelPage = <Step extends string>({
  kind,
  steps,
  step,
  onStepChange,
  previousLabel,
  nextLabel,
  handle,
  children,
  ...frame
}: ImportFunnelPageProps<Step>) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.ImportStepper" });
  const navigate = useNavigate();
  const attempt = useAttempt();
  const [isSending, setIsSending] = useState(false);
  const index = steps.indexOf(step);
  // Undefined on the first step, where index - 1 is -1; the back button then leaves the funnel.
  const previous = steps[index - 1];
  // Carries the kind along, so that the page of choices can have it selected.
  const leave = () => navigate({ to: "/admin/users/imports", search: { selected: kind } });
  // With three steps only index 2 shows the page as sending.
  const submit = async () => {
    // The steps before only read what was chosen.
    setIsSending(index === steps.length - 1);
    // The handle is read at the time of the click. While a step is still loading it may be null,
    // and then nothing is submitted.
    await attempt(async () => handle.current?.submit());
    setIsSending(false);
  };
  return (
    <FunnelPage
      {...frame}
      isSending={isSending}
      backTo="/admin/users/imports"
      steps={steps.map((id, i) => ({
        id,
        title: t(id),
        onClick: i < index ? () => onStepChange(id) : undefined,
      }))}
      stepsLabel={t("label")}
      current={step}
      isHeadingNumbered
      actions={
        <FormActions
          hasArrows
          back={{
            label: previousLabel,
            onClick: () => (previous ? onStepChange(previous) : leave()),
          }}
          nextLabel={nextLabel}
          onNext={submit}
        />
      }
    >
      <Suspense fallback={<PageLoader />}>{children}</Suspense>
    </FunnelPage>
  );
};
