/*
 * Shows the recap of one import from the record left in the route context, or an error screen that
 * can be retried.
 */
import { createLazyFileRoute, useRouter } from "@tanstack/react-router";
import { UserImportRecapView } from "../../../../../admin/users/import-recap/UserImportRecapView";
import { QueryError } from "../../../../../ui/feedback/QueryError";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/$importId")({
  component: RecapScreen,
});

function RecapScreen() {
  const { importObject, importId } = Route.useRouteContext();
  const router = useRouter();
  // Without a record there is nothing to recap. Invalidating the router runs beforeLoad again, so
  // a retry can fill the context.
  if (!importObject)
    return <QueryError as="h1" onRetry={() => router.invalidate()} className="m-auto" />;
  // The key remounts the view for another import, so no state carries over. The importId after the
  // spread wins over one in the record.
  return <UserImportRecapView key={importId} {...importObject} importId={importId} />;
}
