import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";

interface OverviewCardProps {
  loading: boolean;
  error?: unknown;
  onRetry: () => unknown;
  /** Two figures side by side. */
  figures: [ReactNode, ReactNode];
  /** Under them, at the foot. */
  children: ReactNode;
}

/** Two figures and what belongs under them; it has its height before they are known. */
export const OverviewCard = ({ loading, error, onRetry, figures, children }: OverviewCardProps) => (
  <Card className="flex min-h-52 flex-col justify-between gap-5">
    {loading ? (
      <Loader className="m-auto" />
    ) : error ? (
      <QueryError size="small" onRetry={onRetry} className="py-0" />
    ) : (
      <>
        <div className="grid grid-cols-2 divide-x divide-neutral-lighter [&>*:first-child]:pr-4 [&>*:last-child]:pl-4 md:[&>*:last-child]:pl-6">
          {figures[0]}
          {figures[1]}
        </div>
        {children}
      </>
    )}
  </Card>
);
