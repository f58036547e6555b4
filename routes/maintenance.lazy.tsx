import { createLazyFileRoute } from "@tanstack/react-router";
import { MaintenancePage } from "../shell/errors/MaintenancePage";

export const Route = createLazyFileRoute("/maintenance")({
  component: function MaintenanceRoute() {
    return <MaintenancePage {...Route.useLoaderData()} />;
  },
});
