/*
 * Draws a rule as an hr with its border removed and a background one pixel thick. When vertical,
 * it stretches to the height of its flex row, and top and bottom become the inline space before
 * and after it.
 */
import { cn } from "../cn";
import { steps } from "../theme/palette";

interface DividerProps {
  /** The space before and after the rule, in steps of the spacing scale. */
  top?: number;
  bottom?: number;
  orientation?: "horizontal" | "vertical";
  className?: string;
}

export const Divider = ({
  top = 6,
  bottom = 6,
  orientation = "horizontal",
  className,
}: DividerProps) => {
  const vertical = orientation === "vertical";
  return (
    <hr
      aria-orientation={orientation}
      className={cn(
        "shrink-0 border-0 bg-neutral-lighter",
        vertical ? "h-auto w-px self-stretch" : "h-px w-full",
        className,
      )}
      style={{ [vertical ? "marginInline" : "marginBlock"]: `${steps(top)} ${steps(bottom)}` }}
    />
  );
};
