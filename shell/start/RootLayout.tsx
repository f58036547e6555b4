import { Outlet } from "@tanstack/react-router";
import { UserModeContextProvider } from "../../core/graphql/UserModeContext";
import { NavigationHistoryProvider } from "../../core/navigation/NavigationHistory";
import { Toaster } from "../../ui/overlays/Toaster";
import { PageAnnouncer } from "../layout/PageAnnouncer";

export const RootLayout = () => (
  <UserModeContextProvider>
    <NavigationHistoryProvider>
      <Outlet />
    </NavigationHistoryProvider>
    <PageAnnouncer />
    <Toaster />
  </UserModeContextProvider>
);
