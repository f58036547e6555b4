import { useBlocker } from "@tanstack/react-router";
import { useContext, useEffect, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useUnsaved } from "../../core/session/unsaved";
import { Button } from "../controls/Button";
import { Dialog } from "../overlays/Dialog";
import { Text } from "../text/Text";
import { LeaveGuardContext } from "./LeaveGuardContext";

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

const Question = ({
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

/**
 * Holds back every navigation, the browser's own included, while a form has unsaved changes. A page
 * that guards itself asks for all of its forms: they only tell it.
 */
export const RouteLeaveModalWarning = (props: RouteLeaveModalWarningProps) => {
  const report = useContext(LeaveGuardContext);
  const { shouldPrompt } = props;
  useUnsaved(shouldPrompt);
  useEffect(() => (shouldPrompt ? report?.() : undefined), [shouldPrompt, report]);
  return report ? null : <Question {...props} />;
};
