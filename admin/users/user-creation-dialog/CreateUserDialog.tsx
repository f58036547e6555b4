import { lazy, Suspense } from "react";
import { useTranslation } from "react-i18next";
import { Loader } from "../../../ui/controls/Loader";
import { Dialog } from "../../../ui/overlays/Dialog";

const CreateUserForm = lazy(async () => ({
  default: (await import("./CreateUserForm")).CreateUserForm,
}));

interface CreateUserDialogProps {
  companyId: string;
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

/** Its form begins anew at each opening. */
export const CreateUserDialog = ({ companyId, visible, setVisible }: CreateUserDialogProps) => {
  const { t } = useTranslation("users", { keyPrefix: "createUserDialog" });
  return (
    <Dialog
      opened={visible}
      onOpenChange={setVisible}
      title={t("title")}
      description={t("description")}
      className="md:max-w-[550px]"
    >
      <Suspense fallback={<Loader className="mx-auto my-40" />}>
        <CreateUserForm companyId={companyId} onClose={() => setVisible(false)} />
      </Suspense>
    </Dialog>
  );
};
