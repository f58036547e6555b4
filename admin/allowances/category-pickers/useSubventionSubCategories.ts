/*
 * Loads the children of one category, through the scheme when its id is given and otherwise
 * through the category itself. At most one of the two queries runs, and the result has the same
 * shape for both.
 */
import { useSubventionSchemaCategoriesQuery } from "./SubventionCategoryPicker.generated";
import { useSubCategoriesListQuery } from "./useSubventionSubCategories.generated";

/** The sub-categories that an allowance can be limited to: its scheme's, else all that hold offers. */
export const useSubventionSubCategories = (
  subventionSchemaId: string | undefined,
  categoryId: string,
) => {
  // Both queries are skipped while categoryId is empty, so the hook then makes no request and
  // gives an empty list.
  const ofSchema = useSubventionSchemaCategoriesQuery({
    variables: {
      subventionSchemaId: subventionSchemaId ?? "",
      filter: { parent: { id: { is: categoryId || null } } },
    },
    skip: !subventionSchemaId || !categoryId,
    fetchPolicy: "cache-and-network",
  });
  const all = useSubCategoriesListQuery({
    variables: { categoryId, subCategoryFilter: { campaignCount: { min: 1 } } },
    skip: Boolean(subventionSchemaId) || !categoryId,
  });
  const used = subventionSchemaId ? ofSchema : all;
  const found = subventionSchemaId
    ? ofSchema.data?.subventionSchema?.categoriesPagination
    : all.data?.category?.childrenPagination;
  // Cached nodes count as loaded: during a background refresh loading stays false and the list
  // remains.
  return {
    subCategories: found?.nodes ?? [],
    loading: used.loading && !found,
    error: used.error,
    refetch: used.refetch,
  };
};
