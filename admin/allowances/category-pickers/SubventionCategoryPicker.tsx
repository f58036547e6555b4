/*
 * Shows top-level categories as a horizontal list of tiles and checks the one whose id equals the
 * selected id, which the parent holds. Two queries are declared, but the scheme id lets just one
 * of them run. Error, retry and data are all read from that same one, so a result of the other
 * can't leak in after a switch.
 */
import { QueryError } from "../../../ui/feedback/QueryError";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { CategoryTile, CategoryTileSkeleton } from "./CategoryTile";
import {
  useCategoriesPaginationQuery,
  useSubventionSchemaCategoriesQuery,
} from "./SubventionCategoryPicker.generated";

interface SubventionCategoryPickerProps {
  onCategoryClick: (categoryId: string) => void;
  selectedCategoryId: string;
  subventionSchemaId?: string | undefined;
  "aria-label"?: string;
}

/**
 * Matches categories without a parent; both queries share it.
 */
const isTopLevel = { parent: { id: { is: null } } };

/** The categories of a scheme or, without one, all that hold an offer. */
export const SubventionCategoryPicker = ({
  onCategoryClick,
  selectedCategoryId,
  subventionSchemaId,
  "aria-label": label,
}: SubventionCategoryPickerProps) => {
  // A campaignCount of at least 1 leaves out categories without campaigns; the scheme's query has
  // no such condition.
  const all = useCategoriesPaginationQuery({
    variables: { filter: { ...isTopLevel, campaignCount: { min: 1 } } },
    skip: Boolean(subventionSchemaId),
  });
  // Without a scheme id this query is skipped, so the fallback in its variables is not sent.
  const ofSchema = useSubventionSchemaCategoriesQuery({
    variables: { subventionSchemaId: subventionSchemaId ?? "", filter: isTopLevel },
    skip: !subventionSchemaId,
    fetchPolicy: "cache-and-network",
  });
  const { error, refetch } = subventionSchemaId ? ofSchema : all;
  const categories = subventionSchemaId
    ? ofSchema.data?.subventionSchema?.categoriesPagination
    : all.data?.categoriesPagination;

  // An error takes the place of the list only when there are no categories to show; while some are
  // at hand, they stay on screen.
  if (error && !categories) return <QueryError size="small" onRetry={refetch} />;
  return (
    <HorizontalList
      aria-label={label}
      items={categories?.nodes ?? []}
      loading={!categories}
      loadingCount={6}
      renderItemSkeleton={() => <CategoryTileSkeleton />}
      wrapperClassName="lg:gap-6"
      renderItem={(category) => (
        <CategoryTile
          category={category}
          checked={category.id === selectedCategoryId}
          onClick={() => onCategoryClick(category.id)}
        />
      )}
    />
  );
};
