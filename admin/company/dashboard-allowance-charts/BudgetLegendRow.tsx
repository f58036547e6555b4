/*
 * Lays out one line of a chart's legend: a colour bar, a label and a value that is already
 * formatted. A long label is cut off, and its title attribute keeps the full text.
 */
import { cn } from "../../../ui/cn";

interface BudgetLegendRowProps {
  color: string;
  label: string;
  value: string;
  bold?: boolean;
}

export const BudgetLegendRow = ({ color, label, value, bold = false }: BudgetLegendRowProps) => (
  <li
    className={cn(
      "flex items-center gap-3",
      bold ? "font-bold text-neutral-darkest" : "text-caption text-neutral-medium",
    )}
  >
    <span
      aria-hidden
      className="h-5 w-1 shrink-0 rounded-full"
      style={{ backgroundColor: color }}
    />
    <span className="min-w-0 flex-1 truncate" title={label}>
      {label}
    </span>
    <span className="shrink-0 tabular-nums">{value}</span>
  </li>
);
