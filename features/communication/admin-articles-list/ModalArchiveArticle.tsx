/*
 * Asks for confirmation, then archives an article, taking it off the highlights first when it is
 * pinned. The dialog calls confirm, which runs the two mutations in order and answers true on
 * success and false on failure. Success refreshes the lists in the background. Failure rereads the
 * highlights, since the unpin may have gone through before the archive failed.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { rereadHighlights } from "../highlights/refreshHighlights";
import type { ArticlePinnedFragment } from "./AdminArticlesList.generated";
import {
  useArticleArchiveMutation,
  useArticleItemHighlightDeleteMutation,
} from "./AdminArticlesList.generated";
import { refreshArticles } from "./refreshArticles";

interface ModalArchiveArticleProps {
  article: ArticlePinnedFragment | null | undefined;
  open: boolean;
  onClose: () => void;
}

export const ModalArchiveArticle = ({ article, open, onClose }: ModalArchiveArticleProps) => {
  const { t } = useTranslation("translation");
  const client = useApolloClient();
  const [unpin] = useArticleItemHighlightDeleteMutation();
  const [archive] = useArticleArchiveMutation();
  // By a try that failed later on: it would be refused a second time.
  const unpinned = useRef<ArticlePinnedFragment>(undefined);

  const confirm = async () => {
    if (!article) return false;
    try {
      // The ref holds the article object itself, so the skip lasts while the same object is
      // passed: a retry after a failed archive goes straight to archive, whereas a new object that
      // still says isHighlighted is unpinned again.
      if (article.isHighlighted && unpinned.current !== article) {
        await unpin({ variables: { highlightableId: article.id } });
        // Set only after the await, so an unpin that failed is tried again.
        unpinned.current = article;
      }
      await archive({ variables: { articleId: article.id } });
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("article.archive.error")) });
      void rereadHighlights(client);
      return false;
    }
    toast.success(t("article.archive.success"));
    void refreshArticles(client);
    return true;
  };

  return (
    <AlertDialog
      opened={open && Boolean(article)}
      onOpenChange={onClose}
      title={t("articles.archiveModal.title")}
      confirmText={t("articles.archiveModal.confirm")}
      cancelText={t("articles.archiveModal.cancel")}
      onConfirm={confirm}
    >
      <Text>{t("articles.archiveModal.content")}</Text>
    </AlertDialog>
  );
};
