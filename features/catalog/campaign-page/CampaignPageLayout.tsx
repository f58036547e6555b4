import { Suspense, useState } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { patientLazy } from "../../../core/timing/patientLazy";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { MobileHeaderActions } from "../../../frame/header/MobileHeaderActions";
import { Card } from "../../../ui/controls/Card";
import { Divider } from "../../../ui/controls/Divider";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { CampaignFavorite } from "../favourites/CampaignFavorite";
import { CampaignBrandHeader } from "./CampaignBrandHeader";
import { CampaignCoverHeader } from "./CampaignCoverHeader";
import { CampaignDescriptionSkeleton } from "./CampaignDescriptionSkeleton";
import { CampaignDiscountInsert } from "./CampaignDiscountInsert";
import { CampaignKeyPointsSection } from "./CampaignKeyPointsSection";
import { CampaignOffersSkeleton } from "./CampaignOffersSkeleton";
import { useCampaignOffersQuery, type CampaignDetailsFragment } from "./CampaignPage.generated";
import { CarouselSelector } from "./CarouselSelector";
import "./campaignDescription.css";

const CampaignDescriptionSection = patientLazy(() => import("./CampaignDescriptionSection"));
const CampaignOffersList = patientLazy(() => import("./CampaignOffersList"));
const CampaignNps = patientLazy(() => import("../campaign-vote/CampaignNps"));
const OffersListPlaceFilterModule = patientLazy(() => import("./OffersListPlaceFilterModule"));

interface CampaignPageLayoutProps {
  campaignId: string;
  campaign: CampaignDetailsFragment | undefined;
  loading: boolean;
  queryID: string | undefined;
  selectedCity: string | undefined;
}

export const CampaignPageLayout = ({
  campaignId,
  campaign,
  loading,
  queryID,
  selectedCity,
}: CampaignPageLayoutProps) => {
  const navigate = useNavigate();
  const [activeSubventionIndex, setActiveSubventionIndex] = useState(0);
  const allowances = campaign?.viewerDiscountSubventionsWithUsage ?? [];
  const allowance = allowances[activeSubventionIndex] ?? allowances[0];
  // Leaves with the page's own query, as most campaigns have no allowance; one that has asks again.
  const offers = useCampaignOffersQuery({
    variables: {
      campaignId,
      subventionIncluded: allowance !== undefined,
      subventionId: allowance?.subvention.id,
      filter: selectedCity ? { cities: { include: [selectedCity] } } : undefined,
    },
    // Prices and stocks change while the application stays open.
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  });
  const locations = campaign?.locationsPagination.locations ?? [];

  const keyPoints = campaign && (
    <CampaignKeyPointsSection
      campaign={campaign}
      hasRemainingDiscountSubventions={allowance !== undefined}
    />
  );

  return (
    <>
      <MobileAppHeader
        backToPrev="/catalog"
        links={<MobileHeaderActions actions={["search", "cart"]} />}
      />
      <div className="pb-10">
        <CampaignCoverHeader campaign={campaign} loading={loading} />
        <CampaignBrandHeader campaign={campaign} loading={loading} />
        <div className="mt-4 flex min-h-9 items-center gap-3 px-4 md:hidden">
          {campaign ? (
            <>
              <CampaignFavorite campaign={campaign} fluid size="small" className="flex-1" />
              {allowance && keyPoints}
            </>
          ) : (
            <Skeleton className="h-9 flex-1 rounded-full" />
          )}
        </div>
        {/* A new element for the campaign: what is loaded takes the place of what stood for it. */}
        <div
          key={campaign ? "campaign" : "loading"}
          className="mt-4 flex flex-col gap-10 px-4 md:mt-8 md:px-8 lg:flex-row-reverse"
        >
          <div className="relative flex flex-col gap-4 lg:-mt-40 lg:w-92 lg:shrink-0 xl:w-108">
            <CarouselSelector
              currentIndex={activeSubventionIndex}
              totalCount={allowances.length}
              setIndex={setActiveSubventionIndex}
            >
              {allowance && <CampaignDiscountInsert activeSubvention={allowance} />}
            </CarouselSelector>
            <Card className="lg:shadow-md">
              {locations.length > 1 && (
                <>
                  <Suspense fallback={<Skeleton className="h-25 w-full" />}>
                    <OffersListPlaceFilterModule
                      locations={locations}
                      value={selectedCity}
                      onChange={(city) =>
                        void navigate({
                          to: "/explore/$campaignId",
                          params: { campaignId },
                          search: { queryID, city },
                          resetScroll: false,
                        })
                      }
                    />
                  </Suspense>
                  <Divider />
                </>
              )}
              {/* Drawn without the campaign too: its code loads while the campaign does. */}
              <Suspense fallback={<CampaignOffersSkeleton />}>
                <CampaignOffersList
                  campaignId={campaignId}
                  waiting={loading}
                  query={offers}
                  activeSubventionEdge={allowance}
                  queryID={queryID}
                />
              </Suspense>
            </Card>
          </div>
          <div className="flex min-w-0 flex-1 flex-col">
            <div className="campaign-description">
              {campaign && (
                <div className="hidden flex-wrap items-center justify-between gap-4 md:flex xl:flex-nowrap">
                  {keyPoints}
                  <CampaignFavorite
                    campaign={campaign}
                    queryID={queryID}
                    size="small"
                    className="shrink-0"
                  />
                </div>
              )}
              <Divider className="hidden md:block" />
              <Suspense fallback={<CampaignDescriptionSkeleton />}>
                {campaign ? (
                  <CampaignDescriptionSection campaign={campaign} />
                ) : (
                  <CampaignDescriptionSkeleton />
                )}
              </Suspense>
              <div className="mt-10">
                <Suspense fallback={<Skeleton className="h-28 max-w-xl" />}>
                  {campaign && <CampaignNps campaign={campaign} />}
                </Suspense>
              </div>
            </div>
          </div>
        </div>
      </div>
    </>
  );
};
