/*
 * Leads through the four steps of an event and gathers their values until the last one submits the
 * whole. The parent owns the current step; this component decides which steps can be reached and
 * keeps what was entered. The first and the last form are unmounted when left and refilled from
 * `draft`, while the two in the middle stay mounted but hidden once they have been reached. Values
 * that passed a step's validation collect in `checked`, which also unlocks the next form.
 */
import { Activity, Suspense, useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { FunnelPage } from "../../../frame/layout/FunnelPage";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import type { FormHandle } from "../../../ui/forms/Form";
import { FormActions } from "../../../ui/forms/FormActions";
import { Translation } from "../../../ui/text/Translation";
import { AdminEventCreateBeforeRouteLeaveModal } from "../admin-event-service/EventLeaveModal";
import type { GatheringEditFormValues } from "../admin-event-service/gatheringEditFormValues";
import { GatheringInformationsForm } from "../event-information-form/GatheringInformationsForm";
import type { GatheringInformationsDraft } from "../event-information-form/gatheringInformationsSchema";

import {
  GatheringAccessForm,
  GatheringCommunicationForm,
  GatheringSessionsForm,
  loadLaterSteps,
} from "./laterSteps";

/**
 * The order counts: the previous and the next step are found by position, and `GatheringStep` is
 * derived from this list.
 */
const gatheringSteps = ["informations", "access", "sessions", "communication"] as const;
export type GatheringStep = (typeof gatheringSteps)[number];

/** What the first and the last step held when they were left. */
interface Draft extends Partial<Pick<GatheringEditFormValues, "communication">> {
  /**
   * A draft type of its own, since the step can be left before its values are valid.
   */
  informations?: GatheringInformationsDraft;
}

interface GatheringEditFormProps {
  title: string;
  step: GatheringStep;
  onStepChange: (step: GatheringStep) => void;
  /** Takes the whole event, once the last step is right too. */
  onSubmit: (values: GatheringEditFormValues) => unknown;
  submitLabel: string;
  isPaidGatheringEnabled: boolean;
}

/** An event in four steps. Whoever steps back finds everything as it was. */
export const GatheringEditForm = ({
  title,
  step,
  onStepChange,
  onSubmit,
  submitLabel,
  isPaidGatheringEnabled,
}: GatheringEditFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringEdit" });
  // The buttons lie outside the forms, so they submit through this handle. All four steps receive
  // the same one, and it must belong to the step on display.
  const form = useRef<FormHandle>(null);
  // Values as they were on leaving, perhaps incomplete. They only refill a form and are never
  // sent.
  const [draft, setDraft] = useState<Draft>({});
  // Values that passed validation, by step. The event is put together from these.
  const [checked, setChecked] = useState<Partial<GatheringEditFormValues>>({});
  // Makes the button for going on wait while the first step still uploads something.
  const [isUploading, setIsUploading] = useState(false);
  // A session that is being written takes the place of the whole step.
  const [isSessionOpen, setIsSessionOpen] = useState(false);

  // True from the last submit until `onSubmit` has settled; the stepper cannot be clicked during
  // that time.
  const [isSending, setIsSending] = useState(false);
  // Fetches the code of the other steps once, after the first render. `void` keeps the promise
  // from being returned, as an effect may return only a cleanup function.
  useEffect(() => void loadLaterSteps(), []);

  const index = gatheringSteps.indexOf(step);
  // At the first step this reads index -1 and is undefined, which turns the back button into
  // "cancel".
  const previous = gatheringSteps[index - 1];
  // Undefined at the last step; this is how `goOn` and the button label recognise the end.
  const next = gatheringSteps[index + 1];

  // Makes the `onLeave` handler of a step. It builds on the latest draft, so saving one step does
  // not overwrite the other.
  const keep =
    <Step extends keyof Draft>(name: Step) =>
    (values: Draft[Step]) =>
      setDraft((known) => ({ ...known, [name]: values }));
  const send = async (values: GatheringEditFormValues) => {
    setIsSending(true);
    await onSubmit(values);
    setIsSending(false);
  };
  // Makes the submit handler of a step: it records the valid values, then moves on or sends
  // everything.
  const goOn =
    <Step extends GatheringStep>(name: Step) =>
    (values: GatheringEditFormValues[Step]) => {
      // Put together here because `checked` keeps its old value until the next render. At the last
      // step `checked` may hold three parts, while `all` already has the fourth and can be sent at
      // once.
      const all = { ...checked, [name]: values };
      setChecked(all);
      // The steps are passed in their order, so that the last one completes them.
      return next ? onStepChange(next) : send(all as GatheringEditFormValues);
    };

  // Decides which titles in the stepper can be clicked; they never lead forward. From "sessions"
  // one can reach "informations" and "access", from "access" or "communication" only
  // "informations". An open session blocks them all, since it takes the place of the step.
  const mayGoTo = (name: GatheringStep) =>
    !isSessionOpen &&
    // The answer leads on, and would take with it what is changed by then.
    !isSending &&
    name !== step &&
    (name === "informations" || (name === "access" && step === "sessions"));

  return (
    <FunnelPage
      title={title}
      backTo="/admin/gathering/dashboard"
      steps={gatheringSteps.map((id) => ({
        id,
        title: t(`stepper.${id}`),
        onClick: mayGoTo(id) ? () => onStepChange(id) : undefined,
      }))}
      stepsLabel={t("stepper.label")}
      current={step}
      heading={t(`steps.${step}`)}
      introduction={
        step === "access" && (
          <Translation
            i18nKey="gathering:forms.gatheringEdit.labels.access"
            components={{ 1: <strong /> }}
          />
        )
      }
      LeaveQuestion={AdminEventCreateBeforeRouteLeaveModal}
      actions={
        !isSessionOpen && (
          <FormActions
            hasArrows
            back={
              previous
                ? { label: t("actions.previous"), onClick: () => onStepChange(previous) }
                : { label: t("actions.cancel"), to: "/admin/gathering/dashboard" }
            }
            nextLabel={next ? t("actions.next") : submitLabel}
            onNext={() => form.current?.submit()}
            isWaiting={isUploading}
          />
        )
      }
    >
      <Suspense fallback={<PageLoader />}>
        {step === "informations" && (
          <GatheringInformationsForm
            ref={form}
            defaultValues={draft.informations}
            onSubmit={goOn("informations")}
            onLeave={keep("informations")}
            onUploadingChange={setIsUploading}
          />
        )}
        {/* One may step back from these two as they are: what can't be read stays as it was typed. */}
        {checked.informations && (
          <Activity mode={step === "access" ? "visible" : "hidden"}>
            <GatheringAccessForm
              ref={form}
              defaultValues={{ cohort: { mode: "ALL" } }}
              onSubmit={goOn("access")}
            />
          </Activity>
        )}
        {checked.access && (
          <Activity mode={step === "sessions" ? "visible" : "hidden"}>
            <GatheringSessionsForm
              ref={form}
              onSubmit={goOn("sessions")}
              onActiveSession={setIsSessionOpen}
              isPaidGatheringEnabled={isPaidGatheringEnabled}
            />
          </Activity>
        )}
        {step === "communication" && (
          <GatheringCommunicationForm
            ref={form}
            defaultValues={draft.communication}
            sessions={checked.sessions ?? { sessions: [] }}
            onSubmit={goOn("communication")}
            onLeave={keep("communication")}
          />
        )}
      </Suspense>
    </FunnelPage>
  );
};
