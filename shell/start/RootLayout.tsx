import { Outlet } from "@tanstack/react-router";
import { UserModeContextProvider } from "../../core/graphql/UserModeContext";
import { Toaster } from "../../ui/overlays/Toaster";

export const RootLayout = () => (
  <UserModeContextProvider>
    <Outlet />
    <Toaster />
  </UserModeContextProvider>
);
