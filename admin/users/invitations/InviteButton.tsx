/*
 * Shows a button that opens the dialog of invitations, with a dot on it while either of two counts
 * is above zero. The counts come from the caller, and refetchUsersToInvite is handed on to the
 * dialog's content, which calls it after inviting. Whether the dialog is open is the only state
 * kept here.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Badge } from "../../../ui/controls/Badge";
import { Button } from "../../../ui/controls/Button";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { Dialog } from "../../../ui/overlays/Dialog";
import { UsersInviteModal } from "./UsersInviteModal";

interface InviteButtonProps {
  invitedUsers: number;
  usersToInvite: number;
  loading: boolean;
  /**
   * Blocks the button and lets the tooltip appear in return.
   */
  isManagementDisabled: boolean;
  refetchUsersToInvite: () => void;
}

/** Opens the invitations; a dot says that somebody waits for one. */
export const InviteButton = ({
  invitedUsers,
  usersToInvite,
  loading,
  isManagementDisabled,
  refetchUsersToInvite,
}: InviteButtonProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users" });
  const [isOpen, setIsOpen] = useState(false);
  // The badge gets 1 whatever the counts are: 0 and 3 give a dot, while 0 and 0 give none and
  // disable the button.
  const hasWork = invitedUsers > 0 || usersToInvite > 0;
  return (
    <>
      <Tooltip
        label={t("usersManagement.tooltip")}
        placement="bottom"
        disabled={!isManagementDisabled}
      >
        <Badge value={hasWork ? 1 : null} size="small" style="danger" position="round">
          <Button
            variant="stroke"
            color="neutral"
            iconLeft="MailOutline"
            loading={loading && !isOpen}
            disabled={isManagementDisabled || !hasWork}
            onClick={() => setIsOpen(true)}
          >
            {t("usersManagement.inviteButton")}
          </Button>
        </Badge>
      </Tooltip>
      <Dialog
        opened={isOpen}
        onOpenChange={setIsOpen}
        title={t("usersInviteModal.title")}
        description={t("usersInviteModal.description")}
        className="md:max-w-[880px]"
      >
        <UsersInviteModal refetchUsersToInvite={refetchUsersToInvite} />
      </Dialog>
    </>
  );
};
