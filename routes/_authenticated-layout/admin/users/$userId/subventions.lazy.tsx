/*
 * Lists one user's allowances by the id in the path, not from the context's user, and remounts for
 * another id.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserSubventionsList } from "../../../../../admin/users/user-allowances-tab/UserSubventionsList";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/$userId/subventions")({
  component: SubventionsScreen,
});

function SubventionsScreen() {
  const { userId } = Route.useParams();
  return <UserSubventionsList key={userId} userId={userId} />;
}
