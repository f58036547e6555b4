/*
 * Lists what can be done with a post, where two entries follow its state: publish is there only
 * for a draft, and pin reads unpin on a highlighted post. The choice is only reported through the
 * callbacks.
 */
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";

interface PublicationAdminMenuProps {
  /** Names the post for those who don't see where the button stands. */
  title: string;
  isDraft: boolean;
  isHighlighted: boolean;
  onUpdate: () => void;
  onPublish: () => void;
  /**
   * Serves pin and unpin alike and isn't told which was chosen, so the caller has to go by the
   * post's present state.
   */
  onHighlight: () => void;
  onDelete: () => void;
}

export const PublicationAdminMenu = ({
  title,
  isDraft,
  isHighlighted,
  onUpdate,
  onPublish,
  onHighlight,
  onDelete,
}: PublicationAdminMenuProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "feed.admin.actions" });
  // The class relative lifts the button above the card's link, which fills the whole card; without
  // it a click here would open the post.
  return (
    <div className="relative shrink-0">
      <ActionsMenu
        trigger={<IconButton icon="EllipsisHorizontalOutline" label={t("label", { title })} />}
        items={[
          { label: t("edit"), onSelect: onUpdate },
          ...(isDraft ? [{ label: t("publish"), onSelect: onPublish }] : []),
          { label: isHighlighted ? t("unpin") : t("pin"), onSelect: onHighlight },
          { label: t("delete"), onSelect: onDelete, destructive: true },
        ]}
      />
    </div>
  );
};
