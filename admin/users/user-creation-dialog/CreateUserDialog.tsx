/*
 * Wraps the lazily loaded creation form in a dialog and decides what follows a creation. If
 * another person is to be added, the count goes up and, being the form's key, replaces the form
 * with an empty one; otherwise the dialog closes.
 */
import { Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Loader } from "../../../ui/controls/Loader";
import { Dialog } from "../../../ui/overlays/Dialog";

/**
 * The lazy loader expects a default export, while the form's module exports it by name.
 */
const CreateUserForm = patientLazy(async () => ({
  default: (await import("./CreateUserForm")).CreateUserForm,
}));

interface CreateUserDialogProps {
  companyId: string;
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

/** Its form begins anew at each opening. */
export const CreateUserDialog = ({ companyId, visible, setVisible }: CreateUserDialogProps) => {
  /** How many were created since the dialog opened: each has a form of their own. */
  const [created, setCreated] = useState(0);
  // Serves cancelling, dismissing and the last creation alike. Without the reset to 0, the next
  // opening would treat its first person as a following one.
  const close = () => {
    setVisible(false);
    setCreated(0);
  };
  const { t } = useTranslation("users", { keyPrefix: "createUserDialog" });
  return (
    <Dialog
      opened={visible}
      onOpenChange={close}
      title={t("title")}
      description={t("description")}
      className="md:max-w-[550px]"
    >
      <Suspense fallback={<Loader className="mx-auto my-40" />}>
        <CreateUserForm
          key={created}
          companyId={companyId}
          isNext={created > 0}
          onCreated={(keepOpen) => (keepOpen ? setCreated(created + 1) : close())}
          onCancel={close}
        />
      </Suspense>
    </Dialog>
  );
};
