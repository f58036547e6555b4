/*
 * The menu of actions for one article, opened by a button with three dots. It does nothing itself:
 * each entry calls the matching callback.
 */
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";

interface ArticleContextMenuProps {
  /**
   * Decides the middle entry: publishing for an archived article, archiving for any other, never
   * both. Editing and deleting are there in either state.
   */
  isArchived: boolean;
  /** Names the article for those who don't see where the button stands. */
  title?: string | undefined;
  onClickEdit: () => void;
  onClickArchive: () => void;
  /**
   * Reachable only while `isArchived` is true.
   */
  onClickPublish: () => void;
  onClickDelete: () => void;
}

export const ArticleContextMenu = ({
  isArchived,
  title,
  onClickEdit,
  onClickArchive,
  onClickPublish,
  onClickDelete,
}: ArticleContextMenuProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "article.contextMenu" });
  return (
    <ActionsMenu
      trigger={
        <IconButton
          icon="EllipsisVerticalOutline"
          label={t("label", { title })}
          color="primary"
          size="small"
        />
      }
      items={[
        { label: t("edit"), onSelect: onClickEdit },
        isArchived
          ? { label: t("publish"), onSelect: onClickPublish }
          : { label: t("archive"), onSelect: onClickArchive },
        { label: t("delete"), onSelect: onClickDelete, destructive: true },
      ]}
    />
  );
};
