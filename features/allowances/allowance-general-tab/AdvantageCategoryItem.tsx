/*
 * Renders one catalogue category as a link that opens the catalogue filtered by both the allowance
 * and the category. A click is first reported to analytics, then handed to the caller through
 * onChoose, and the link does the navigating.
 */
import { Link } from "@tanstack/react-router";
import { useTracking } from "../../../core/analytics/useTracking";
import { Text } from "../../../ui/text/Text";
import type { AdvantageCategoryItemCategoryFragment } from "./AllowanceGeneralTab.generated";
import { EligiblePicture, eligibleRowClass } from "./EligiblePicture";

interface AdvantageCategoryItemProps {
  /**
   * An empty string leaves out the second line.
   */
  category: AdvantageCategoryItemCategoryFragment;
  /** Their names. */
  subCategories: string;
  subventionId: string;
  onChoose: () => void;
}

export const AdvantageCategoryItem = ({
  category: { id, name, iconUrl },
  subCategories,
  subventionId,
  onChoose,
}: AdvantageCategoryItemProps) => {
  const { track } = useTracking();
  // Doesn't prevent the click's default, so the link still opens the catalogue afterwards.
  const choose = () => {
    track("u_catalog_catalog-category_click", {
      category_name: name,
      link_position: "subventions details categories list",
    });
    onChoose();
  };
  // Both filters are lists in the catalogue's search values, hence the single ids in arrays.
  return (
    <Link
      to="/catalog"
      search={{ sub: [subventionId], cat: [id] }}
      onClick={choose}
      className={eligibleRowClass}
    >
      <EligiblePicture src={iconUrl} alt={`category ${name}`} />
      <span className="min-w-0">
        <Text as="span" semibold className="block">
          {name}
        </Text>
        {subCategories && (
          <Text as="span" type="note" className="block text-neutral-medium">
            {subCategories}
          </Text>
        )}
      </span>
    </Link>
  );
};
