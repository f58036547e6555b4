import type { ReactNode } from "react";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { useBackCloses } from "../../../ui/overlays/useBackCloses";

interface StepBackButtonProps {
  onClick: () => void;
  children: ReactNode;
}

/** Leads to the step before, and lets Back do the same: closing would lose what is typed. */
export const StepBackButton = ({ onClick, children }: StepBackButtonProps) => {
  useBackCloses(true, onClick);
  return (
    <button
      type="button"
      onClick={onClick}
      className="-ml-1 flex min-h-8 items-center gap-1 self-start pr-10 text-left text-note font-semibold text-neutral-medium hover:text-neutral-darkest"
    >
      <KitIcon name="ChevronLeftOutline" size={16} className="shrink-0" />
      {children}
    </button>
  );
};
