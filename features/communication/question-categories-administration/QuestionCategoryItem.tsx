/*
 * Shows one question category as a row with a switch for being active and a menu for editing and
 * deleting. The switch runs its own mutation right here, whereas the menu hands over to the
 * parent, which owns the dialogs. While the mutation runs, the row shows the state being aimed at;
 * afterwards it follows the category it was given.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { rereadList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { cn } from "../../../ui/cn";
import { IconButton } from "../../../ui/controls/IconButton";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import {
  useQuestionCategoryItemUpdateMutation,
  type QuestionCategoryItemFragment,
} from "./QuestionCategoriesAdministration.generated";

interface QuestionCategoryItemProps {
  questionCategory: QuestionCategoryItemFragment;
  /**
   * Gets the category, so the parent can pass one function to all rows. onClickDelete gets nothing
   * and has to be bound to its category by the parent.
   */
  onClickEdit: (questionCategory: QuestionCategoryItemFragment) => void;
  onClickDelete: () => void;
}

export const QuestionCategoryItem = ({
  questionCategory,
  onClickEdit,
  onClickDelete,
}: QuestionCategoryItemProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.QuestionCategoryItem" });
  const client = useApolloClient();
  const attempt = useAttempt();
  // The loading flag does two things: it flips the switch ahead of the answer and makes further
  // clicks do nothing until the answer is there.
  const [update, { loading }] = useQuestionCategoryItemUpdateMutation();
  const { id, name, description, isActive, targetEmail } = questionCategory;

  // Sends the opposite of the current state. On success nothing is reread here, so the row counts
  // on the mutation's answer to bring the new isActive into the Apollo cache.
  const toggle = async () => {
    // A rejected request turns into undefined and shares the error branch with an answer that has
    // no result.
    const answer = await update({
      variables: { questionCategoryId: id, input: { isActive: !isActive } },
    }).catch(() => undefined);
    // isActive is still the value from before the click: if it was true, the category has just
    // been switched off, hence the deactivated message.
    if (answer?.data?.questionCategoryUpdate)
      toast.success(isActive ? t("deactivated") : t("activated"));
    else {
      toast.error(t("error"));
      // It may have been done all the same, or somebody else has deleted it.
      void rereadList(client, "questionCategoryPagination");
    }
  };

  // With isActive true, a click shows the switch off during the request. If that fails, loading
  // ends with isActive still true and the switch goes back on. Inactive categories are greyed, and
  // description and address are left out when empty.
  return (
    <div className="flex items-center gap-4 py-4">
      <Toggle
        // It moves at once, and back when that fails.
        checked={loading ? !isActive : isActive}
        aria-label={name}
        onChange={() => loading || void attempt(toggle)}
      />
      <div className={cn("min-w-0 grow wrap-anywhere", !isActive && "text-neutral-medium")}>
        <Text type="large" semibold>
          {name}
        </Text>
        {description && <Text>{description}</Text>}
        {targetEmail && (
          <Text as="div" type="caption" className="mt-1 flex items-center gap-2">
            <KitIcon
              name="SendHorizontalOutline"
              size={16}
              className={cn("shrink-0", isActive && "text-primary")}
            />
            <span>
              <Translation
                i18nKey="adminCompany:components.QuestionCategoryItem.sendTo"
                values={{ email: targetEmail }}
              />
            </span>
          </Text>
        )}
      </div>
      <ActionsMenu
        trigger={<IconButton icon="EllipsisVerticalOutline" label={t("label", { name })} />}
        items={[
          { label: t("edit"), icon: "EditOutline", onSelect: () => onClickEdit(questionCategory) },
          { label: t("delete"), icon: "TrashOutline", onSelect: onClickDelete, destructive: true },
        ]}
      />
    </div>
  );
};
