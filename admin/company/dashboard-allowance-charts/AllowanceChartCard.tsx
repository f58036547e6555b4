/*
 * Gives the allowance charts a common frame and decides what stands in it. Loading comes first and
 * hides even the title, then an error, then the text for an empty chart, and last the chart
 * itself.
 */
import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";

interface AllowanceChartCardProps {
  title: string;
  loading: boolean;
  error: unknown;
  onRetry: () => unknown;
  /** Said in place of a chart that has nothing to show. */
  empty: string | false;
  /**
   * A function, so the chart's elements aren't built while the card is loading, has failed or is
   * empty.
   */
  children: () => ReactNode;
}

/** A chart of the allowances, or why there is none. */
export const AllowanceChartCard = ({
  title,
  loading,
  error,
  onRetry,
  empty,
  children,
}: AllowanceChartCardProps) => {
  if (loading)
    return (
      <Card className="grid min-h-118 place-items-center shadow-sm">
        <Loader />
      </Card>
    );
  return (
    <Card className="flex min-h-80 min-w-0 flex-col gap-5 shadow-sm">
      <Text type="heading-4" as="h3">
        {title}
      </Text>
      {error ? (
        <QueryError size="small" onRetry={onRetry} className="my-auto" />
      ) : empty ? (
        <Text className="m-auto text-neutral-medium">{empty}</Text>
      ) : (
        children()
      )}
    </Card>
  );
};
