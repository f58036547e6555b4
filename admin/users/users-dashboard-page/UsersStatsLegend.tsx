import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";

interface UsersStatsLegendProps {
  label: string;
  /** Of the bar, as in the chart. */
  color: string;
  value: number;
  /** Of how many; left out when there are none. */
  totalValue?: number;
}

export const UsersStatsLegend = ({ label, color, value, totalValue }: UsersStatsLegendProps) => {
  const { i18n } = useTranslation();
  const numbers = new Intl.NumberFormat(i18n.language);
  return (
    <div className="border-l-4 pl-2.5" style={{ borderColor: color }}>
      <Text type="caption" as="dt" className="text-neutral-medium">
        {label}
      </Text>
      <Text as="dd" semibold className="tabular-nums">
        {numbers.format(value)}
        {totalValue ? ` / ${numbers.format(totalValue)}` : null}
      </Text>
    </div>
  );
};
