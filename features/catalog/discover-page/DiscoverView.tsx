import { useApolloClient } from "@apollo/client/react";
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount, useTracking } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { MobileHeaderActions } from "../../../frame/header/MobileHeaderActions";
import { BelowFold } from "../../../ui/lists/BelowFold";
import { PullToRefresh } from "../../../ui/lists/PullToRefresh";
import { CompanyLogo } from "../../../ui/pictures/CompanyLogo";
import { FranceBilletCard } from "../discover-stories/FranceBilletCard";
import { DiscoverStoriesBar } from "../discover-stories/DiscoverStoriesBar";
import { CatalogCategories } from "./CatalogCategories";
import { CatalogDiscoverCampaignCarousel } from "./CatalogDiscoverCampaignCarousel";
import { DiscoverCampaignsByCategory } from "./DiscoverCampaignsByCategory";
import { DiscoverCampaignSelections } from "./DiscoverCampaignSelections";
import { DiscoverFixedFilters } from "./DiscoverFixedFilters";
import { DiscoverSection } from "./DiscoverSection";
import { DiscoverSeeAllOffers } from "./DiscoverSeeAllOffers";
import { WhenSeen } from "./WhenSeen";

/** The catalogue's shop window. */
export const DiscoverView = () => {
  const { t } = useTranslation();
  const { track } = useTracking();
  const client = useApolloClient();
  const { featureConfig, logoUrl } = useSelectedCompany();
  useTrackOnMount("u_catalog_discover-page_visit");

  const refresh = () =>
    client.refetchQueries({
      include: [
        "CatalogCategories",
        "CatalogDiscoverCampaignCarousel",
        "CatalogCampaignCarousel",
        "DiscoverCampaignSelections",
        "DiscoverCampaignsByCategoryCategoriesPagination",
      ],
    });

  return (
    <>
      <title>{`${t("discover.title")} · Plenvo`}</title>
      <MobileAppHeader
        logo={<CompanyLogo logoUrl={logoUrl} fitPosition="left" />}
        links={<MobileHeaderActions />}
      />
      <PullToRefresh onRefresh={refresh}>
        <h1 className="sr-only">{t("discover.title")}</h1>
        <PageColumn className="gap-10 md:gap-12">
          <Suspense>
            <DiscoverStoriesBar />
            <DiscoverSection title={t("discover.sections.titles.categories.desktop")}>
              <CatalogCategories
                enableShowAll
                onCategoryClick={({ name }) =>
                  track("u_catalog_catalog-category_click", {
                    category_name: name,
                    link_position: "discover categories list",
                  })
                }
                onShowAllClick={() =>
                  track("u_catalog_discover-page-allperks-button_click", {
                    all_perks_button: "top",
                  })
                }
              />
            </DiscoverSection>
            <CatalogDiscoverCampaignCarousel
              title={t("discover.sections.titles.promoted")}
              onCampaignClick={({ node }, index) =>
                track("u_catalog_discover-page_featured-block_click", {
                  campaign_id: node.id,
                  campaign_name: node.name,
                  offer_index: index,
                })
              }
            />
            {featureConfig?.franceBillet?.isEnabled && <FranceBilletCard />}
            <BelowFold>
              <WhenSeen height={450}>
                <DiscoverCampaignSelections />
              </WhenSeen>
              <DiscoverCampaignsByCategory>
                <DiscoverFixedFilters />
              </DiscoverCampaignsByCategory>
              <DiscoverSeeAllOffers />
            </BelowFold>
          </Suspense>
        </PageColumn>
      </PullToRefresh>
    </>
  );
};
