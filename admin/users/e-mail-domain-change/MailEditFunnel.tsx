/*
 * Leads through changing the e-mail domain of a group of people: first choose the people, then
 * enter the new domain. The selection is kept here while the steps take turns on screen, and is
 * joined with the domain when the second step is submitted. A successful request hands the id of
 * the new import to the parent. A failed one shows an error and stays on the naming step, so it
 * can be sent again.
 */
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { cohortToUsersFilter } from "../../../features/targeting/audience/cohortToUsersFilter";
import { toCohortSelectionMode } from "../../../features/targeting/audience/toCohortSelectionMode";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { ImportStepHandle } from "../import-fields/FieldsMappingStep";
import { ImportFunnelPage } from "../import-funnels/ImportFunnelPage";
import { UserEditCohortStep } from "../import-funnels/heavySteps";
import type { UserSelection } from "../import-funnels/userEditCohortStepSchema";
import { useMailEditFunnelMutation } from "./EMailDomainChange.generated";
import { MailEditNamingStep } from "./MailEditNamingStep";

interface MailEditFunnelProps {
  title: string;
  onFunnelCompleted: (importId: string) => unknown;
}

const steps = ["selection", "naming"] as const;

/** Gives many people addresses of a new domain. */
export const MailEditFunnel = ({ title, onFunnelCompleted }: MailEditFunnelProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components" });
  const { track } = useTracking();
  const { id: companyId } = useSelectedCompany();
  // One ref serves both steps, as just one of them is mounted at a time. The page receives it too
  // and so reaches the current step.
  const handle = useRef<ImportStepHandle>(null);
  const [step, setStep] = useState<(typeof steps)[number]>("selection");
  // Begins with everyone. Since the selection step unmounts when naming starts, its values are
  // held here and given back as defaults on return.
  const [selection, setSelection] = useState<UserSelection>({ cohort: { mode: "ALL" } });
  const [update] = useMailEditFunnelMutation();

  const send = async (mailExtension: string) => {
    // Tracked before the request, so a failed attempt counts too.
    track("a_import_confirm-button_click", { import_type: importActionKey("emails-edit") });
    const { cohort } = selection;
    // The cohort goes out in two forms: as a filter for the people and as the mode in which they
    // were chosen.
    const input = {
      companyId,
      mailExtension,
      usersArgsFilter: cohortToUsersFilter(cohort),
      selectionMode: toCohortSelectionMode(cohort.mode),
    };
    // A thrown error becomes undefined and so takes the same path as an answer without an id: both
    // end in the error toast.
    const answer = await update({ variables: { input } }).catch(() => undefined);
    const importId = answer?.data?.updateEmails?.id;
    if (importId) await onFunnelCompleted(importId);
    else toast.error(t("MailEditFunnel.error"));
  };

  return (
    <ImportFunnelPage
      title={title}
      kind="emails-edit"
      steps={steps}
      step={step}
      onStepChange={setStep}
      heading={step === "selection" ? t("UserEditCohortStep.title") : t("MailEditNamingStep.title")}
      previousLabel={t("MailEditFunnel.cta.prev")}
      nextLabel={t("MailEditFunnel.cta.next")}
      handle={handle}
    >
      {step === "selection" ? (
        <UserEditCohortStep
          ref={handle}
          funnelType="emails-edit"
          needsPeople
          defaultValues={selection}
          onSubmit={(values) => {
            // The selection is stored as the step changes, so the naming step gets the new cohort
            // from its first render.
            setSelection(values);
            setStep("naming");
          }}
        />
      ) : (
        <MailEditNamingStep ref={handle} cohort={selection.cohort} onSubmitted={send} />
      )}
    </ImportFunnelPage>
  );
};
