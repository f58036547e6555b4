import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

type StepState = "finished" | "inactive" | "process";

interface StepperStepProps {
  index: number;
  state: StepState;
  title: string;
  /** Where one may go back to this step. */
  onClick?: (() => void) | undefined;
}

const bubbles = {
  finished: "bg-primary-lightest text-primary-dark",
  inactive: "bg-neutral-lighter text-neutral-medium",
  process: "bg-primary text-on-primary",
} satisfies Record<StepState, string>;

export const StepperStep = ({ index, state, title, onClick }: StepperStepProps) => {
  const Element = onClick ? "button" : "div";
  return (
    <Element
      {...(onClick && { type: "button" as const, onClick })}
      className="group flex w-full flex-col items-center gap-2 rounded-lg p-1 text-center"
    >
      <span
        className={cn(
          "relative grid size-8 place-items-center rounded-full text-caption font-bold ring-4 ring-white transition-colors duration-300",
          bubbles[state],
        )}
      >
        {state === "finished" ? <KitIcon name="Check12Outline" size={12} /> : index + 1}
      </span>
      <span
        className={cn(
          "text-caption",
          state === "process" ? "font-bold text-neutral-darkest" : "text-neutral-medium",
          onClick && "group-hover:text-primary-dark group-hover:underline",
        )}
      >
        {title}
      </span>
    </Element>
  );
};
