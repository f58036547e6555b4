import { useApolloClient } from "@apollo/client/react";
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { MobileHeaderActions } from "../../../frame/header/MobileHeaderActions";
import { QueryError } from "../../../ui/feedback/QueryError";
import { UserNotFound } from "../../../ui/feedback/UserNotFound";
import { PullToRefresh } from "../../../ui/lists/PullToRefresh";
import { CompanyLogo } from "../../../ui/pictures/CompanyLogo";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { SubventionPlenvoCardBanner } from "../allowance-detail/SubventionPlenvoCardBanner";
import type { AdvantagesSearch } from "./advantagesSearchSchema";
import { UserSubventionDrawer } from "../allowance-drawer/UserSubventionDrawer";
import { useFreshReimbursements } from "../reimbursement-detail/useFreshReimbursements";
import { shownSubventions } from "./advantageCardsFilters";
import { AdvantagesHeader } from "./AdvantagesHeader";
import {
  UserSubventionCardCarouselDocument,
  useAdvantagesRouteQuery,
  useUserSubventionCardCarouselQuery,
} from "./AdvantagesPage.generated";
import { isCardEligible } from "./isCardEligible";
import { UserAdvantagesRefunds } from "./UserAdvantagesRefunds";
import { UserSubventionCardCarousel } from "./UserSubventionCardCarousel";

// Few have such a card.
const SorewardsCardBannerConnected = patientLazy(async () => ({
  default: (await import("../partner-smart-card/SorewardsCardBannerConnected"))
    .SorewardsCardBannerConnected,
}));

/** What the company gives the employee, and what can be done with it. */
export const AdvantagesPage = ({ search }: { search: AdvantagesSearch }) => {
  // The texts of the cards, for they should come with the page.
  useTranslation(["translation", "subvention"]);
  const client = useApolloClient();
  const { track } = useTracking();
  const { logoUrl } = useSelectedCompany();
  const navigate = useNavigate();
  const { data, loading, error, refetch } = useAdvantagesRouteQuery();
  const viewer = data?.viewer;
  // The same question as the cards ask: it is sent once.
  const { data: cards, loading: isReading } = useUserSubventionCardCarouselQuery({
    variables: shownSubventions,
  });
  const areCardsLoading = isReading && !cards;
  useTrackOnMount("u_benefits_page_view");
  useFreshReimbursements(UserSubventionCardCarouselDocument, shownSubventions);

  const refresh = () =>
    client.refetchQueries({
      include: ["AdvantagesRoute", "UserSubventionCardCarousel", "UserAdvantagesRefunds"],
    });

  const banner = (user: NonNullable<typeof viewer>) =>
    user.sorewardsUser ? (
      <Suspense fallback={<Skeleton className="h-30.5 rounded-xl md:h-26 lg:h-30" />}>
        <SorewardsCardBannerConnected user={user} />
      </Suspense>
    ) : (
      cards?.viewer?.subventions.some(isCardEligible) && (
        <SubventionPlenvoCardBanner
          onClick={() => track("u_benefits_learnmore-smartcard-banner_click")}
        />
      )
    );

  if (!viewer && !loading && !error) return <UserNotFound />;
  const header = (
    <MobileAppHeader
      logo={<CompanyLogo logoUrl={logoUrl} fitPosition="left" />}
      links={<MobileHeaderActions />}
    />
  );
  if (!viewer && error)
    return (
      <>
        {header}
        <QueryError onRetry={() => refetch()} as="h1" />
      </>
    );
  return (
    <>
      {header}
      <PullToRefresh onRefresh={refresh}>
        <PageColumn className="md:gap-8">
          <AdvantagesHeader.withProxy />
          <UserAdvantagesRefunds
            loading={areCardsLoading || !viewer}
            expectsRequests={cards?.viewer?.subventions.length !== 0}
          >
            {viewer && !areCardsLoading && banner(viewer)}
            <UserSubventionCardCarousel
              // Placeholders give way to the banner and the cards in one step: nothing jumps.
              key={viewer && cards ? "known" : "unknown"}
              {...shownSubventions}
            />
          </UserAdvantagesRefunds>
        </PageColumn>
      </PullToRefresh>
      {viewer && (
        <UserSubventionDrawer
          {...search}
          viewer={viewer}
          onClose={() =>
            void navigate({ to: "/advantages", search: {}, replace: true, resetScroll: false })
          }
          onSuccess={() =>
            void navigate({
              to: "/advantages",
              search: { subventionId: search.subventionId, drawerName: "reimbursementFunnel" },
              replace: true,
              resetScroll: false,
            })
          }
        />
      )}
    </>
  );
};
