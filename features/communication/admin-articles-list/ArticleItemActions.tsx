/*
 * Offers the pin button and the context menu for one article. Editing, archiving and deleting are
 * handed to the parent; pinning and publishing are carried out here. Publishing unarchives the
 * article on the server and then refreshes the article lists.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { PinnedButton } from "../../../ui/controls/PinnedButton";
import { rereadHighlights } from "../highlights/refreshHighlights";
import type { ArticlePinnedFragment } from "./AdminArticlesList.generated";
import { useArticleUnarchiveMutation } from "./AdminArticlesList.generated";
import { ArticleContextMenu } from "./ArticleContextMenu";
import { refreshArticles } from "./refreshArticles";
import { useArticlePin } from "./useArticlePin";

/**
 * Generic so that the callbacks get the article in the caller's own type, with more fields than
 * pinning needs.
 */
interface ArticleItemActionsProps<Article extends ArticlePinnedFragment> {
  article: Article & { title?: string };
  /** Whether the article can go to the front page from here. */
  highlightable: boolean;
  onEdit: (article: Article) => void;
  onArchive: (article: Article) => void;
  onDelete: (articleId: string) => void;
  onPublish?: (articleId: string) => void;
}

/** What an administrator can do with an article. */
export const ArticleItemActions = <Article extends ArticlePinnedFragment>({
  article,
  highlightable,
  onEdit,
  onArchive,
  onDelete,
  onPublish,
}: ArticleItemActionsProps<Article>) => {
  const { t } = useTranslation("translation");
  const client = useApolloClient();
  const { isPinned, togglePin } = useArticlePin(article);
  const [unarchive, { loading: isPublishing }] = useArticleUnarchiveMutation();
  // An article counts as archived as soon as `archivedAt` holds anything but null. This hides the
  // pin button and turns the menu's archive entry into publish.
  const isArchived = article.archivedAt !== null;

  const publish = async () => {
    // The menu can be opened again while the request runs; this keeps a second one from starting.
    if (isPublishing) return;
    // Called before the request, so the parent hears of the attempt and not of its success.
    onPublish?.(article.id);
    try {
      await unarchive({ variables: { articleId: article.id } });
      toast.success(t("article.publish.success"));
      // Not awaited: the success message doesn't wait for the lists, and a failed refresh doesn't
      // end up in the `catch` below.
      void refreshArticles(client);
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("article.publish.error")) });
      // After a failure only the highlights are read again, not the article lists.
      void rereadHighlights(client);
    }
  };

  return (
    <div className="flex shrink-0 items-center gap-1 md:gap-3">
      {highlightable && !isArchived && (
        <PinnedButton compact pinned={isPinned} onClick={() => void togglePin()} />
      )}
      <ArticleContextMenu
        isArchived={isArchived}
        title={article.title}
        onClickEdit={() => onEdit(article)}
        onClickArchive={() => onArchive(article)}
        onClickPublish={() => void publish()}
        onClickDelete={() => onDelete(article.id)}
      />
    </div>
  );
};
