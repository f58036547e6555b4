/*
 * Shows the catalogue's categories as a row of tiles, optionally led by one for the whole
 * catalogue. Both kinds go through the same list, and `renderItem` tells them apart by whether the
 * item has a name. The category tiles bring their own link, while the leading one is built here
 * with the same tile classes.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { QueryError } from "../../../ui/feedback/QueryError";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { folder } from "../../../ui/pictures/pictures";
import { CatalogCategoryLink } from "./CatalogCategoryLink";
import {
  useCatalogCategoriesQuery,
  type CatalogCategoryLinkFragment,
} from "./DiscoverPage.generated";

interface CatalogCategoriesProps {
  className?: string;
  /** Puts a way to the whole catalogue first. */
  enableShowAll?: boolean;
  onCategoryClick?: (category: CatalogCategoryLinkFragment) => void;
  /**
   * Runs along with the link to the catalogue, whose empty `search` drops the filters that a
   * category tile would keep.
   */
  onShowAllClick?: () => void;
}

/**
 * Must not get a `name`: that is the field by which `renderItem` knows a real category.
 */
const everything = { id: "all" } as const;

export const CatalogCategories = ({
  className,
  enableShowAll = false,
  onCategoryClick,
  onShowAllClick,
}: CatalogCategoriesProps) => {
  const { t } = useTranslation("catalog");
  const { data, loading, error, refetch } = useCatalogCategoriesQuery();
  const categories = data?.catalog?.categoryPagination.edges.map(({ node }) => node) ?? [];
  // An error takes the place of the whole row, the leading tile included, but only when there are
  // no categories to go on showing.
  if (error && !data) return <QueryError size="small" onRetry={() => refetch()} />;

  return (
    <HorizontalList
      className={className}
      items={enableShowAll ? [everything, ...categories] : categories}
      loading={loading && !data}
      loadingCount={12}
      renderItemSkeleton={() => <CatalogCategoryLink.Skeleton />}
      wrapperClassName="gap-3"
      renderItem={(category) =>
        "name" in category ? (
          <CatalogCategoryLink category={category} onClick={() => onCategoryClick?.(category)} />
        ) : (
          <Link to="/catalog" search={{}} onClick={onShowAllClick} className="category-tile">
            <span className="category-tile__box category-tile__box--all">
              <img src={folder} alt="" className="size-11" />
            </span>
            <span className="category-tile__name uppercase">
              {t("components.CatalogCategories.all")}
            </span>
          </Link>
        )
      }
    />
  );
};
