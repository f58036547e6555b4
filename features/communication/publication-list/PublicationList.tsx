/*
 * Reads the posts for one choice of company, kind and drafts, and shows them as cards, or else
 * skeletons, an empty state or an error. The exported component gives Posts a key made of that
 * choice, so another choice mounts it anew. This is why the previous data used in Posts can't
 * belong to a different list.
 */
import { useTranslation } from "react-i18next";
import { presentNodes } from "../../../core/graphql/presentItems";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { FlatList } from "../../../ui/lists/FlatList";
import { PublicationCard } from "../publication-card/PublicationCard";
import { PublicationCardSkeleton } from "../publication-card/PublicationCardSkeleton";
import { usePublicationListQuery } from "./PublicationList.generated";
import type { PublicationFilter } from "./PublicationListFilter";

interface PublicationListProps {
  companyId: string;
  targetType: PublicationFilter;
  showDraft?: boolean;
  srcPage?: string;
}

const published = { publishedAt: { isNot: null }, sorter: { publishedAt: "DESC" } } as const;
/**
 * A draft has no publishing date to sort by, so the date of creation orders it.
 */
const drafts = { publishedAt: { is: null }, sorter: { createdAt: "DESC" } } as const;

const Posts = ({ companyId, targetType, showDraft, srcPage }: PublicationListProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "feed.list.noResult" });
  // An undefined target type is left out of the variables, but null is sent, so the two ask for
  // different lists.
  const query = usePublicationListQuery({
    variables: {
      companyId,
      ...(targetType !== undefined && { targetType }),
      ...(showDraft ? drafts : published),
    },
    fetchPolicy: "no-cache",
  });
  // What was read stays when reading it anew fails.
  const data = query.data ?? query.previousData;
  const posts = presentNodes(data?.company?.publicationsPagination);

  // The error takes the whole place only when there is nothing older to show.
  if (!query.loading && !data) return <QueryError onRetry={() => query.refetch()} />;
  // The check on data matters: during the first read the posts are empty too, and that must not
  // look like an empty feed.
  if (data && !posts.length)
    return (
      <EmptyState title={t("catchPhrase")} message={t("description")} className="py-8 md:py-16" />
    );
  // Loading means here that no data has come yet, not that a request is running. A later read
  // keeps the cards, and the 8 skeletons appear only at first.
  return (
    <FlatList
      items={posts}
      renderItem={(publication) => <PublicationCard publication={publication} srcPage={srcPage} />}
      renderItemSkeleton={() => <PublicationCardSkeleton />}
      loading={!data}
      loadingCount={8}
      wrapperClassName="gap-4 md:gap-6"
    />
  );
};

/** The newest posts of a company and of the platform. Another choice is another list. */
export const PublicationList = (props: PublicationListProps) => (
  <Posts key={`${props.companyId} ${props.targetType} ${props.showDraft}`} {...props} />
);
