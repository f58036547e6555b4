import { useState } from "react";
import { cn } from "../cn";
import { Button } from "../controls/Button";
import { ButtonLink } from "../controls/ButtonLink";
import { useDelayed } from "../lists/useDelayed";

interface FormActionsProps {
  back?: { label: string; onClick: () => unknown } | { label: string; to: string } | undefined;
  nextLabel: string;
  /** With a promise, nothing else can be pressed until it settles. Left out, it submits its form. */
  onNext?: () => Promise<unknown> | undefined;
  /** The id of the form that is submitted, where the buttons stand outside it. */
  formId?: string | undefined;
  /** Something isn't ready to be sent yet. */
  isWaiting?: boolean;
  /** The values can't be taken as they are. */
  isNextDisabled?: boolean;
  /** Back and next lead to other steps. */
  hasArrows?: boolean;
  className?: string;
}

/** The buttons of a long form; they stay in reach while it scrolls. */
export const FormActions = ({
  back,
  nextLabel,
  onNext,
  formId,
  isWaiting = false,
  isNextDisabled = false,
  hasArrows = false,
  className,
}: FormActionsProps) => {
  const [isBusy, setIsBusy] = useState(false);
  // Where only fields are checked, a loader would just flicker.
  const isSlow = useDelayed(isBusy, 200);
  // The button of the next step stands in the same place: it is not for the end of a double press.
  const isSettled = useDelayed(!isBusy, 400);

  const next = async () => {
    if (isBusy) return;
    setIsBusy(true);
    try {
      await onNext?.();
    } finally {
      setIsBusy(false);
    }
  };

  return (
    <div
      className={cn(
        // On a phone two long labels need the room of their arrows.
        "max-sm:[&_.button__icon]:hidden",
        "sticky bottom-[calc(3.5rem+env(safe-area-inset-bottom))] z-20 flex items-center justify-between gap-3 rounded-b-xl border-t border-neutral-lighter bg-white px-4 py-3 md:bottom-0 md:px-8 md:py-4",
        // The tab bar only goes for the phone's keyboard: then nothing may lie over the field either.
        "max-md:in-[body:not(:has(.phone-bar))]:static",
        className,
      )}
    >
      {!back ? (
        <span />
      ) : "to" in back ? (
        <ButtonLink to={back.to} variant="stroke" color="neutral">
          {back.label}
        </ButtonLink>
      ) : (
        <Button
          variant="stroke"
          color="neutral"
          iconLeft={hasArrows ? "ArrowLeftOutline" : undefined}
          disabled={isBusy || (!onNext && isWaiting)}
          onClick={() => void back.onClick()}
        >
          {back.label}
        </Button>
      )}
      <Button
        iconRight={hasArrows ? "ArrowRightOutline" : undefined}
        loading={isWaiting || isSlow}
        disabled={isNextDisabled}
        className={cn("shrink", !isSettled && "pointer-events-none")}
        {...(onNext ? { onClick: () => void next() } : { type: "submit", form: formId })}
      >
        {nextLabel}
      </Button>
    </div>
  );
};
