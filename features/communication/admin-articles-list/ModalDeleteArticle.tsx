/*
 * Asks for confirmation, then deletes an article by its id. The confirm handler answers false when
 * there is no id or the mutation throws, and true once the article is deleted. On success
 * onDeleted runs before the lists are refreshed; on failure the highlights are reread instead.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { rereadHighlights } from "../highlights/refreshHighlights";
import { useModalDeleteArticleMutation } from "./AdminArticlesList.generated";
import { refreshArticles } from "./refreshArticles";

interface ModalDeleteArticleProps {
  articleId: string | null | undefined;
  open: boolean;
  onClose: () => void;
  onDeleted?: () => void;
}

export const ModalDeleteArticle = ({
  articleId,
  open,
  onClose,
  onDeleted,
}: ModalDeleteArticleProps) => {
  const { t } = useTranslation("translation");
  const client = useApolloClient();
  const [remove] = useModalDeleteArticleMutation();

  const confirm = async () => {
    // Null, undefined and an empty id all stop here, by the same test that keeps the dialog
    // closed.
    if (!articleId) return false;
    try {
      await remove({ variables: { articleId } });
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("article.delete.error")) });
      void rereadHighlights(client);
      return false;
    }
    toast.success(t("article.delete.success"));
    // Comes before the refresh, so a page that shows the article can start to leave before the
    // lists are asked for again, as ArticleAdminActions does.
    onDeleted?.();
    void refreshArticles(client);
    return true;
  };

  return (
    <AlertDialog
      destructive
      opened={open && Boolean(articleId)}
      onOpenChange={onClose}
      title={t("articles.deleteModal.title")}
      confirmText={t("articles.deleteModal.confirm")}
      cancelText={t("articles.deleteModal.cancel")}
      onConfirm={confirm}
    >
      <Text>{t("articles.deleteModal.content")}</Text>
    </AlertDialog>
  );
};
