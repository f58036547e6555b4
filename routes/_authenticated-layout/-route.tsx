import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { authenticatedLayoutGuard } from "../../shell/guards/authenticatedLayoutGuard";
import { AuthenticatedLayout } from "../../shell/layout/AuthenticatedLayout";
import { PageLoader } from "../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout")({
  validateSearch: z.object({ redirect: z.catch(z.optional(z.string()), undefined) }),
  beforeLoad: authenticatedLayoutGuard,
  pendingComponent: PageLoader,
  component: AuthenticatedLayout,
});
