import { createLazyFileRoute } from "@tanstack/react-router";
import { SuspendedHubPage } from "../../../features/allowances/suspended-account-hub/SuspendedHubPage";

export const Route = createLazyFileRoute("/_suspended-layout/suspended/hub")({
  component: SuspendedHubPage,
});
