import { createFileRoute, lazyRouteComponent } from "@tanstack/react-router";
import {
  suspendedLayoutGuard,
  suspendedLayoutLoader,
} from "../../shell/suspended/suspendedLayoutGuard";

export const Route = createFileRoute("/_suspended-layout")({
  beforeLoad: suspendedLayoutGuard,
  loader: suspendedLayoutLoader,
  component: lazyRouteComponent(
    () => import("../../shell/suspended/SuspendedLayout"),
    "SuspendedLayout",
  ),
});
