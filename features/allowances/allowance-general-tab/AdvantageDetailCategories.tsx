/*
 * Lists the catalogue categories in which an allowance can be spent, one AdvantageCategoryItem
 * each. The list comes from topCategories; when that is empty, a single link to the catalogue,
 * filtered by the allowance alone, takes its place.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { AdvantageCategoryItem } from "./AdvantageCategoryItem";
import type { AdvantageDetailCategoriesFragment } from "./AllowanceGeneralTab.generated";
import { topCategories } from "./topCategories";

interface AdvantageDetailCategoriesProps {
  subvention: AdvantageDetailCategoriesFragment;
  /** Runs before the catalogue opens. */
  onChoose: () => void;
}

/** The parts of the catalogue where the allowance can be spent. */
export const AdvantageDetailCategories = ({
  subvention,
  onChoose,
}: AdvantageDetailCategoriesProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageDetailCategories" });
  const categories = topCategories(subvention);
  // The allowance's id goes into each row's link as well as the fallback one, so the catalogue
  // opens filtered by it either way. The fallback link doesn't call onChoose; the rows do.
  return (
    <section>
      <Text type="heading-4" as="h3" bold className="mb-2">
        {t("title")}
      </Text>
      {categories.map(({ category, subCategories }) => (
        <AdvantageCategoryItem
          key={category.id}
          category={category}
          subCategories={subCategories}
          subventionId={subvention.id}
          onChoose={onChoose}
        />
      ))}
      {categories.length === 0 && (
        <Link
          to="/catalog"
          search={{ sub: [subvention.id] }}
          className="text-primary-dark underline underline-offset-2"
        >
          {t("all")}
        </Link>
      )}
    </section>
  );
};
