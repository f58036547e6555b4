import { Outlet } from "@tanstack/react-router";
import { UserModeContextProvider } from "../../core/graphql/UserModeContext";

export const RootLayout = () => (
  <UserModeContextProvider>
    <Outlet />
  </UserModeContextProvider>
);
