/*
 * Fills the session form with a copy of a stored session and saves the result as a new one, so the
 * stored session itself isn't touched. The values go from sessionToFormValues through copySession
 * into the form, and from there to createSession. Only a successful creation reaches onUpdated.
 */
import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { tellIfCancelled } from "../admin-event-service/tellIfCancelled";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import { useCreateSession } from "../session-creation/useCreateSession";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { sessionToFormValues } from "../session-form/sessionToFormValues";
import { GatheringSessionForm } from "../session-form-screen/GatheringSessionForm";
import { copySession } from "./copySession";
import type { SessionUpdateFormProps } from "./SessionUpdateForm";

export const SessionCopyForm = ({
  gatheringId,
  session,
  name,
  onCanceled,
  onUpdated,
}: SessionUpdateFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminEventUpdateSessionsView" });
  const client = useApolloClient();
  const { isPaidGatheringEnabled } = useGatheringService();
  const createSession = useCreateSession(gatheringId);
  // The initializer runs once per mount, so the random id and the starting values stay the same
  // when the session is read again.
  const [copy] = useState(() => copySession(sessionToFormValues(session), name));

  const save = async (values: GatheringSessionFormValues) => {
    try {
      await createSession(values);
    } catch {
      // A cancelled event is the more useful explanation, so it is looked for first, and the
      // general error appears only when that finds nothing.
      return (await tellIfCancelled(client, gatheringId)) || toast.error(t("error"));
    }
    // The text belongs to the creation view, outside the prefix that t is bound to, hence the full
    // key.
    toast.success(i18next.t("gathering:views.adminEventCreateSessionView.success"));
    return onUpdated();
  };

  return (
    <GatheringSessionForm
      defaultValues={copy}
      isSessionAlreadyPersisted
      enablePriceInput={isPaidGatheringEnabled}
      submitLabel={t("actions.save")}
      onCancel={onCanceled}
      onSubmit={save}
    />
  );
};
