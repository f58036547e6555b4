import { cn } from "../cn";
import "./progress.css";

interface ProgressBarProps {
  /** In percent; without it the bar only tells that something goes on. */
  value?: number | undefined;
  variant?: "default" | "thick" | "advanced";
  color?: "primary" | "inverse";
  isDisabled?: boolean;
  /** What advances. Without it the bar is a drawing of what the text beside it says. */
  label?: string;
  className?: string;
  valueClassName?: string;
}

export const ProgressBar = ({
  value,
  variant = "default",
  color = "primary",
  isDisabled = false,
  label,
  className,
  valueClassName,
}: ProgressBarProps) => {
  // Counts that run over or under their goal still draw a bar.
  const shown = value === undefined ? undefined : Math.min(Math.max(value, 0), 100);
  const part = (name: "container" | "fill") => {
    const base = `progress--${variant}-${name}-${color}`;
    return cn("progress", base, isDisabled && `${base}-disabled`);
  };
  const meaning = label
    ? { role: "progressbar", "aria-label": label, "aria-valuenow": shown }
    : { "aria-hidden": true };

  if (variant === "advanced")
    return (
      <div
        {...meaning}
        className={cn("flex items-center", shown !== 0 && shown !== 100 && "gap-2", className)}
      >
        <div className={part("fill")} style={{ width: `${shown ?? 0}%` }} />
        <div className={part("container")} style={{ width: `${100 - (shown ?? 0)}%` }} />
      </div>
    );
  return (
    <div
      {...meaning}
      className={cn(part("container"), variant === "thick" && !className && "w-full", className)}
    >
      <div
        className={cn(
          part("fill"),
          shown === undefined && "progress--running",
          variant === "default" && valueClassName,
        )}
        style={shown === undefined ? undefined : { width: `${shown}%` }}
      />
    </div>
  );
};
