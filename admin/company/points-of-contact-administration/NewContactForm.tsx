/*
 * Creates a contact from the shared form and keeps a repeated save from needing a second one. The
 * draft gets two ways to store: one creates and returns the new id, the other corrects the contact
 * with a given id. The list is refreshed only when the form is unmounted, and only if a save was
 * tried.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { refreshList } from "../../../core/graphql/refreshList";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { useMountEffect } from "../../../core/timing/useMountEffect";
import { AddUpdateContactForm } from "./AddUpdateContactForm";
import type { ContactValues } from "./contactFormSchema";
import {
  useAdminContactActionCreateMutation,
  useContactsListContactUpdateMutation,
} from "./PointsOfContactAdministration.generated";
import { toContactInput } from "./toContactInput";

interface NewContactFormProps {
  companyId: string;
  onClose: () => void;
}

export const NewContactForm = ({ companyId, onClose }: NewContactFormProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.AddContactAction" });
  const client = useApolloClient();
  const { track } = useTracking();
  const [create] = useAdminContactActionCreateMutation();
  const [update] = useContactsListContactUpdateMutation();
  // Both functions throw when the answer holds no result, so that store rejects instead of taking
  // an empty answer for a success.
  const draft = useDraftOnce(
    async (contact: ContactValues) => {
      const { data } = await create({
        variables: { companyId, input: toContactInput(contact) },
      });
      if (!data?.pointOfContactCreate) throw new Error("The contact was not created");
      const { id } = data.pointOfContactCreate.pointOfContact;
      // Stands in the create branch, so a later correction of the same contact is not counted as
      // another new one.
      track("a_company_contact-page_add-new-contact", { contact_id: id });
      return id;
    },
    async (pointOfContactId, contact) => {
      const { data } = await update({
        variables: { pointOfContactId, input: toContactInput(contact) },
      });
      if (!data?.pointOfContactUpdate) throw new Error("The contact was not corrected");
    },
  );

  // Also after a failure: the answer alone may have been lost. Not before the end: an empty list would
  // take the dialog away with the button that opened it.
  const hasTried = useRef(false);
  // The cleanup is made once, at mount. It reads a ref because a state value would still be the
  // one from the first render.
  useMountEffect(() => () => {
    if (hasTried.current) void refreshList(client, "pointsOfContactPagination");
  });

  const save = async (contact: ContactValues) => {
    // Set before the request, so that closing the form while the answer is pending also refreshes
    // the list.
    hasTried.current = true;
    // The cause of a failure is dropped here: no id stands for all of them.
    const id = await draft.store(contact).catch(() => undefined);
    if (id) toast.success(t("success"));
    else toast.error(t("error"));
    return id !== undefined;
  };

  return <AddUpdateContactForm onSubmit={save} onClose={onClose} />;
};
