import type { ReactNode } from "react";
import { CountBadge } from "../../../ui/controls/CountBadge";

interface FilterCountBadgeProps {
  count: number;
  /** Only tells that there is a filter. */
  dot?: boolean;
  children: ReactNode;
}

/** At the corner of the button that opens the filters it counts. */
export const FilterCountBadge = ({ count, dot = false, children }: FilterCountBadgeProps) => (
  <span className="relative inline-flex">
    {children}
    {/* On the curve of a round button, not beside it. */}
    <span className="pointer-events-none absolute top-0.5 right-2 flex size-0 items-center justify-center">
      <CountBadge count={count} dot={dot} color="primary" />
    </span>
  </span>
);
