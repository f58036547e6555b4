import { getRouteApi, Outlet, rootRouteId } from "@tanstack/react-router";
import { UserModeContextProvider } from "../../core/graphql/UserModeContext";
import { NavigationHistoryProvider } from "../../core/navigation/NavigationHistory";
import { Toaster } from "../../ui/overlays/Toaster";
import { OsVersionModal } from "../app-update/OsVersionModal";
import { NativeRootHooks } from "./NativeRootHooks";

const route = getRouteApi(rootRouteId);

export const RootLayout = () => {
  const { viewer } = route.useRouteContext();
  return (
    <>
      <UserModeContextProvider>
        <NativeRootHooks viewer={viewer} />
        <NavigationHistoryProvider>
          <Outlet />
        </NavigationHistoryProvider>
      </UserModeContextProvider>
      <Toaster />
      <OsVersionModal />
    </>
  );
};
