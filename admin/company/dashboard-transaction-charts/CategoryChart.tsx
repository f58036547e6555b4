import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { QueryError } from "../../../ui/feedback/QueryError";
import type { GraphSlice } from "../dashboard-donut-chart/buildGraphSlices";
import { CircleGraph } from "../dashboard-donut-chart/CircleGraph";
import { GraphLegendItem } from "../dashboard-donut-chart/GraphLegendItem";
import { shareOf } from "../dashboard-donut-chart/shareOf";

interface CategoryChartProps {
  label: string;
  slices: GraphSlice[];
  total: number;
  /** Of amounts in cents; else of numbers, which the legend then says too. */
  isMoney?: boolean;
  loading: boolean;
  error: Error | undefined;
  onRetry: () => unknown;
}

/** A total and the share of each category in it. */
export const CategoryChart = ({
  label,
  slices,
  total,
  isMoney = false,
  loading,
  error,
  onRetry,
}: CategoryChartProps) => {
  const formatPercent = useFormatPercent();
  return error && !loading ? (
    <QueryError size="small" onRetry={onRetry} />
  ) : (
    <>
      <CircleGraph
        size={150}
        data={slices}
        label={label}
        legend={String(total)}
        isLegendMoney={isMoney}
        isGraphMoney={isMoney}
        loading={loading}
      />
      <div className="grid min-h-24 w-full grid-cols-2 gap-x-4 gap-y-3">
        {slices.map(({ name, color, value }) => (
          <GraphLegendItem
            key={name}
            color={color}
            label={name}
            value={formatPercent(shareOf(value, total))}
            {...(!isMoney && { subValue: String(value) })}
          />
        ))}
      </div>
    </>
  );
};
