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

/** The steps of something long, and how far one has come. Narrow screens scroll to the current one. */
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
        className="relative flex overflow-x-auto [scrollbar-width:none] motion-safe:scroll-smooth"
      >
        <ol className="relative mx-auto flex w-max">
          <li aria-hidden className="absolute inset-x-20 top-[1.1875rem] h-0.5 bg-neutral-lighter">
            <span
              className="block h-full bg-primary transition-[width] duration-500 ease-out"
              style={{ width: `${(100 / (items.length - 1)) * index}%` }}
            />
          </li>
          {items.map(({ id, title, onClick }, i) => (
            <li key={id} aria-current={id === current ? "step" : undefined} className="relative">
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
