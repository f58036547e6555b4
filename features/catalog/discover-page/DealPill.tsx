import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";

interface DealPillProps {
  children: ReactNode;
  className?: string | undefined;
}

/** A price advantage in a few signs, over a picture. */
export const DealPill = ({ children, className }: DealPillProps) => (
  <span
    className={cn(
      "truncate rounded-full bg-primary px-2.5 py-1 text-caption font-bold text-on-primary tabular-nums shadow-md",
      className,
    )}
  >
    {children}
  </span>
);
