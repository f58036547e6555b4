/*
 * Offers the menu of actions for one allowance in the list. Duplicating is there for any state,
 * while deleting is added only for the states listed as deletable. The menu changes nothing
 * itself: it hands the whole allowance to the callbacks, and its owner asks for confirmation and
 * talks to the API.
 */
import { useTranslation } from "react-i18next";
import type { SubventionState } from "../../../core/graphql/types.generated";
import { IconButton } from "../../../ui/controls/IconButton";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import type { SubventionsListItemFragment } from "./AllowancesList.generated";

export interface SubventionActionsProps {
  subvention: SubventionsListItemFragment;
  /**
   * Both callbacks get the row as the list read it, which may be older than what the server holds.
   */
  onDuplicate: (subvention: SubventionsListItemFragment) => void;
  onDelete: (subvention: SubventionsListItemFragment) => void;
}

/** Nobody has received anything of these yet. */
const deletable: readonly SubventionState[] = ["DRAFT", "CONFIRMED", "READY"];

export const SubventionActions = ({
  subvention,
  onDuplicate,
  onDelete,
}: SubventionActionsProps) => {
  // The label of the trigger carries the allowance's name, so that the otherwise equal buttons of
  // the rows can be told apart by screen readers.
  const { t } = useTranslation("translation", { keyPrefix: "SubventionsList.buttons" });
  return (
    <ActionsMenu
      trigger={
        <IconButton
          icon="EllipsisVerticalOutline"
          size="small"
          label={t("moreActions", { name: subvention.name })}
        />
      }
      items={[
        {
          label: t("duplicate"),
          icon: "DuplicateOutline",
          onSelect: () => onDuplicate(subvention),
        },
        ...(deletable.includes(subvention.state)
          ? [
              {
                label: t("delete"),
                icon: "TrashOutline" as const,
                destructive: true,
                onSelect: () => onDelete(subvention),
              },
            ]
          : []),
      ]}
    />
  );
};
