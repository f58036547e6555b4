/*
 * Offers up to three tiles that open the catalogue with a filter set, followed by a button that
 * opens it without one. The answer of the query goes through choosePopularCategories, and each
 * entry then becomes a category tile or the tile for internal offers. Until there is an answer,
 * placeholders stand in the same grid; with an answer that yields no entries, the whole block
 * disappears.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";
import { Repeat } from "../home-page/Repeat";
import { useHomeViewPopularCategoriesQuery } from "./HomeCatalogueBlocks.generated";
import internalOffersBackground from "./pictures/internal-offers-background.svg?no-inline";
import internalOffersIcon from "./pictures/internal-offers.svg?no-inline";
import { choosePopularCategories, popularCategoriesVariables } from "./popularCategories";
import { PopularCategoryTile } from "./PopularCategoryTile";

/** Short ways into the catalogue. */
export const HomeViewPopularCategoriesBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation("home", { keyPrefix: "components.popularCategories" });
  const { track } = useTracking();
  const navigate = useNavigate();
  const { id: companyId } = useSelectedCompany();
  // The company's id narrows the tiles to those this company has chosen, so a change of company
  // leads to another query.
  const { data, error, refetch } = useHomeViewPopularCategoriesQuery({
    variables: popularCategoriesVariables(companyId),
  });
  // Stays undefined until there is data, which is how the code below tells loading from an empty
  // choice.
  const entries = data && choosePopularCategories(data);
  // While loading, the comparison is undefined with 0 and therefore false, so the block stays. It
  // must come after the hooks, which have to run on every render.
  if (entries?.length === 0) return null;

  const catalogId = data?.viewer?.company?.catalog?.id;
  // Clicks lead to the same page and differ in the search: "internaloffer" with the catalogue's
  // id, or "cat" with a list of one category id.
  const tile = ({ id, target }: NonNullable<typeof entries>[number]) => {
    // An entry without a target stands for the internal offers, so name and pictures come from
    // here. If the catalogue's id is unknown, the catalogue opens unfiltered.
    if (!target)
      return (
        <PopularCategoryTile
          key={id}
          categoryName={t("internalOffer")}
          iconUrl={internalOffersIcon}
          backgroundImageUrl={internalOffersBackground}
          onClick={() =>
            void navigate({
              to: "/catalog",
              search: catalogId ? { internaloffer: catalogId } : {},
            })
          }
        />
      );
    // Narrows the target to a category, the one kind that has the fields read below.
    if (target.__typename !== "Category") return null;
    return (
      <PopularCategoryTile
        key={id}
        categoryName={target.name}
        iconUrl={target.iconUrl}
        backgroundImageUrl={target.backgroundImageUrl}
        onClick={() => void navigate({ to: "/catalog", search: { cat: [target.id] } })}
      />
    );
  };

  return (
    <HomeViewBlock {...props} title={t("title")}>
      {error && !data ? (
        <QueryError size="small" onRetry={() => refetch()} />
      ) : (
        <div
          aria-busy={!entries || undefined}
          className="grid items-center gap-3 lg:grid-cols-2 xl:grid-cols-[repeat(3,minmax(0,1fr))_auto] xl:gap-4"
        >
          {entries?.map(tile)}
          {entries ? (
            <Button
              variant="stroke"
              color="neutral"
              size="small"
              className="justify-self-start"
              onClick={() => {
                track("u_homepage_see-all-perks_click");
                void navigate({ to: "/catalog", search: {} });
              }}
            >
              {`${t("cta")} →`}
            </Button>
          ) : (
            <Repeat count={4}>
              <Skeleton className="h-16 rounded-xl lg:h-20" />
            </Repeat>
          )}
        </div>
      )}
    </HomeViewBlock>
  );
};
