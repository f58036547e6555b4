import { useBlocker, type ShouldBlockFn } from "@tanstack/react-router";
import { useContext, useEffect } from "react";
import { useUnsaved } from "../../core/session/unsaved";
import { isBackTaken } from "../overlays/useBackCloses";
import { LeaveDialog, type LeaveTexts } from "./LeaveDialog";
import { LeaveGuardContext } from "./LeaveGuardContext";

interface RouteLeaveModalWarningProps extends LeaveTexts {
  shouldPrompt: boolean;
  /** It goes on elsewhere in the application: only to close the page would lose it. */
  isSending?: boolean;
}

// Back that only closes an overlay leaves nothing.
const leavesPage: ShouldBlockFn = ({ action }) => !(action === "BACK" && isBackTaken());

const Question = ({ shouldPrompt, isSending = false, ...texts }: RouteLeaveModalWarningProps) => {
  const { status, proceed, reset } = useBlocker({
    shouldBlockFn: (move) => !isSending && leavesPage(move),
    disabled: !shouldPrompt,
    withResolver: true,
  });
  // However it closes, the held navigation must end, or the next one would find it pending.
  return <LeaveDialog opened={status === "blocked"} onStay={reset} onLeave={proceed} {...texts} />;
};

/**
 * Holds back every navigation, the browser's own included, while a form has unsaved changes. A page
 * that guards itself asks for all of its forms: they only tell it.
 */
export const RouteLeaveModalWarning = (props: RouteLeaveModalWarningProps) => {
  const report = useContext(LeaveGuardContext)?.report;
  const { shouldPrompt } = props;
  useUnsaved(shouldPrompt);
  useEffect(() => (shouldPrompt ? report?.() : undefined), [shouldPrompt, report]);
  return report ? null : <Question {...props} />;
};
