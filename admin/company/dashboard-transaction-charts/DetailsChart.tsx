/*
 * Lays out a details dialog for clicks and expenses alike: controls on top, then the graph beside
 * the ranked categories. It has no state; the caller queries the data and passes it in. On failure
 * an error with a retry replaces both the graph and the ranking, but the controls stay, so another
 * filter can still be chosen.
 */
import type { ReactNode } from "react";
import { QueryError } from "../../../ui/feedback/QueryError";
import { buildGraphSlices, type GraphItem } from "../dashboard-donut-chart/buildGraphSlices";
import { CircleGraph } from "../dashboard-donut-chart/CircleGraph";
import { RankedCategories, type RankedCategory } from "./RankedCategories";

interface DetailsChartProps {
  controls: ReactNode;
  items: readonly GraphItem[];
  /**
   * The same data as the items, in the shape that the ranking needs. Both callers derive the two
   * from one list of edges, which keeps graph and ranking in step.
   */
  categories: RankedCategory[];
  total: number;
  palette: readonly string[];
  label: string;
  othersLabel: string;
  /**
   * Formats the graph and its legend as money and hides the values in the ranking. Clicks thus
   * show a count beside each share, expenses the share alone.
   */
  isMoney?: boolean;
  loading: boolean;
  hasFailed: boolean;
  onRetry: () => unknown;
}

/** The large chart of a details dialog, beside all its categories. */
export const DetailsChart = ({
  controls,
  items,
  categories,
  total,
  palette,
  label,
  othersLabel,
  isMoney = false,
  loading,
  hasFailed,
  onRetry,
}: DetailsChartProps) => (
  <>
    <div className="mb-6 flex flex-wrap items-center justify-between gap-3">{controls}</div>
    {hasFailed ? (
      <QueryError size="small" onRetry={onRetry} />
    ) : (
      <div className="flex flex-col items-center gap-8 p-2 md:flex-row">
        <div className="flex min-w-0 flex-1 justify-center max-md:w-full">
          <CircleGraph
            size={500}
            strokeWidth={3}
            data={buildGraphSlices(items, palette, othersLabel)}
            label={label}
            legend={String(total)}
            isLegendMoney={isMoney}
            isGraphMoney={isMoney}
            loading={loading}
          />
        </div>
        <RankedCategories
          categories={categories}
          total={total}
          palette={palette}
          othersLabel={othersLabel}
          withValues={!isMoney}
        />
      </div>
    )}
  </>
);
