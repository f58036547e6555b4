import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { Dialog } from "../../../ui/overlays/Dialog";
import { useAdminFaqPageCreateMutation } from "./QuestionCategoriesAdministration.generated";
import { QuestionCategoryForm } from "./QuestionCategoryForm";
import type { QuestionCategoryValues } from "./questionCategorySchema";
import { trackCategory } from "./trackCategory";

interface CreateQuestionCategoryModalProps {
  companyId: string;
  opened: boolean;
  onClose: () => void;
}

export const CreateQuestionCategoryModal = ({
  companyId,
  opened,
  onClose,
}: CreateQuestionCategoryModalProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "views.AdminFaqPage.modal" });
  const client = useApolloClient();
  const [create] = useAdminFaqPageCreateMutation();

  const save = async ({ description, ...values }: QuestionCategoryValues) => {
    const input = { ...values, ...(description && { description }), isActive: true };
    const answer = await create({ variables: { companyId, input } }).catch(() => undefined);
    const category = answer?.data?.questionCategoryCreate?.questionCategory;
    if (!category) return toast.error(t("error"));
    onClose();
    trackCategory("a_company_question-box_add-new-category", category);
    toast.success(t("success"));
    return refreshList(client, "questionCategoryPagination");
  };

  return (
    <Dialog opened={opened} onOpenChange={onClose} title={t("title")}>
      <QuestionCategoryForm
        defaultValues={{ anonymous: true }}
        onSubmit={save}
        onCancel={onClose}
      />
    </Dialog>
  );
};
