/*
 * Wraps the suspended pages in their own layout, which adds no part to the address. The guard runs
 * first, then the loader, and children render inside the layout.
 */
import { createFileRoute, lazyRouteComponent } from "@tanstack/react-router";
import {
  suspendedLayoutGuard,
  suspendedLayoutLoader,
} from "../../shell/suspended/suspendedLayoutGuard";
import { WindowLoader } from "../../ui/feedback/WindowLoader";

export const Route = createFileRoute("/_suspended-layout")({
  beforeLoad: suspendedLayoutGuard,
  loader: suspendedLayoutLoader,
  pendingComponent: WindowLoader,
  component: lazyRouteComponent(
    () => import("../../shell/suspended/SuspendedLayout"),
    "SuspendedLayout",
  ),
});
