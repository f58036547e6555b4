/*
 * Creates a question category from the shared form. Saving goes through a draft that knows how to
 * create a category and how to correct one that has already been created. Success is tracked,
 * announced and followed by a list refresh; a failure shows a toast and reports false to the form.
 * Closing is left to the form.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refreshList, rereadList } from "../../../core/graphql/refreshList";
import type { QuestionCategoryCreateInput } from "../../../core/graphql/types.generated";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import {
  useAdminFaqPageCreateMutation,
  useUpdateQuestionCategoryModalMutation,
} from "./QuestionCategoriesAdministration.generated";
import { QuestionCategoryForm } from "./QuestionCategoryForm";
import type { QuestionCategoryValues } from "./questionCategorySchema";
import { toCategoryInput } from "./toCategoryInput";
import { trackCategory } from "./trackCategory";

interface NewQuestionCategoryFormProps {
  companyId: string;
  onClose: () => void;
}

export const NewQuestionCategoryForm = ({ companyId, onClose }: NewQuestionCategoryFormProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "views.AdminFaqPage.modal" });
  const client = useApolloClient();
  const [create] = useAdminFaqPageCreateMutation();
  const [update] = useUpdateQuestionCategoryModalMutation();
  // The first function creates the category and yields its id. The second takes such an id and
  // writes the newer input over it, so that saving again need not create a second category.
  const draft = useDraftOnce(
    async (input: QuestionCategoryCreateInput) => {
      const { data } = await create({ variables: { companyId, input } });
      // Thrown so that an answer without a result lands in the catch of save, like a failed
      // request.
      if (!data?.questionCategoryCreate) throw new Error("The category was not created");
      return data.questionCategoryCreate.questionCategory.id;
    },
    async (questionCategoryId, input) => {
      const { data } = await update({ variables: { questionCategoryId, input } });
      if (!data?.questionCategoryUpdate) throw new Error("The category was not corrected");
    },
  );

  const save = async (values: QuestionCategoryValues) => {
    let id: string;
    try {
      // The form has no field for isActive, so a new category is made active here. Empty optional
      // texts have become null by then.
      id = await draft.store({ ...toCategoryInput(values), isActive: true });
    } catch {
      toast.error(t("error"));
      // It may be there all the same.
      void rereadList(client, "questionCategoryPagination");
      return false;
    }
    // Takes the id from the store and the rest from the form. An empty targetEmail is tracked as
    // not targeted.
    trackCategory("a_company_question-box_add-new-category", { id, ...values });
    toast.success(t("success"));
    void refreshList(client, "questionCategoryPagination");
    return true;
  };

  return (
    <QuestionCategoryForm defaultValues={{ anonymous: true }} onSubmit={save} onClose={onClose} />
  );
};
