/*
 * Asks for confirmation, then deletes a question category. The parent opens the dialog by passing
 * a category and closes it by clearing that category in onClose. Confirming runs the mutation,
 * starts a refresh of the list and tells the dialog by a boolean whether it worked.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { useLastDefined } from "../../../ui/hooks/useLastDefined";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import {
  useQuestionCategoryDeleteMutation,
  type QuestionCategoryItemFragment,
} from "./QuestionCategoriesAdministration.generated";

interface DeleteQuestionCategoryModalProps {
  /** The dialog is open while there is one. */
  questionCategory: QuestionCategoryItemFragment | undefined;
  onClose: () => void;
}

export const DeleteQuestionCategoryModal = ({
  questionCategory,
  onClose,
}: DeleteQuestionCategoryModalProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.QuestionCategoryList" });
  const client = useApolloClient();
  const { track } = useTracking();
  const [deleteCategory] = useQuestionCategoryDeleteMutation();
  // Holds on to the category after the parent has cleared it, so that the text keeps its name
  // while the dialog closes.
  const category = useLastDefined(questionCategory);
  // Nothing was ever chosen yet. The hooks stand above this return because React needs them in the
  // same order on each render.
  if (!category) return null;

  const confirm = async () => {
    // A rejected request becomes undefined, so it ends in the same branch below as an answer
    // without a result.
    const answer = await deleteCategory({
      variables: { questionCategoryId: category.id },
    }).catch(() => undefined);
    // Also after a failure: somebody else may have deleted it.
    void refreshList(client, "questionCategoryPagination");
    if (!answer?.data?.questionCategoryDelete) {
      toast.error(t("error"));
      return false;
    }
    // Reached after a confirmed deletion only, so failed attempts are not counted.
    track("a_company_question-box_delete", { question_box_id: category.id });
    toast.success(t("deleted"));
    return true;
  };

  return (
    <AlertDialog
      opened={questionCategory !== undefined}
      onOpenChange={onClose}
      title={t("title")}
      cancelText={t("cta.cancel")}
      confirmText={t("cta.confirm")}
      destructive
      onConfirm={confirm}
    >
      <Text>
        <Translation
          i18nKey="adminCompany:components.QuestionCategoryList.description1"
          values={{ name: category.name }}
        />
      </Text>
      <Text className="mt-2">{t("description2")}</Text>
    </AlertDialog>
  );
};
