/*
 * Asks before an allowance is deleted, then deletes it. The dialog is open as long as it is given
 * an allowance, so its owner closes it by clearing that value. On confirmation the stored
 * allowance is checked against the row shown, then removed, and the list is read again whether or
 * not that worked.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { ChangedError, ensureAsShown, readStored } from "../../../core/graphql/asShown";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { SubventionFunnelDocument } from "../allowance-record/AllowanceRecord.generated";
import {
  useSubventionsListDeleteMutation,
  type SubventionsListItemFragment,
} from "./AllowancesList.generated";

interface SubventionDeleteDialogProps {
  subvention: SubventionsListItemFragment | undefined;
  onClose: () => void;
}

export const SubventionDeleteDialog = ({ subvention, onClose }: SubventionDeleteDialogProps) => {
  const { t } = useTranslation(["translation", "errors"]);
  const { track } = useTracking();
  const client = useApolloClient();
  const [remove] = useSubventionsListDeleteMutation();

  // Answers true after a deletion, or when the allowance turned out to have changed, and false
  // when there was nothing to delete or another error came up.
  const confirm = async () => {
    if (!subvention) return false;
    const { id, name } = subvention;
    try {
      // Has to come before the removal: when it throws, the deletion below is skipped.
      await ensureAsShown<Pick<SubventionsListItemFragment, "name" | "state">>({
        id,
        shown: subvention,
        // Reads the allowance by its id through the funnel's query, rather than relying on the row
        // the list holds.
        read: async () => {
          const now = await readStored(client, {
            query: SubventionFunnelDocument,
            variables: { subventionId: id },
          });
          return now?.subvention;
        },
        // Only name and state are compared; the name is what the user recognises, the state
        // decides whether deleting is offered.
        terms: (one) => ({ name: one.name, state: one.state }),
        text: t("SubventionsList.changed"),
      });
      await remove({ variables: { subventionId: id } });
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("errors:default")) });
      // It may have begun, or be gone, since the list was read.
      void refreshList(client, "subventionPagination");
      // The question was about what the list showed before.
      return error instanceof ChangedError;
    }
    // Awaited, unlike after an error, so the list has been refreshed before the answer is given.
    await refreshList(client, "subventionPagination");
    track("a_benefits_benefits_delete", {
      benefit_id: id,
      benefit_name: name,
      benefit_delete_source: "list",
    });
    return true;
  };

  return (
    <AlertDialog
      destructive
      opened={subvention !== undefined}
      onOpenChange={onClose}
      title={t("SubventionsList.modal.title")}
      onConfirm={confirm}
    >
      <Text as="div">
        <Translation
          i18nKey="translation:SubventionsList.modal.text"
          components={{ b: <p className="mt-3 font-bold" /> }}
        />
      </Text>
    </AlertDialog>
  );
};
