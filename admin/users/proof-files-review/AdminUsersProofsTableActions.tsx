/*
 * Chooses the controls for one proof in a table row by its status. A pending proof gets an approve
 * and a reject button next to each other, and a decided one gets a menu with the opposite decision
 * as its single item. The component decides nothing itself: it calls `onApprove` or `onReject` and
 * shows the progress it is given.
 */
import { useTranslation } from "react-i18next";
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { IconButton } from "../../../ui/controls/IconButton";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { DecisionButtons } from "../review/DecisionButtons";

interface AdminUsersProofsTableActionsProps {
  status: ProofFileStatus;
  onApprove: () => void;
  onReject: () => void;
  loading: boolean;
  disabled: boolean;
}

/** What waits is decided at once; a decision that was taken is changed behind a menu. */
export const AdminUsersProofsTableActions = ({
  status,
  onApprove,
  onReject,
  loading,
  disabled,
}: AdminUsersProofsTableActionsProps) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminUsersProofsTableActions",
  });
  // No decision is offered on a proof in this state, so the cell stays empty.
  if (status === "CREATED") return null;
  if (status === "PENDING")
    return (
      <DecisionButtons
        acceptLabel={t("approve")}
        rejectLabel={t("reject")}
        onAccept={onApprove}
        onReject={onReject}
        loading={loading}
        disabled={disabled}
      />
    );
  // CREATED and PENDING have returned by now. APPROVED leads to a rejection, and whatever remains,
  // such as REJECTED, to an approval.
  const isApproved = status === "APPROVED";
  // Names the decision that is still possible, for both the trigger and the menu item.
  const label = t(isApproved ? "reject" : "approve");
  return (
    <ActionsMenu
      trigger={
        <IconButton
          icon="EllipsisHorizontalOutline"
          label={label}
          variant="stroke"
          size="small"
          loading={loading}
          disabled={disabled}
        />
      }
      items={[
        isApproved
          ? { label, icon: "CrossOutline", destructive: true, onSelect: onReject }
          : { label, icon: "CheckOutline", positive: true, onSelect: onApprove },
      ]}
    />
  );
};
