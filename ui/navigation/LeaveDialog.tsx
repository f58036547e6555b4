/*
 * Puts the choice between staying and leaving into a dialog with two buttons. It keeps no state:
 * the caller decides when it is open and acts on the answer. Escape and the other ways to dismiss
 * the dialog count as staying, so only the confirming button leads to onLeave.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../controls/Button";
import { Dialog } from "../overlays/Dialog";
import { Text } from "../text/Text";

export interface LeaveTexts {
  title?: ReactNode;
  description?: ReactNode;
  /** The dialog's body, in place of the description. */
  content?: ReactNode;
  cancelText?: ReactNode;
  confirmText?: ReactNode;
}

interface LeaveDialogProps extends LeaveTexts {
  opened: boolean;
  /**
   * May be undefined, as the router's blocker has no reset or proceed to hand over while it holds
   * nothing back.
   */
  onStay: (() => void) | undefined;
  onLeave: (() => void) | undefined;
}

const texts = "core:components.appMenu.routeLeaveModalWarning";

/** The question whether unsaved changes may be lost. */
export const LeaveDialog = ({
  opened,
  onStay,
  onLeave,
  title,
  description,
  content,
  cancelText,
  confirmText,
}: LeaveDialogProps) => {
  const { t } = useTranslation("core");
  // Used twice: as the description for screen readers, and as the visible body unless content
  // replaces it.
  const explanation = description ?? t(`${texts}.description`);
  return (
    <Dialog
      opened={opened}
      onOpenChange={() => onStay?.()}
      title={title ?? t(`${texts}.title`)}
      description={explanation}
      descriptionHidden
    >
      <Text as="div">{content ?? explanation}</Text>
      <div className="mt-8 grid grid-cols-2 gap-4">
        <Button variant="stroke" color="neutral" onClick={onStay}>
          {cancelText ?? t(`${texts}.cancel`)}
        </Button>
        <Button onClick={onLeave}>{confirmText ?? t(`${texts}.confirm`)}</Button>
      </div>
    </Dialog>
  );
};
