/*
 * Gives one toggle that likes or unlikes the article according to `isLikedByViewer`, with no
 * optimistic change. Both mutations refetch the detail query, and that fresh answer decides what
 * the next call does.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTracking } from "../../../core/analytics/useTracking";
import { showApiError } from "../../../core/errors/showApiError";
import { namedOperations } from "../../../core/graphql/namedOperations.generated";
import { refetchShown } from "../../../core/graphql/refetchShown";
import {
  useLikeArticleMutation,
  useUnlikeArticleMutation,
  type ArticleTitleFragment,
} from "./ArticleDetailPage.generated";

type LikeOrigin = "header" | "footer";
export type OnToggleLike = (origin?: LikeOrigin) => void;

/**
 * With the refetch awaited, `loading` stays true until the detail query has answered, so the guard
 * in `toggle` holds until `isLikedByViewer` is up to date.
 */
const options = {
  refetchQueries: [namedOperations.Query.ArticleDetailsPage],
  awaitRefetchQueries: true,
};

/** Likes an article, or takes that back. The buttons change with the server's answer. */
export const useArticleLike = (article: ArticleTitleFragment | null | undefined): OnToggleLike => {
  const { track } = useTracking();
  const client = useApolloClient();
  const [like, { loading: isLiking }] = useLikeArticleMutation(options);
  const [unlike, { loading: isUnliking }] = useUnlikeArticleMutation(options);

  const toggle = async (origin: LikeOrigin) => {
    // Ignores calls before the article is there or, as of the last render, while either mutation
    // runs.
    if (!article || isLiking || isUnliking) return;
    const { id, title, isLikedByViewer } = article;
    const variables = { targetId: id, targetType: "ARTICLE" } as const;
    try {
      if (isLikedByViewer) {
        await unlike({ variables });
        // Taking a like back ends here, so only new likes are tracked.
        return;
      }
      await like({ variables });
      track("u_communication_article_like", {
        article_id: id,
        article_name: title,
        like_origin: origin,
      });
    } catch (error) {
      showApiError(error);
      // It may have been done all the same.
      refetchShown(client, ["ArticleDetailsPage"]);
    }
  };
  // `toggle` catches failures of the mutations itself, so its promise can be dropped here.
  return (origin = "header") => void toggle(origin);
};
