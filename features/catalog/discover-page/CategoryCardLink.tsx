/*
 * Draws the tile that leads to the catalogue filtered by one category and tracks the click with
 * the category's name. The other search values are kept, while `cat` is replaced and `sub`
 * cleared, so an earlier subcategory does not narrow the result.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { cn } from "../../../ui/cn";
import type { CategoryCardLinkFragment } from "./DiscoverPage.generated";

interface CategoryCardLinkProps {
  category: CategoryCardLinkFragment;
  className?: string;
}

/** Leads from a category's first campaigns to all of them. */
export const CategoryCardLink = ({ category, className }: CategoryCardLinkProps) => {
  const { t } = useTranslation();
  const { track } = useTracking();
  // Drawn twice, of which one shows at a time: inside the box from the `md` width on, below it on
  // narrower screens. Since the visible words are the same for each category, the `aria-label`
  // adds the category's name.
  const label = t("discover.campaignsByCategory.seeAllResults");
  return (
    <Link
      to="/catalog"
      search={(current) => ({ ...current, cat: [category.id], sub: undefined })}
      onClick={() =>
        track("u_catalog_catalog-category_click", {
          category_name: category.name,
          link_position: "horizontal list",
        })
      }
      aria-label={`${label} – ${category.name}`}
      className={cn("group flex w-24 flex-col gap-3 rounded-xl md:w-36", className)}
    >
      <span className="flex h-36 flex-col items-center justify-center gap-3 rounded-xl bg-neutral-lightest transition-colors group-hover:bg-neutral-lighter lg:h-40">
        {category.iconUrl && (
          <img src={category.iconUrl} alt="" className="size-12 object-contain" />
        )}
        <span className="text-caption font-semibold max-md:hidden">{label}</span>
      </span>
      <span className="text-center text-caption font-semibold md:hidden">{label}</span>
    </Link>
  );
};
