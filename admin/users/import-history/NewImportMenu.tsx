import { useLocation } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Button } from "../../../ui/controls/Button";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { useCreateUserDialog } from "../user-creation-dialog/useCreateUserDialog";

/** Adds one person, or changes many. */
export const NewImportMenu = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardImportTabFilters.popover",
  });
  const { track } = useTracking();
  const navigate = useNavigate();
  const source = useLocation({ select: ({ pathname }) => pathname });
  const { Dialog, setVisible } = useCreateUserDialog(companyId);
  return (
    <div className="md:ml-auto">
      <ActionsMenu
        trigger={
          <Button size="small" iconRight="ChevronDownOutline">
            {t("cta")}
          </Button>
        }
        items={[
          {
            label: t("importUser"),
            onSelect: () => {
              track("a_users_add-new-user_view", { source });
              setVisible(true);
            },
          },
          {
            label: t("importUsers"),
            onSelect: () => {
              track("a_import_import-button_click", { source });
              void navigate({ to: "/admin/users/imports" });
            },
          },
        ]}
      />
      {Dialog}
    </div>
  );
};
