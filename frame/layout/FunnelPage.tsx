import { useEffect, useRef, useState, type ComponentType, type ReactNode } from "react";
import { FormPanel } from "../../ui/forms/FormPanel";
import { Stepper, type StepperItem } from "../../ui/funnel/Stepper";
import { LeaveGuard } from "../../ui/navigation/LeaveGuard";
import { Page } from "./Page";

interface FunnelPageProps {
  title: string;
  /** Where a phone's back button leads. */
  backTo: string;
  steps: StepperItem[];
  stepsLabel: string;
  /** The id of the step on screen. */
  current: string;
  /** What the current step is about. */
  heading: string;
  /** The heading begins with the step's number itself. */
  isHeadingNumbered?: boolean;
  introduction?: ReactNode;
  /** Back and next, usually FunnelActions; none while something else is open in the step. */
  actions?: ReactNode;
  /** All that was filled in is on its way. */
  isSending?: boolean;
  /** Asks before what was filled in is lost. */
  LeaveQuestion?: ComponentType<{ shouldPrompt: boolean }>;
  children: ReactNode;
}

/**
 * The frame of whatever is made in several steps. The screen keeps what its steps hold and says which
 * one is shown; the frame shows the way, moves to the top of each step and asks before it is left.
 */
export const FunnelPage = ({
  title,
  backTo,
  steps,
  stepsLabel,
  current,
  heading,
  isHeadingNumbered = false,
  introduction,
  actions,
  isSending = false,
  LeaveQuestion,
  children,
}: FunnelPageProps) => {
  const index = steps.findIndex(({ id }) => id === current);
  const stepHeading = useRef<HTMLParagraphElement>(null);
  const shown = useRef(current);
  // From the second step on there is something to lose, even back on the first.
  const [isBegun, setIsBegun] = useState(index > 0);
  if (index > 0 && !isBegun) setIsBegun(true);

  useEffect(() => {
    if (shown.current === current) return;
    shown.current = current;
    window.scrollTo({ top: 0 });
    stepHeading.current?.focus({ preventScroll: true });
  }, [current]);

  return (
    <LeaveGuard isUnsaved={isBegun} isSending={isSending} Question={LeaveQuestion}>
      <Page
        title={title}
        backTo={backTo}
        width="form"
        introduction={
          <Stepper
            items={steps}
            current={current}
            aria-label={stepsLabel}
            className="-mx-2 max-w-none md:mx-0"
          />
        }
      >
        <FormPanel
          heading={heading}
          headingRef={stepHeading}
          number={isHeadingNumbered ? undefined : index + 1}
          introduction={introduction}
          actions={actions}
        >
          {children}
        </FormPanel>
      </Page>
    </LeaveGuard>
  );
};
