/*
 * Gives the administrator's actions for one article: highlight, edit, archive and delete. Editing
 * navigates at once, while archiving and deleting first set the question that opens the matching
 * dialog.
 */
import { useState } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { ArticleItemActions } from "../admin-articles-list/ArticleItemActions";
import { ModalArchiveArticle } from "../admin-articles-list/ModalArchiveArticle";
import { ModalDeleteArticle } from "../admin-articles-list/ModalDeleteArticle";
import type { ArticleTitleFragment } from "./ArticleDetailPage.generated";

/** What an administrator can do with the article on the page. */
const ArticleAdminActions = ({ article }: { article: ArticleTitleFragment }) => {
  // After a deletion it navigates with replace, so that one step back doesn't lead to the page of
  // an article that is gone.
  const navigate = useNavigate();
  // One state for both dialogs, so they can't be open together; undefined means that neither is.
  const [question, setQuestion] = useState<"archive" | "delete">();
  const close = () => setQuestion(undefined);
  return (
    <>
      <ArticleItemActions
        article={article}
        highlightable
        onEdit={({ id }) =>
          void navigate({
            to: "/admin/relation/articles/edit/$articleId",
            params: { articleId: id },
          })
        }
        onArchive={() => setQuestion("archive")}
        onDelete={() => setQuestion("delete")}
      />
      <ModalArchiveArticle article={article} open={question === "archive"} onClose={close} />
      <ModalDeleteArticle
        articleId={article.id}
        open={question === "delete"}
        onClose={close}
        onDeleted={() => void navigate({ to: "/home/articles", replace: true })}
      />
    </>
  );
};
/**
 * ArticleTitle loads this module lazily, and React's lazy components are taken from the default
 * export.
 */
export default ArticleAdminActions;
