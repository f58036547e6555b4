import { cn } from "../cn";

interface RadialProgressProps {
  /** In percent. */
  value: number;
  className?: string;
}

/** A ring that fills clockwise; a drawing of what the text beside it says. */
export const RadialProgress = ({ value, className }: RadialProgressProps) => (
  <svg
    viewBox="0 0 40 40"
    className={cn("size-10 -rotate-90 rounded-full", className)}
    fill="none"
    strokeWidth="4"
    strokeLinecap="round"
    aria-hidden
  >
    <circle cx="20" cy="20" r="13" className="stroke-neutral-lighter" />
    {value > 0 && (
      <circle
        cx="20"
        cy="20"
        r="13"
        pathLength="100"
        strokeDasharray={`${Math.min(value, 100)} 100`}
        className="stroke-primary transition-[stroke-dasharray]"
      />
    )}
  </svg>
);
