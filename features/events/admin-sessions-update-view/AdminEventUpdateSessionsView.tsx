/*
 * Loads the event, picks the session by its id and shows it in either the update form or the copy
 * form. The form is mounted only once the session is found, because both forms take their starting
 * values from it on their first render.
 */
import { Navigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { EventUpdatePage } from "../admin-event-service/EventUpdatePage";
import { useGatheringAdminEventUpdateSessionUpdateViewQuery } from "./AdminSessionsUpdateView.generated";
import { SessionCopyForm } from "./SessionCopyForm";
import { SessionUpdateForm } from "./SessionUpdateForm";

interface AdminEventUpdateSessionsViewProps {
  gatheringId: string;
  sessionId: string;
  /** Makes a new session like this one. */
  copy?: boolean;
  onCanceled: () => unknown;
  onUpdated: () => unknown;
}

/** Changes a session of a stored event, or copies it. */
export const AdminEventUpdateSessionsView = ({
  gatheringId,
  sessionId,
  copy = false,
  ...actions
}: AdminEventUpdateSessionsViewProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminEventUpdateSessionsView" });
  const { data, ...query } = useGatheringAdminEventUpdateSessionUpdateViewQuery({
    variables: { gatheringId },
    // A ticket that an older list lacks would be removed with the next change.
    fetchPolicy: "network-only",
  });
  const event = data?.gathering;
  const session = event?.sessions.find(({ id }) => id === sessionId);
  // A cancelled event rules out both forms, while a cancelled session can still be copied. The
  // redirect replaces the history entry, so going back doesn't lead here again, and it passes
  // navigation blockers.
  if (session && (event?.status === "CANCELLED" || (session.cancelledAt && !copy)))
    return <Navigate to="/admin/gathering/dashboard" replace ignoreBlocker />;

  // For a copy of "Yoga" this gives "Yoga - " and the translated word. It serves as the subtitle
  // and as the name the form receives.
  const name = session && (copy ? `${session.name} - ${t("copy")}` : session.name);
  const Form = copy ? SessionCopyForm : SessionUpdateForm;
  return (
    <EventUpdatePage
      title={t("title")}
      subtitle={name ?? ""}
      gatheringId={gatheringId}
      query={query}
      actions={null}
    >
      {session && (
        <Form gatheringId={gatheringId} session={session} name={name ?? ""} {...actions} />
      )}
    </EventUpdatePage>
  );
};
