/*
 * Edits one contact in a dialog that is open as long as the parent passes one. The form starts
 * with the values of the clicked row and gets a read function that fetches the stored contact
 * anew, so older row data need not be the basis of an edit. Saving converts the values with
 * toContactInput, sends the update and answers true or false to the form.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import type { ContactItemFragment } from "../../../features/communication/points-of-contact/PointsOfContact.generated";
import { useLastDefined } from "../../../ui/hooks/useLastDefined";
import { Dialog } from "../../../ui/overlays/Dialog";
import { AddUpdateContactForm } from "./AddUpdateContactForm";
import type { ContactValues } from "./contactFormSchema";
import { useContactsListContactUpdateMutation } from "./PointsOfContactAdministration.generated";
import { readContact } from "./readContact";
import { toContactInput } from "./toContactInput";

/**
 * The schema wants strings, so null becomes an empty text. For the phone, toContactInput turns it
 * back into null; an empty job title does not pass the schema, so such a contact needs one before
 * it can be saved.
 */
const toValues = ({
  picture,
  firstName,
  lastName,
  jobTitle,
  phone,
  email,
}: ContactItemFragment) => ({
  picture,
  firstName,
  lastName,
  jobTitle: jobTitle ?? "",
  phone: phone ?? "",
  email,
});

interface EditContactDialogProps {
  companyId: string;
  /** The dialog is open while there is one. */
  contact: ContactItemFragment | undefined;
  onClose: () => void;
}

export const EditContactDialog = ({
  companyId,
  contact: current,
  onClose,
}: EditContactDialogProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.DraggableContactsList" });
  const client = useApolloClient();
  const { track } = useTracking();
  const [update] = useContactsListContactUpdateMutation();
  // Keeps the form filled while the dialog closes and current is already undefined.
  const contact = useLastDefined(current);
  if (!contact) return null;
  // Taken once, so that reading and saving refer to the same contact.
  const { id } = contact;

  // The answer brings every list's row up to date.
  const save = async (values: ContactValues) => {
    // A rejection and an answer without a result both end in the error toast and false.
    const answer = await update({
      variables: { pointOfContactId: id, input: toContactInput(values) },
    }).catch(() => undefined);
    if (!answer?.data?.pointOfContactUpdate) {
      toast.error(t("error"));
      return false;
    }
    track("a_company_contact-page_update", { contact_id: id });
    toast.success(t("changesSaved"));
    return true;
  };

  return (
    <Dialog
      opened={current !== undefined}
      onOpenChange={onClose}
      title={t("titleEditModal")}
      description={t("descriptionEditModal")}
      descriptionHidden
    >
      <AddUpdateContactForm
        defaultValues={toValues(contact)}
        read={async () => {
          // Only a contact missing from every page gives undefined; a failed request rejects and
          // is left to the form.
          const stored = await readContact(client, companyId, id);
          if (stored) return toValues(stored);
          // The contact is gone from the server, so the row that opened this dialog is out of date
          // as well.
          void refreshList(client, "pointsOfContactPagination");
          return undefined;
        }}
        onSubmit={save}
        onClose={onClose}
      />
    </Dialog>
  );
};
