import type { AdvantageDetailCategoriesFragment } from "./AllowanceGeneralTab.generated";

/** The top-level categories of an allowance, or else of its kind, each with what it holds. */
export const topCategories = ({
  categories,
  subventionSchema,
}: Pick<AdvantageDetailCategoriesFragment, "categories" | "subventionSchema">) => {
  const all = categories.totalCount
    ? categories.nodes
    : (subventionSchema?.categoriesPagination.nodes ?? []);
  return all
    .filter(({ parent }) => !parent)
    .map((category) => ({
      category,
      subCategories: all
        .filter(({ parent }) => parent?.id === category.id)
        .map(({ name }) => name)
        .join(", "),
    }));
};
