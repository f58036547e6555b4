import { useBlocker } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../controls/Button";
import { Dialog } from "../overlays/Dialog";
import { Text } from "../text/Text";

interface RouteLeaveModalWarningProps {
  shouldPrompt: boolean;
  title?: ReactNode;
  description?: ReactNode;
  /** The dialog's body, in place of the description. */
  content?: ReactNode;
  cancelText?: ReactNode;
  confirmText?: ReactNode;
}

const texts = "core:components.appMenu.routeLeaveModalWarning";
const always = () => true;

/** Holds back every navigation, the browser's own included, while a form has unsaved changes. */
export const RouteLeaveModalWarning = ({
  shouldPrompt,
  title,
  description,
  content,
  cancelText,
  confirmText,
}: RouteLeaveModalWarningProps) => {
  const { t } = useTranslation("core");
  const { status, proceed, reset } = useBlocker({
    shouldBlockFn: always,
    disabled: !shouldPrompt,
    withResolver: true,
  });
  const explanation = description ?? t(`${texts}.description`);

  return (
    <Dialog
      opened={status === "blocked"}
      // However it closes, the held navigation must end, or the next one would find it pending.
      onOpenChange={() => reset?.()}
      title={title ?? t(`${texts}.title`)}
      description={explanation}
      descriptionHidden
    >
      <Text as="div">{content ?? explanation}</Text>
      <div className="mt-8 grid grid-cols-2 gap-4">
        <Button variant="stroke" color="neutral" onClick={reset}>
          {cancelText ?? t(`${texts}.cancel`)}
        </Button>
        <Button onClick={proceed}>{confirmText ?? t(`${texts}.confirm`)}</Button>
      </div>
    </Dialog>
  );
};
