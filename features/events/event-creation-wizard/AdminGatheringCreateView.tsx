/*
 * Runs the wizard that creates an event: it holds the current step, reports each step shown, and
 * turns the finished values into a published event. `create` sends them through `attempt` and
 * `store`, which shows errors itself and gives undefined when no event came of it. Only a real
 * event is tracked, announced and opened.
 */
import { startTransition, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { useIsHere } from "../../../core/navigation/useIsHere";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import type { GatheringEditFormValues } from "../admin-event-service/gatheringEditFormValues";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import { GatheringCreatedNotice } from "./GatheringCreatedNotice";
import { GatheringEditForm, type GatheringStep } from "./GatheringEditForm";
import { trackCreation } from "./trackCreation";

/**
 * `satisfies` makes a step without its own event name a type error, while the names keep their
 * literal types.
 */
const viewEvents = {
  informations: "a_gathering_event-creation-informations-step_view",
  access: "a_gathering_event-creation-access-step_view",
  sessions: "a_gathering_event-creation-session-step_view",
  communication: "a_gathering_event-creation-communication-step_view",
} satisfies Record<GatheringStep, string>;

/** Creates and publishes an event; nothing of it is stored before the last step. */
export const AdminGatheringCreateView = () => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminCreate" });
  const { track } = useTracking();
  const navigate = useNavigate();
  // Whoever leaves was told that all is lost: no event may come of it.
  const isWanted = useIsHere();
  // The last step is another form once one has stepped back to correct the event.
  const attempt = useAttempt();
  const { createAndPublish, isPaidGatheringEnabled } = useGatheringService();
  const [step, setStep] = useState<GatheringStep>("informations");

  // Reports the first step on opening and every later change, steps back included.
  useEffect(() => track(viewEvents[step]), [step, track]);

  // Gives the event or undefined and does not throw, so `create` needs to check only one thing.
  const store = async (values: GatheringEditFormValues) => {
    try {
      // `isWanted` is handed over as a function, so that it can be asked again while the creation
      // is under way.
      const event = await createAndPublish(values, isWanted);
      // An empty answer is a failure only while the user is still here; after leaving it is
      // expected, and no message is due.
      if (!event && isWanted()) throw new Error("The event was not created");
      return event;
    } catch (error) {
      // Whoever has left the wizard gets no error about an event they gave up.
      if (!isWanted()) return undefined;
      matchApiError(error, {
        "gathering-access/manual-selection-empty": () => toast.error(t("errors.emptySelection")),
        default: () => toast.error(t("errors.default")),
      });
      return undefined;
    }
  };
  const create = async (values: GatheringEditFormValues) => {
    const event = await attempt(() => store(values));
    if (!event) return;
    trackCreation(event, isPaidGatheringEnabled);
    // The notice names the opening only if it lies ahead. Registrations that open tomorrow give
    // their date; if they opened an hour ago, or there is no opening at all, it gets null and
    // shows the title alone.
    const opening = event.sessionsInfo.minRegistrationStart;
    const isAhead = opening && opening > new Date();
    toast.success(<GatheringCreatedNotice date={isAhead ? opening : null} />);
    // The wizard still holds its values, so the navigation has to pass the question about leaving,
    // which would otherwise stop it.
    await navigate({
      to: "/admin/gathering/$gatheringId",
      params: { gatheringId: event.id },
      ignoreBlocker: true,
    });
  };

  return (
    <GatheringEditForm
      title={t("header.title")}
      step={step}
      // A step stays until the next one has loaded: its buttons would do nothing.
      onStepChange={(next) => startTransition(() => setStep(next))}
      onSubmit={create}
      submitLabel={t("form.submit")}
      isPaidGatheringEnabled={isPaidGatheringEnabled}
    />
  );
};
