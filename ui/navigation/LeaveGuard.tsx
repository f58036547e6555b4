import { useCallback, useState, type ComponentType, type ReactNode } from "react";
import { LeaveDialog } from "./LeaveDialog";
import { LeaveGuardContext } from "./LeaveGuardContext";
import { RouteLeaveModalWarning } from "./RouteLeaveModalWarning";

interface LeaveGuardProps {
  /** Besides what the forms within have unsaved. */
  isUnsaved?: boolean;
  /** What is unsaved is on its way: leaving the page loses nothing. */
  isSending?: boolean;
  /** The question in the page's own words. */
  Question?: ComponentType<{ shouldPrompt: boolean; isSending?: boolean }> | undefined;
  children: ReactNode;
}

/** Asks once before a page is left, whichever of its forms has something unsaved. */
export const LeaveGuard = ({
  isUnsaved = false,
  isSending = false,
  Question = RouteLeaveModalWarning,
  children,
}: LeaveGuardProps) => {
  const [unsavedForms, setUnsavedForms] = useState(0);
  const report = useCallback(() => {
    setUnsavedForms((count) => count + 1);
    return () => setUnsavedForms((count) => count - 1);
  }, []);
  const [heldMove, setHeldMove] = useState<() => void>();
  const shouldPrompt = isUnsaved || unsavedForms > 0;
  const guard = {
    report,
    moveOn: (move: () => void) => (shouldPrompt ? setHeldMove(() => move) : move()),
  };
  const stay = () => setHeldMove(undefined);
  const leave = () => {
    stay();
    heldMove?.();
  };
  return (
    <>
      <Question shouldPrompt={shouldPrompt} isSending={isSending} />
      <LeaveDialog opened={Boolean(heldMove)} onStay={stay} onLeave={leave} />
      <LeaveGuardContext value={guard}>{children}</LeaveGuardContext>
    </>
  );
};
