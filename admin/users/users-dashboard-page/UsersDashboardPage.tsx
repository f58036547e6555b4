/*
 * Puts the overview with its actions above the list of members and connects both to the rest of
 * the app. The overview asks for the creation dialog through a callback, and the list hands back a
 * member's id, which becomes a navigation to their personal data. The dialog's state lives in its
 * hook, so this page just places the element it returns.
 */
import { useLocation } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { companyTree } from "../../../features/targeting/membership-criteria/companyTree";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Text } from "../../../ui/text/Text";
import { useCreateUserDialog } from "../user-creation-dialog/useCreateUserDialog";
import { UsersList } from "../users-list/UsersList";
import { useUsersViewQuery } from "./UsersDashboardPage.generated";
import { UsersOverview } from "./UsersOverview";

export const UsersDashboardPage = () => {
  const { t } = useTranslation();
  const company = useSelectedCompany();
  const navigate = useNavigate();
  const { track } = useTracking();
  const source = useLocation({ select: ({ pathname }) => pathname });
  const { Dialog, setVisible } = useCreateUserDialog(company.id);
  // The list doesn't wait for it: it only adds a column.
  const { data } = useUsersViewQuery();
  // Goes to the overview and the list alike, so that creating members and opening their rows are
  // blocked together.
  const blocked = company.features.blockCreateUpdateUser;
  useTrackOnMount("a_users_page-dashboard_view");

  return (
    <>
      {Dialog}
      <UsersOverview
        isManagementDisabled={blocked}
        setCreateUserDialogVisibility={(visible) => {
          // The dialog is told of both opening and closing, but only an opening is tracked.
          setVisible(visible);
          if (visible) track("a_users_add-new-user_view", { source });
        }}
      />
      <Text type="heading-2">{t("users.allUsersTitle")}</Text>
      <UsersList
        blockCreateUpdateUser={blocked}
        subsidiaries={companyTree(data?.viewer?.company?.subsidiaryTree)?.children ?? []}
        handleUpdateUserRequest={(userId) =>
          void navigate({ to: "/admin/users/$userId/personal-data", params: { userId } })
        }
      />
    </>
  );
};
