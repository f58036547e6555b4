import { useEffect, useRef } from "react";
import { cn } from "../cn";
import { useMediaWidth } from "../hooks/useMediaWidth";
import { StepperStep } from "./StepperStep";

export interface StepperItem {
  id: string;
  title: string;
  onClick?: (() => void) | undefined;
}

interface StepperProps {
  items: StepperItem[];
  /** The id of the step on screen. */
  current: string;
  "aria-label": string;
  className?: string;
}

/** Half of the way between two steps, whose widths differ. */
const StepperLine = ({ isPassed, className }: { isPassed: boolean; className: string }) => (
  <span
    className={cn(
      "absolute top-[1.1875rem] h-0.5 transition-colors duration-300",
      isPassed ? "bg-primary" : "bg-neutral-lighter",
      className,
    )}
  />
);

/** The steps of something long, and how far one has come. Scrolls where even the words don't fit. */
export const Stepper = ({ items, current, className, ...props }: StepperProps) => {
  const frame = useRef<HTMLDivElement>(null);
  const fits = useMediaWidth("laptop");
  const index = items.findIndex(({ id }) => id === current);

  useEffect(() => {
    const element = frame.current;
    const step = element?.querySelector<HTMLElement>('[aria-current="step"]');
    if (element && step)
      element.scrollLeft = step.offsetLeft + (step.offsetWidth - element.clientWidth) / 2;
  }, [index]);

  return (
    <nav {...props} className={cn("max-w-full min-w-0", className)}>
      <div
        ref={frame}
        // Without a step to press, only this lets the keyboard scroll.
        tabIndex={fits ? undefined : 0}
        // Room for the ring around a focused step.
        className="relative -m-1 overflow-x-auto p-1 [scrollbar-width:none] motion-safe:scroll-smooth"
      >
        <ol className="flex min-w-min justify-center">
          {items.map(({ id, title, onClick }, i) => (
            <li
              key={id}
              aria-current={id === current ? "step" : undefined}
              className="relative max-w-40 flex-1"
            >
              {i > 0 && <StepperLine isPassed={i <= index} className="right-1/2 left-0" />}
              {i < items.length - 1 && (
                <StepperLine isPassed={i < index} className="right-0 left-1/2" />
              )}
              <StepperStep
                index={i}
                title={title}
                state={i < index ? "finished" : i === index ? "process" : "inactive"}
                onClick={onClick}
              />
            </li>
          ))}
        </ol>
      </div>
    </nav>
  );
};
