import { useApolloClient } from "@apollo/client/react";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Translation } from "../../../ui/text/Translation";
import { tellIfCancelled } from "../admin-event-service/tellIfCancelled";
import { refreshEvent } from "./refreshEvent";

export interface SessionModalProps<Session> {
  session: Session;
  gatheringId: string;
  open: boolean;
  onClose: () => void;
}

interface SessionAlertDialogProps {
  /** Whose texts it shows. */
  name: "gatheringSessionCancelModal" | "gatheringSessionRegistrationStopModal";
  gatheringId: string;
  sessionId: string;
  sessionName: string;
  open: boolean;
  onClose: () => void;
  /** Rejects when the session is as it was. */
  onConfirm: () => Promise<void>;
  /** The texts of failures that have one of their own, by code. */
  errors: Record<string, string>;
  description: ReactNode;
  children: ReactNode;
}

/** Asks before something is done to a session that can't be undone, and tells how it went. */
export const SessionAlertDialog = ({
  name,
  gatheringId,
  sessionId,
  sessionName,
  open,
  onClose,
  onConfirm,
  errors,
  ...texts
}: SessionAlertDialogProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: `components.${name}` });
  const client = useApolloClient();
  const showError = (text: string) => () => toast.error(t(`errors.${text}`));

  const confirm = async () => {
    let isDone = false;
    try {
      await onConfirm();
      isDone = true;
      toast.success(
        <Translation i18nKey={`gathering:components.${name}.success`} values={{ sessionName }} />,
      );
    } catch (error) {
      isDone = await tellIfCancelled(client, gatheringId, sessionId);
      if (!isDone)
        matchApiError(error, {
          ...Object.fromEntries(
            Object.entries(errors).map(([code, text]) => [code, showError(text)]),
          ),
          default: showError("default"),
        });
    }
    // After a failure, too: somebody else may have changed the session.
    refreshEvent(client);
    return isDone;
  };

  return (
    <AlertDialog
      {...texts}
      opened={open}
      onOpenChange={onClose}
      onConfirm={confirm}
      destructive
      title={t("title")}
      descriptionHidden
      cancelText={t("buttons.cancel")}
      confirmText={t("buttons.submit")}
    />
  );
};
