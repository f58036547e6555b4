/*
 * Builds a campaign row for each of the company's categories and places the page's other content
 * among them. The categories come from one query here, and each row then loads its own campaigns
 * through `CatalogCampaignCarousel`.
 */
import type { ReactNode } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { CatalogCampaignCarousel } from "./CatalogCampaignCarousel";
import { CategoryCardLink } from "./CategoryCardLink";
import {
  useDiscoverCampaignsByCategoryCategoriesPaginationQuery,
  type CategoryCardLinkFragment,
} from "./DiscoverPage.generated";
import { WhenSeen } from "./WhenSeen";

const maxCategories = 6;

/**
 * The category tile is passed as `prepend`, so a category without campaigns still shows its row
 * with the way to the catalogue. The tracked `offer_index` leaves that tile out and starts at 0.
 */
const CategoryCarousel = ({ category }: { category: CategoryCardLinkFragment }) => {
  const { track } = useTracking();
  return (
    <WhenSeen height={231}>
      <CatalogCampaignCarousel
        title={category.name}
        variables={{
          filter: { categoryIds: [category.id] },
          sorter: { field: "TOTAL_VIEW_COUNT", direction: "DESC" },
        }}
        prepend={<CategoryCardLink category={category} />}
        onCampaignClick={({ node }, index) =>
          track("u_catalog_discover-page_selection-category-block_click", {
            offer_index: index,
            campaign_id: node.id,
            campaign_name: node.name,
            category_name: category.name,
          })
        }
      />
    </WhenSeen>
  );
};

/** The company's categories, each with its most viewed campaigns, around the children. */
export const DiscoverCampaignsByCategory = ({ children }: { children: ReactNode }) => {
  const { data } = useDiscoverCampaignsByCategoryCategoriesPaginationQuery({
    variables: { take: maxCategories },
  });
  // Empty until the company's categories arrive, so the children are shown alone at first.
  const categories =
    data?.viewer?.company?.discoverCategoryPagination.nodes.slice(0, maxCategories) ?? [];
  const carousels = categories.map((category) => (
    <CategoryCarousel key={category.id} category={category} />
  ));
  // The first three rows go above the children and the rest below: 5 categories give 3 and 2,
  // while 2 categories both stand above.
  return (
    <>
      {carousels.slice(0, 3)}
      {children}
      {carousels.slice(3)}
    </>
  );
};
