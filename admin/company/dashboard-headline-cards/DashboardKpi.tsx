import { Text } from "../../../ui/text/Text";
import { InfoTip } from "./InfoTip";

interface DashboardKpiProps {
  title: string;
  tooltipText: string;
  tooltipId: string;
  value: string;
  /** What it counts, where others like it count something else. */
  scope?: string;
}

/** One figure, large, under its name. */
export const DashboardKpi = ({
  title,
  tooltipText,
  tooltipId,
  value,
  scope,
}: DashboardKpiProps) => (
  <div>
    <div className="flex items-center justify-between gap-2">
      <Text as="h3" className="text-neutral-dark">
        {title}
      </Text>
      <InfoTip title={title} text={tooltipText} id={tooltipId} />
    </div>
    <Text type="heading-2" as="p" className="mt-1 break-all tabular-nums">
      {value}
    </Text>
    {scope && (
      <Text type="caption" className="text-neutral-medium">
        {scope}
      </Text>
    )}
  </div>
);
