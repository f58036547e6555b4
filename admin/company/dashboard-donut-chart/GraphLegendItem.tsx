/*
 * Explains one colour of a ring with a bar, a label and a value, both already formatted. Long
 * labels wrap instead of being cut off.
 */
import { Text } from "../../../ui/text/Text";

interface GraphLegendItemProps {
  color: string;
  label: string;
  value: string;
  /**
   * Follows the value after a dash; undefined or empty text leaves out the dash too.
   */
  subValue?: string | undefined;
}

/** What one arc of a ring stands for. */
export const GraphLegendItem = ({ color, label, value, subValue }: GraphLegendItemProps) => (
  <div className="flex min-w-0 items-center gap-2">
    <span
      aria-hidden
      className="h-7 w-1 shrink-0 rounded-full"
      style={{ backgroundColor: color }}
    />
    <div className="min-w-0">
      <Text type="caption" semibold className="wrap-break-word text-neutral-medium">
        {label}
      </Text>
      <Text semibold className="leading-tight tabular-nums">
        {value}
        {subValue && <span className="text-note font-normal italic"> - {subValue}</span>}
      </Text>
    </div>
  </div>
);
