/*
 * Draws the bar that holds the user menu at its right end. Position and display come from the
 * caller: items-center and justify-end work only with a flex class.
 */
import { cn } from "../../ui/cn";
import { SuspendedUserMenu } from "./SuspendedUserMenu";
import type { SuspendedViewer } from "./suspendedViewer";

interface SuspendedHeaderProps {
  className?: string;
  viewer: SuspendedViewer;
}

export const SuspendedHeader = ({ className, viewer }: SuspendedHeaderProps) => (
  <header
    className={cn(
      "items-center justify-end border-b border-neutral-lighter bg-white px-4",
      className,
    )}
  >
    <SuspendedUserMenu viewer={viewer} />
  </header>
);
