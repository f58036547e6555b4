/*
 * Draws a category tile that opens the catalogue filtered by that category, together with a
 * skeleton built on the same tile classes. The link keeps the other search values, sets `cat` to
 * this category alone and clears `sub`, since a subcategory chosen earlier may belong to another
 * category.
 */
import { Link } from "@tanstack/react-router";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import type { CatalogCategoryLinkFragment } from "./DiscoverPage.generated";
import "./categoryTile.css";

interface CatalogCategoryLinkProps {
  category: CatalogCategoryLinkFragment;
  onClick?: () => void;
}

export const CatalogCategoryLink = ({ category, onClick }: CatalogCategoryLinkProps) => (
  <Link
    to="/catalog"
    preload={false}
    search={(current) => ({ ...current, cat: [category.id], sub: undefined })}
    onClick={onClick}
    className="category-tile"
  >
    <span className="category-tile__box">
      {category.iconUrl && <img src={category.iconUrl} alt="" className="size-10 object-contain" />}
    </span>
    <span className="category-tile__name">{category.name}</span>
  </Link>
);

const LinkSkeleton = () => (
  <div className="category-tile">
    <Skeleton className="h-18 rounded-xl" />
    <div className="category-tile__name w-full">
      <Skeleton.Typography type="caption" rows={[100, 60]} className="mx-auto" />
    </div>
  </div>
);
// Hung on the component so that a list needs one import for the tile and its placeholder.
CatalogCategoryLink.Skeleton = LinkSkeleton;
