/*
 * Renders the profile layout for the user in the route context, remounting it when the user's id
 * changes.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserProfileLayout } from "../../../../../admin/users/user-detail-layout/UserProfileLayout";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/$userId")({
  component: UserScreen,
});

function UserScreen() {
  const { user } = Route.useRouteContext();
  return <UserProfileLayout key={user.id} user={user} />;
}
