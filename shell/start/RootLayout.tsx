/*
 * Surrounds the current route with what the screens share, such as messages, announcements and the
 * navigation history. Parts that the first screen can do without are late components with their
 * own imports, and two of them also wait until the browser is idle.
 */
import { getRouteApi, Outlet, rootRouteId } from "@tanstack/react-router";
import { beginAnewOnReturn } from "../../core/links/leaveForGood";
import { UserModeContextProvider } from "../../core/graphql/UserModeContext";
import { NavigationHistoryProvider } from "../../core/navigation/NavigationHistory";
import { whenIdle } from "../../core/timing/whenIdle";
import { Toaster } from "../../ui/overlays/Toaster";
import { isMobileNative } from "../../core/platform/isMobileNative";
import { LastPlace } from "../layout/LastPlace";
import { PageAnnouncer } from "../layout/PageAnnouncer";
import { lateComponent } from "../../core/timing/lateComponent";

const OsVersionModal = lateComponent(async () => {
  await whenIdle();
  return (await import("../app-update/OsVersionModal")).OsVersionModal;
});
const OtherTabs = lateComponent(async () => {
  // The order matters: this starts before the idle wait, and isWatched is called only once the
  // watcher's code has arrived, so the time between is covered too.
  const isWatched = beginAnewOnReturn();
  await whenIdle();
  const { OtherTabs: Watcher } = await import("../session/OtherTabs");
  isWatched();
  return Watcher;
});
const NativeRootHooks = lateComponent(
  async () => (await import("./NativeRootHooks")).NativeRootHooks,
);

/**
 * Finds the root route by its id, so the layout needn't import the route definition.
 */
const route = getRouteApi(rootRouteId);

export const RootLayout = () => {
  const { viewer } = route.useRouteContext();
  return (
    <>
      <UserModeContextProvider>
        {isMobileNative() && <NativeRootHooks viewer={viewer} />}
        <NavigationHistoryProvider>
          <Outlet />
        </NavigationHistoryProvider>
      </UserModeContextProvider>
      <LastPlace />
      <PageAnnouncer />
      <Toaster />
      <OsVersionModal />
      <OtherTabs />
    </>
  );
};
