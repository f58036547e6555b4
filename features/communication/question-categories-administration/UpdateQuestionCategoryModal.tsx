/*
 * Changes an existing question category in a dialog. The parent opens it by passing a category,
 * whose values fill the shared form. Saving sends just the changed fields, tracks the answer and
 * tells the form by a boolean whether it may close. A failure is matched to a message, and the
 * list is reread in case the change went through after all.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { rereadList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { tellGone } from "../../../ui/forms/tellGone";
import { useLastDefined } from "../../../ui/hooks/useLastDefined";
import { Dialog } from "../../../ui/overlays/Dialog";
import {
  useUpdateQuestionCategoryModalMutation,
  type QuestionCategoryItemFragment,
} from "./QuestionCategoriesAdministration.generated";
import { QuestionCategoryForm } from "./QuestionCategoryForm";
import type { QuestionCategoryValues } from "./questionCategorySchema";
import { toCategoryInput } from "./toCategoryInput";
import { trackCategory } from "./trackCategory";

interface UpdateQuestionCategoryModalProps {
  /** The dialog is open while there is one. */
  questionCategory: QuestionCategoryItemFragment | undefined;
  onClose: () => void;
}

export const UpdateQuestionCategoryModal = ({
  questionCategory,
  onClose,
}: UpdateQuestionCategoryModalProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "questionCategory" });
  const client = useApolloClient();
  const [update] = useUpdateQuestionCategoryModalMutation();
  // Keeps the form filled while the dialog closes, when the parent has already cleared the
  // category.
  const category = useLastDefined(questionCategory);
  if (!category) return null;

  const save = async (values: QuestionCategoryValues, changed: Partial<QuestionCategoryValues>) => {
    // Converted before it is narrowed down, so a cleared address goes out as null and untouched
    // fields stay out of the request.
    const input = onlyChanged(toCategoryInput(values), changed);
    // Nothing was changed, which counts as saved: no request, no toast.
    if (!input) return true;
    try {
      const { data } = await update({ variables: { questionCategoryId: category.id, input } });
      // Thrown inside the try, so an answer without a result gets the default message below.
      if (!data?.questionCategoryUpdate) throw new Error("The category was not updated");
      const { questionCategory: updated } = data.questionCategoryUpdate;
      // Tracks the category as the server returned it, since the input may hold just a few of its
      // fields.
      trackCategory("a_company_question-box_update", updated);
    } catch (error) {
      // A category that no longer exists has its own handler; other errors get the general toast.
      matchApiError(error, {
        "question-category/not-found": tellGone,
        default: () => toast.error(t("update.error")),
      });
      // The answer alone may have been lost.
      void rereadList(client, "questionCategoryPagination");
      // Tells the form that the values are not saved yet.
      return false;
    }
    toast.success(t("update.success"));
    return true;
  };

  // The schema wants strings, so null becomes an empty text here; toCategoryInput turns it back
  // into null on saving.
  return (
    <Dialog
      opened={questionCategory !== undefined}
      onOpenChange={onClose}
      title={t("editForm.title")}
      description={t("editForm.description")}
      descriptionHidden
    >
      <QuestionCategoryForm
        defaultValues={{
          name: category.name,
          description: category.description ?? "",
          targetEmail: category.targetEmail ?? "",
          anonymous: category.anonymous,
        }}
        onSubmit={save}
        onClose={onClose}
      />
    </Dialog>
  );
};
