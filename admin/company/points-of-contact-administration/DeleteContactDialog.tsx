/*
 * Asks before a contact is deleted, then sends the mutation and reports the outcome with a toast.
 * The parent opens the dialog by passing a contact and closes it by passing undefined. Whatever
 * the outcome, the stored contacts list is refreshed, so the rows come from the server and are not
 * edited by hand here.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import type { ContactItemFragment } from "../../../features/communication/points-of-contact/PointsOfContact.generated";
import { useLastDefined } from "../../../ui/hooks/useLastDefined";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useContactsListContactDeleteMutation } from "./PointsOfContactAdministration.generated";

interface DeleteContactDialogProps {
  /** The dialog is open while there is one. */
  contact: ContactItemFragment | undefined;
  /**
   * Has to clear the parent's contact, since the dialog's open state is derived from it.
   */
  onClose: () => void;
}

export const DeleteContactDialog = ({ contact: current, onClose }: DeleteContactDialogProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.DraggableContactsList" });
  const client = useApolloClient();
  const { track } = useTracking();
  const [deleteContact] = useContactsListContactDeleteMutation();
  // While the dialog closes, current is already undefined but the texts still need a name, so the
  // last contact is kept.
  const contact = useLastDefined(current);
  // Nothing is rendered before a first contact has been chosen. The check comes after all hooks,
  // whose order must not change between renders.
  if (!contact) return null;

  const confirm = async () => {
    // A rejected request becomes undefined and so takes the same path as an answer without a
    // result.
    const answer = await deleteContact({ variables: { pointOfContactId: contact.id } }).catch(
      () => undefined,
    );
    // Also after a failure: somebody else may have deleted it.
    void refreshList(client, "pointsOfContactPagination");
    if (!answer?.data?.pointOfContactDelete) {
      toast.error(t("error"));
      return false;
    }
    // Tracked only once the server has confirmed the deletion.
    track("a_company_contact-page_delete", { contact_id: contact.id });
    toast.success(t("contactDeleted"));
    return true;
  };

  return (
    <AlertDialog
      opened={current !== undefined}
      onOpenChange={onClose}
      title={t("titleDeleteModal")}
      cancelText={t("cancel")}
      confirmText={t("confirm")}
      destructive
      onConfirm={confirm}
    >
      <Text>
        <Translation
          i18nKey="adminCompany:components.DraggableContactsList.contentDeleteModal1"
          values={{ name: `${contact.firstName} ${contact.lastName}` }}
        />
      </Text>
      <Text className="mt-2">
        <Translation
          i18nKey="adminCompany:components.DraggableContactsList.contentDeleteModal2"
          components={{ b: <strong className="underline underline-offset-2" /> }}
        />
      </Text>
    </AlertDialog>
  );
};
