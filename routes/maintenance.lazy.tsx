/*
 * Shows the maintenance page, spreading the loader's result so that its keys become the page's
 * props.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { MaintenancePage } from "../frame/errors/MaintenancePage";

export const Route = createLazyFileRoute("/maintenance")({
  component: function MaintenanceRoute() {
    return <MaintenancePage {...Route.useLoaderData()} />;
  },
});
