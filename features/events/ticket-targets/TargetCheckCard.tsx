import { Suspense, type ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { Skeleton } from "../../../ui/skeletons/Skeleton";

interface TargetCheckCardProps {
  label: string;
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
  disabled?: boolean | undefined;
  children?: ReactNode;
}

/** A kind of people that can be let in, with the choice among them under it. */
export const TargetCheckCard = ({
  label,
  checked,
  onCheckedChange,
  disabled = false,
  children,
}: TargetCheckCardProps) => (
  <div
    className={cn(
      "rounded-xl border transition-colors",
      checked ? "border-neutral-light" : "border-neutral-lighter",
      !checked && !disabled && "hover:border-neutral-light",
    )}
  >
    <Checkbox
      checked={checked}
      disabled={disabled}
      onCheckedChange={onCheckedChange}
      className="flex w-full p-4"
      label={
        <span className={cn("font-semibold", !checked && "text-neutral-medium")}>{label}</span>
      }
    />
    {children && (
      <div className="flex flex-col gap-4 px-3 pb-4 sm:px-4">
        {/* Texts and criteria may still have to load, and must not take the form away meanwhile. */}
        <Suspense fallback={<Skeleton className="h-16 w-full rounded-xl" />}>{children}</Suspense>
      </div>
    )}
  </div>
);
