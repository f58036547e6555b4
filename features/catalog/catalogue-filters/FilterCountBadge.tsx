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
  <CountBadge count={count} dot={dot} color="primary" position="top-right">
    {children}
  </CountBadge>
);
