/*
 * Offers a button that opens a dialog with the form for a new contact. The open state lives here,
 * and the form gets a callback to close the dialog, since it can't reach that state itself.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Dialog } from "../../../ui/overlays/Dialog";
import { NewContactForm } from "./NewContactForm";

export const AddContactAction = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.AddContactAction" });
  // Set to false from two sides: by the dialog itself and by the form's onClose.
  const [isOpen, setIsOpen] = useState(false);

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
        <NewContactForm companyId={companyId} onClose={() => setIsOpen(false)} />
      </Dialog>
    </>
  );
};
