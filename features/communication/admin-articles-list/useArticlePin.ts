/*
 * Flips the pinned state of one article and shows the wanted state while the change is under way.
 * The toggle sets wanted, runs the matching mutation through attempt and settleUnanswered, and
 * clears wanted at the end, whereupon isPinned falls back to the isHighlighted passed in.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { refreshHighlights, rereadHighlights } from "../highlights/refreshHighlights";
import {
  ArticlePinnedFragmentDoc,
  useArticleItemHighlightCreateMutation,
  useArticleItemHighlightDeleteMutation,
  type ArticlePinnedFragment,
} from "./AdminArticlesList.generated";

/** Puts an article on the front page or takes it off. It shows at once, and back when that fails. */
export const useArticlePin = ({ id, isHighlighted }: ArticlePinnedFragment) => {
  const { t } = useTranslation("translation", { keyPrefix: "article.highlight" });
  const client = useApolloClient();
  const [pin] = useArticleItemHighlightCreateMutation();
  const [unpin] = useArticleItemHighlightDeleteMutation();
  const attempt = useAttempt();
  const [wanted, setWanted] = useState<boolean>();

  // Compares the cached article with the isHighlighted this toggle started from: if that was false
  // and the cache now says true, the change has happened. Without a cached fragment the result is
  // falsy.
  const isToggled = () => {
    const article = client.readFragment({
      id: `Article:${id}`,
      fragment: ArticlePinnedFragmentDoc,
    });
    return article && article.isHighlighted !== isHighlighted;
  };
  const togglePin = async () => {
    // Once a change shows as under way, further presses are dropped until wanted is cleared.
    if (wanted !== undefined) return;
    const change = isHighlighted ? "delete" : "create";
    setWanted(!isHighlighted);
    await attempt(async () => {
      try {
        await settleUnanswered(
          () =>
            isHighlighted
              ? unpin({ variables: { highlightableId: id } })
              : pin({ variables: { articleId: id } }),
          isToggled,
        );
        toast.success(t(`${change}.success`));
        void refreshHighlights(client);
      } catch (error) {
        matchApiError(error, { default: () => toast.error(t(`${change}.error`)) });
        // Awaited, unlike the refresh after a success, so this callback ends only once the reread
        // has.
        await rereadHighlights(client);
      }
    });
    // It has to be undefined, not false: the ?? below would take false as a wanted state and hide
    // isHighlighted for good.
    setWanted(undefined);
  };

  return { isPinned: wanted ?? isHighlighted, togglePin };
};
