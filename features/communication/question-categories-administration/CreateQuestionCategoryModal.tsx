/*
 * Wraps the form for a new question category in a dialog that its parent opens and closes.
 */
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { NewQuestionCategoryForm } from "./NewQuestionCategoryForm";

interface CreateQuestionCategoryModalProps {
  companyId: string;
  opened: boolean;
  /**
   * Runs on any open change the dialog reports, whose argument is ignored, and is passed to the
   * form as well.
   */
  onClose: () => void;
}

export const CreateQuestionCategoryModal = ({
  companyId,
  opened,
  onClose,
}: CreateQuestionCategoryModalProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "views.AdminFaqPage.modal" });
  return (
    <Dialog opened={opened} onOpenChange={onClose} title={t("title")}>
      <NewQuestionCategoryForm companyId={companyId} onClose={onClose} />
    </Dialog>
  );
};
