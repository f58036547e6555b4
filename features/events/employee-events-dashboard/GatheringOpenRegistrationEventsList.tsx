/*
 * Shows the open events as a horizontal row of cards, or a short message with a link to the
 * catalog when there are none. Rows, loading flag and paging callback come from the parent; the
 * component picks the branch and hands the rest to HorizontalList.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { Translation } from "../../../ui/text/Translation";
import type { GatheringOpenRegistrationCardFragment } from "./EmployeeEventsDashboard.generated";
import { GatheringOpenRegistrationCard } from "./GatheringOpenRegistrationCard";
import { InlineEmptyState } from "./InlineEmptyState";

interface GatheringOpenRegistrationEventsListProps {
  loading: boolean;
  gatherings: readonly GatheringOpenRegistrationCardFragment[];
  /**
   * Undefined is allowed but the prop is not optional, so a caller can't forget paging by leaving
   * it out.
   */
  onEndReached: (() => void) | undefined;
  className?: string;
}

/**
 * Given to cards and skeletons alike, so the row keeps its widths when data replaces the
 * placeholders.
 */
const card = "w-64 md:w-70";

/** The events that can be joined now, side by side. */
export const GatheringOpenRegistrationEventsList = ({
  loading,
  gatherings,
  onEndReached,
  className,
}: GatheringOpenRegistrationEventsListProps) => {
  const { t } = useTranslation("gathering");
  const empty = "components.gatheringOpenRegistrationEventsList.emptyState";
  // Without the check of loading, the empty message would flash before the first answer arrives.
  if (!gatherings.length && !loading)
    return (
      <InlineEmptyState
        className={className ?? ""}
        title={t(`${empty}.title`)}
        message={
          <Translation
            i18nKey={`gathering:${empty}.message`}
            components={{
              1: <Link to="/catalog" className="font-bold text-primary-dark hover:underline" />,
            }}
          />
        }
        mobileMessage={t(`${empty}.shortMessage`)}
      />
    );
  // The loadingCount of 10 equals the page size in useOpenEvents.
  return (
    <HorizontalList
      aria-label={t("views.gatheringDashboardView.subtitle.openedSubscription")}
      className={className}
      items={gatherings}
      renderItem={(gathering) => (
        <GatheringOpenRegistrationCard gathering={gathering} className={card} />
      )}
      loading={loading}
      loadingCount={10}
      renderItemSkeleton={() => <GatheringOpenRegistrationCard.Skeleton className={card} />}
      onEndReached={onEndReached}
    />
  );
};
