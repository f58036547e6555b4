/*
 * Shows the personal data form for the user in the route context.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserProfileInfosForm } from "../../../../../admin/users/personal-data-tab/UserProfileInfosForm";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/users/$userId/personal-data",
)({
  component: PersonalDataScreen,
});

function PersonalDataScreen() {
  const { user } = Route.useRouteContext();
  // A new user id remounts the form, so one person's edits cannot linger under another.
  return <UserProfileInfosForm key={user.id} membership={user.companyMembership} />;
}
