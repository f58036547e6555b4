import { Link } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import type {
  UserSubventionFilter,
  UserSubventionSorter,
} from "../../../core/graphql/types.generated";
import { cn } from "../../../ui/cn";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { AdvantageCardsHeader } from "./AdvantageCardsHeader";
import type { AdvantageCardsFilter } from "./advantageCardsFilters";
import {
  useUserSubventionCardCarouselQuery,
  useUserSubventionRemainingReimbursementRequestsQuery,
} from "./AdvantagesPage.generated";
import type { SubventionCard } from "./subventionCard";
import { UserSubventionCard } from "./UserSubventionCard";
import { UserSubventionCardCarouselEmptyState } from "./UserSubventionCardCarouselEmptyState";
import { UserSubventionCardSkeleton } from "./UserSubventionCardSkeleton";

interface UserSubventionCardCarouselProps {
  filter: UserSubventionFilter;
  sorter: UserSubventionSorter[];
}

const SmallCard = ({ subvention }: { subvention: SubventionCard }) => {
  const { track } = useTracking();
  const { id, name } = subvention;
  return (
    <Link
      to="/advantages"
      search={{ subventionId: id, drawerName: "detail" }}
      resetScroll={false}
      onClick={() =>
        track("u_benefits_knowmore-button_click", { benefit_id: id, benefit_name: name })
      }
      className="block rounded-xl transition active:scale-98"
    >
      <UserSubventionCard subvention={subvention} isMobileDisplay />
    </Link>
  );
};

/** The employee's allowances: those in force, and those that have ended. */
export const UserSubventionCardCarousel = ({ filter, sorter }: UserSubventionCardCarouselProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageCards" });
  const isWide = useMediaWidth("laptop");
  const [tab, setTab] = useState<AdvantageCardsFilter>("active");
  const { data, loading, error, refetch } = useUserSubventionCardCarouselQuery({
    variables: { filter, sorter },
  });
  // The cards don't wait for it.
  const { data: requests } = useUserSubventionRemainingReimbursementRequestsQuery({
    variables: filter.states ? { filter: { state: { in: filter.states } } } : {},
  });
  const requestsLeft = new Map(
    requests?.viewer?.subventionPagination.edges.map((edge) => [
      edge.node.id,
      edge.remainingReimbursementRequests,
    ]),
  );
  const cards = (data?.viewer?.subventions ?? []).map((card): SubventionCard => ({
    ...card,
    remainingReimbursementRequests: requestsLeft.get(card.id),
  }));
  const active = cards.filter(({ state }) => state === "PUBLISHED");
  const completed = cards.filter(({ state }) => state !== "PUBLISHED");
  const shown = tab === "active" ? active : completed;
  const isFirstLoad = loading && !data;

  const content = () => {
    if (!data && error) return <QueryError onRetry={() => refetch()} />;
    if (!shown.length && !isFirstLoad) return <UserSubventionCardCarouselEmptyState />;
    return (
      <HorizontalList
        // Another tab begins at its first card.
        key={tab}
        aria-label={t("title")}
        items={shown}
        loading={isFirstLoad}
        loadingCount={10}
        renderItemSkeleton={() => <UserSubventionCardSkeleton />}
        renderItem={(subvention) =>
          isWide ? (
            <UserSubventionCard subvention={subvention} />
          ) : (
            <SmallCard subvention={subvention} />
          )
        }
        wrapperClassName={cn(!isWide && "gap-3", !isWide && shown.length !== 1 && "grid-rows-2")}
      />
    );
  };
  return (
    <section className="flex min-w-0 flex-col gap-4">
      <AdvantageCardsHeader
        inProgressAdvantagesCount={active.length}
        endedAdvantagesCount={completed.length}
        value={tab}
        onChange={setTab}
        loading={isFirstLoad}
      />
      {content()}
    </section>
  );
};
