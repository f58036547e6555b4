import { useRef, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../core/errors/showApiError";
import { useAttempt } from "../../core/notices/useAttempt";
import { Button } from "../controls/Button";
import { Dialog, type DialogProps } from "./Dialog";

interface AlertDialogProps extends Omit<DialogProps, "initialFocus" | "persistent" | "role"> {
  /**
   * With a promise the button is busy until it settles. The dialog closes afterwards, and stays open
   * after a failure, which is shown, or the answer false, for a failure that was already shown.
   */
  onConfirm: () => unknown;
  onCancel?: () => void;
  confirmText?: ReactNode;
  cancelText?: ReactNode;
  /** The confirmation deletes or ends something. */
  destructive?: boolean;
}

/** A question to answer before going on. Cancelling is always focused first. */
export const AlertDialog = ({
  onConfirm,
  onCancel,
  onOpenChange,
  confirmText,
  cancelText,
  destructive = false,
  closable = false,
  children,
  ...props
}: AlertDialogProps) => {
  const { t } = useTranslation("common");
  const attempt = useAttempt();
  const [busy, setBusy] = useState(false);
  const cancelButton = useRef<HTMLButtonElement>(null);

  const close = () => {
    if (busy) return;
    onCancel?.();
    onOpenChange(false);
  };
  const confirm = async () => {
    setBusy(true);
    await attempt(async () => {
      try {
        if ((await onConfirm()) !== false) onOpenChange(false);
      } catch (error) {
        showApiError(error);
      }
    });
    setBusy(false);
  };

  return (
    <Dialog
      role="alertdialog"
      initialFocus={cancelButton}
      closable={closable}
      onOpenChange={close}
      {...props}
    >
      {children}
      <div className="mt-8 grid grid-cols-2 gap-4">
        <Button
          ref={cancelButton}
          variant="stroke"
          color="neutral"
          aria-disabled={busy}
          onClick={close}
        >
          {cancelText ?? t("common:buttons.cancel")}
        </Button>
        <Button
          color={destructive ? "danger" : "primary"}
          loading={busy}
          onClick={() => void confirm()}
        >
          {confirmText ?? t("common:buttons.confirm")}
        </Button>
      </div>
    </Dialog>
  );
};
