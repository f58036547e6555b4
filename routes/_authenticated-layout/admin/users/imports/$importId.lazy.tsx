import { createLazyFileRoute } from "@tanstack/react-router";
import { UserImportRecapView } from "../../../../../admin/users/import-recap/UserImportRecapView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/$importId")({
  component: RecapScreen,
});

function RecapScreen() {
  const { importObject, importId } = Route.useRouteContext();
  return <UserImportRecapView key={importId} {...importObject} importId={importId} />;
}
