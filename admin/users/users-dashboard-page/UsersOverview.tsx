/*
 * Loads the head counts once and shares them between the figures and the invite button. Creating a
 * member is passed up to the parent, which owns the dialog. After inviting, the button can call
 * back to refresh what is shown, by the names of this query and of the list's, since both depend
 * on who has been invited.
 */
import { useApolloClient } from "@apollo/client/react";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { Card } from "../../../ui/controls/Card";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { InviteButton } from "../invitations/InviteButton";
import { ManageUsersButton } from "./ManageUsersButton";
import { RegisteredUsersStats } from "./RegisteredUsersStats";
import { useUsersOverviewQuery } from "./UsersDashboardPage.generated";

interface UsersOverviewProps {
  setCreateUserDialogVisibility: (visible: boolean) => void;
  isManagementDisabled: boolean;
}

/** How many of the company's people have come in, and what to do about the others. */
export const UsersOverview = ({
  setCreateUserDialogVisibility,
  isManagementDisabled,
}: UsersOverviewProps) => {
  const client = useApolloClient();
  // Cached counts show at once while the server is asked again. The network status option makes
  // loading true during a retry too, which figures relies on to replace the error with the
  // skeleton.
  const { data, loading, error, refetch } = useUsersOverviewQuery({
    // Others invite and import too.
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });
  const company = data?.viewer?.company;
  // Gives 0 until the company is there, so the invite button has numbers from the start.
  const count = (name: "activatedUser" | "invitedUsers" | "totalUsers" | "usersToInvite") =>
    company?.[name].totalCount ?? 0;

  // The order decides: counts that are there win over an error or a running request. Without them,
  // an error shows only when nothing is loading.
  const figures = () => {
    if (company)
      return (
        <RegisteredUsersStats
          activatedUsers={count("activatedUser")}
          invitedUsers={count("invitedUsers")}
          totalUsers={count("totalUsers")}
        />
      );
    return error && !loading ? (
      <QueryError size="small" onRetry={refetch} className="mx-0" />
    ) : (
      <Skeleton className="block h-30 w-[524px] max-w-full rounded-lg md:h-15" />
    );
  };
  return (
    <Card className="flex flex-wrap items-center justify-between gap-x-8 gap-y-5">
      {figures()}
      <div className="flex flex-wrap items-center gap-3 max-md:w-full max-md:[&_button]:px-4">
        <ManageUsersButton
          isManagementDisabled={isManagementDisabled}
          handlers={{ createUser: () => setCreateUserDialogVisibility(true) }}
        />
        <InviteButton
          invitedUsers={count("invitedUsers")}
          usersToInvite={count("usersToInvite")}
          loading={loading}
          isManagementDisabled={isManagementDisabled}
          refetchUsersToInvite={() => refetchShown(client, ["UsersOverview", "UsersList"])}
        />
      </div>
    </Card>
  );
};
