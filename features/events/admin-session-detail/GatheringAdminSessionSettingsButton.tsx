/*
 * Offers a menu of the actions open to a session and carries out those that are not plain links.
 * sessionActions decides what is allowed, the menu reports the choice, and `dialog` then opens the
 * matching modal. Deletion goes straight to useSessionDeletion. Cancelling first refetches the
 * event, and its question opens only if that succeeds.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import type { GatheringStatus } from "../../../core/graphql/types.generated";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useNow } from "../../../core/timing/useNow";
import { lazyMenu } from "../../../ui/overlays/lazyMenu";
import type { GatheringAdminSessionSettingsButtonSessionFragment } from "./AdminSessionDetail.generated";
import { GatheringSessionCancelModal } from "./GatheringSessionCancelModal";
import { GatheringSessionRegistrationStopModal } from "./GatheringSessionRegistrationStopModal";
import { sessionActions } from "./sessionActions";
import { SessionMenuTrigger, type SessionMenuProps } from "./SessionMenuTrigger";
import { useSessionDeletion } from "./useSessionDeletion";

interface GatheringAdminSessionSettingsButtonProps {
  gatheringId: string;
  gatheringStatus: GatheringStatus;
  session: GatheringAdminSessionSettingsButtonSessionFragment;
  activeSessionCount: number;
}

/**
 * The dropdown is loaded through a dynamic import, so its code stays out of this bundle; the
 * trigger button is imported directly and can be drawn without it.
 */
const SessionMenu = lazyMenu<SessionMenuProps>(
  SessionMenuTrigger,
  () => import("./SessionMenuDropdown"),
);

/** All that can be done with a session at the moment. */
export const GatheringAdminSessionSettingsButton = ({
  gatheringId,
  gatheringStatus: status,
  session,
  activeSessionCount,
}: GatheringAdminSessionSettingsButtonProps) => {
  // One value for both modals, so at most one is open; undefined means none.
  const [dialog, setDialog] = useState<"cancel" | "stop">();
  const { t } = useTranslation("common");
  const client = useApolloClient();
  const attempt = useAttempt();
  const deleteSession = useSessionDeletion(gatheringId);
  // useNow redraws this component as time passes, so actions come and go without a refetch.
  const can = sessionActions(session, { status, activeSessionCount, now: useNow() });

  const modal = (name: typeof dialog) => ({
    session,
    gatheringId,
    open: dialog === name,
    onClose: () => setDialog(undefined),
  });

  const askToCancel = async () => {
    // People register while the page stands open: the question counts those of this moment.
    if (await refetchedShown(client, ["AdminDashboardGatheringIdRoute"])) setDialog("cancel");
    else toast.error(t("queryError.title"));
  };

  // In a cancelled event with one active session all six actions are false, and the menu
  // disappears. The modals stand outside that condition, so an open one survives when the actions
  // change.
  return (
    <>
      {Object.values(can).some(Boolean) && (
        <SessionMenu
          can={can}
          params={{ gatheringId, sessionId: session.id }}
          onStop={() => setDialog("stop")}
          onCancel={() => void attempt(askToCancel)}
          onDelete={() => void deleteSession(session)}
        />
      )}
      <GatheringSessionCancelModal {...modal("cancel")} />
      <GatheringSessionRegistrationStopModal {...modal("stop")} />
    </>
  );
};
