/*
 * Joins the menu on a post to what its entries do. Editing goes to the post's form, publishing and
 * pinning run at once, and deleting only opens a dialog first. The changes themselves come from
 * usePublicationActions; the one state kept here is whether that dialog is open.
 */
import { useState } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { PublicationAdminMenu } from "./PublicationAdminMenu";
import type { PublicationCardFragment } from "./PublicationCard.generated";
import { PublicationDeleteConfirm } from "./PublicationDeleteConfirm";
import { usePublicationActions } from "./usePublicationActions";

/** What an administrator can do with a post of their company. */
export const PublicationAdminActions = ({
  publication,
}: {
  publication: PublicationCardFragment;
}) => {
  const navigate = useNavigate();
  // Choosing delete in the menu sets only this. The post is removed once the dialog is confirmed,
  // and the boolean that remove promises tells the dialog whether it may close.
  const [isDeleting, setIsDeleting] = useState(false);
  const { publish, togglePin, remove } = usePublicationActions(publication);
  // A post without publishedAt is a draft, which is what puts publish into its menu.
  const { id, title, publishedAt, isHighlighted } = publication;
  return (
    <>
      <PublicationAdminMenu
        title={title}
        isDraft={!publishedAt}
        isHighlighted={isHighlighted}
        onUpdate={() =>
          void navigate({ to: "/admin/feed/update/$publicationId", params: { publicationId: id } })
        }
        onPublish={() => void publish()}
        onHighlight={() => void togglePin()}
        onDelete={() => setIsDeleting(true)}
      />
      <PublicationDeleteConfirm
        opened={isDeleting}
        onClose={() => setIsDeleting(false)}
        onConfirm={remove}
      />
    </>
  );
};
