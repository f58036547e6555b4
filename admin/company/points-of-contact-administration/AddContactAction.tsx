import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { Dialog } from "../../../ui/overlays/Dialog";
import { AddUpdateContactForm } from "./AddUpdateContactForm";
import type { ContactValues } from "./contactFormSchema";
import { useAdminContactActionCreateMutation } from "./PointsOfContactAdministration.generated";

export const AddContactAction = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.AddContactAction" });
  const client = useApolloClient();
  const { track } = useTracking();
  const [create] = useAdminContactActionCreateMutation();
  const [isOpen, setIsOpen] = useState(false);

  const save = async ({ picture, ...contact }: ContactValues) => {
    const input = { ...contact, ...(picture && { pictureId: picture.id }) };
    const answer = await create({ variables: { companyId, input } }).catch(() => undefined);
    if (!answer?.data?.pointOfContactCreate) return toast.error(t("error"));
    track("a_company_contact-page_add-new-contact", {
      contact_id: answer.data.pointOfContactCreate.pointOfContact.id,
    });
    setIsOpen(false);
    toast.success(t("success"));
    return refreshList(client, "pointsOfContactPagination");
  };

  return (
    <>
      <Button iconLeft="PlusOutline" onClick={() => setIsOpen(true)} className="max-md:w-full">
        {t("label")}
      </Button>
      <Dialog
        opened={isOpen}
        onOpenChange={setIsOpen}
        title={t("title")}
        description={t("description")}
        descriptionHidden
      >
        <AddUpdateContactForm onSubmit={save} onCancel={() => setIsOpen(false)} />
      </Dialog>
    </>
  );
};
