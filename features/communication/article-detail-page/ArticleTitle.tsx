import { useNavigate } from "@tanstack/react-router";
import { useState } from "react";
import { Text } from "../../../ui/text/Text";
import { ArticleItemActions } from "../admin-articles-list/ArticleItemActions";
import { ModalArchiveArticle } from "../admin-articles-list/ModalArchiveArticle";
import { ModalDeleteArticle } from "../admin-articles-list/ModalDeleteArticle";
import type { ArticleTitleFragment } from "./ArticleDetailPage.generated";
import { ArticleHeaderLike } from "./ArticleHeaderLike";
import type { OnToggleLike } from "./useArticleLike";
import { useIsInSight } from "./useIsInSight";

interface ArticleTitleProps {
  article: ArticleTitleFragment;
  onToggleLike: OnToggleLike;
  isAdminMode: boolean;
}

const headerHeight = 104;

const AdminActions = ({ article }: { article: ArticleTitleFragment }) => {
  const navigate = useNavigate();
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
        onDeleted={() => void navigate({ to: "/home/articles" })}
      />
    </>
  );
};

export const ArticleTitle = ({ article, onToggleLike, isAdminMode }: ArticleTitleProps) => {
  const [row, setRow] = useState<HTMLElement | null>(null);
  const isInSight = useIsInSight(row, headerHeight);
  return (
    <div ref={setRow} className="flex min-h-11 items-start justify-between gap-4">
      <Text
        type="heading-1"
        as="h2"
        bold
        className="company-custom-font-content min-w-0 text-balance wrap-anywhere"
      >
        {article.title}
      </Text>
      {isAdminMode ? (
        <AdminActions article={article} />
      ) : (
        <ArticleHeaderLike
          isLiked={article.isLikedByViewer}
          isSticky={!isInSight}
          onToggleLike={onToggleLike}
        />
      )}
    </div>
  );
};
