/*
 * Shows a single post, from the cache where it is held there and then as the server has it. A post
 * at hand is shown whatever the loading and error flags say; the skeleton and the error appear
 * only without one.
 */
import { Page } from "../../../frame/layout/Page";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { QueryError } from "../../../ui/feedback/QueryError";
import { PublicationCard } from "../publication-card/PublicationCard";
import { PublicationCardSkeleton } from "../publication-card/PublicationCardSkeleton";
import { usePublicationDetailsPageQuery } from "./PublicationList.generated";

/** One post, where pins and notifications lead. */
export const PublicationDetailsPage = ({ publicationId }: { publicationId: string }) => {
  const { data, loading, error, refetch } = usePublicationDetailsPageQuery({
    variables: { publicationId },
    // It may have been liked or changed elsewhere.
    fetchPolicy: "cache-and-network",
  });
  const publication = data?.publication;
  // Not found is decided only after an answer without an error. While loading or after a failure,
  // it isn't known yet whether the post exists.
  if (!publication && !loading && !error) return <NotFoundPage backTo="/home" />;

  return (
    <Page title={publication?.title} backTo="/home" width="text">
      {publication && <PublicationCard publication={publication} srcPage="highlight" />}
      {!publication && loading && <PublicationCardSkeleton />}
      {!publication && !loading && <QueryError onRetry={() => refetch()} />}
    </Page>
  );
};
