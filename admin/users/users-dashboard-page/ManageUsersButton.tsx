/*
 * Shows a menu with three entries: one calls the handler given by the parent, the other two
 * navigate and take the current path along as state. Where management is disabled there is no
 * menu, just the greyed button with a tooltip that says why.
 */
import { useLocation } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Button } from "../../../ui/controls/Button";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";

interface ManageUsersButtonProps {
  isManagementDisabled: boolean;
  handlers: { createUser: () => void };
}

/** The ways to add and change people. */
export const ManageUsersButton = ({ isManagementDisabled, handlers }: ManageUsersButtonProps) => {
  const { t } = useTranslation("users", { keyPrefix: "overview.manageUsersButton" });
  const { t: general } = useTranslation();
  const { track } = useTracking();
  const navigate = useNavigate();
  // Selecting the path alone spares a new render when just the search parameters change.
  const from = useLocation({ select: ({ pathname }) => pathname });
  const button = (
    <Button iconLeft="AddUserOutline" disabled={isManagementDisabled}>
      {t("label")}
    </Button>
  );
  // Has to stay below the hooks: they must run in the same order whether or not management is
  // disabled.
  if (isManagementDisabled)
    return (
      <Tooltip label={general("users.usersManagement.tooltip")} placement="bottom">
        {button}
      </Tooltip>
    );

  const items = [
    { label: t("popoverItems.createUser"), onSelect: handlers.createUser },
    {
      label: t("popoverItems.importUsers"),
      onSelect: () => {
        // The path goes to tracking as the source and to the next page as from.
        track("a_import_import-button_click", { source: from });
        void navigate({ to: "/admin/users/imports", state: { from } });
      },
    },
    {
      label: t("popoverItems.seeHistory"),
      onSelect: () => void navigate({ to: "/admin/dashboard/import", state: { from } }),
    },
  ];
  return <ActionsMenu trigger={button} items={items} />;
};
