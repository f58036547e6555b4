import { useRouterState } from "@tanstack/react-router";
import { createContext, useContext, useEffect, useLayoutEffect, type ReactNode } from "react";
import { isUserModePath, publishUserMode, type UserMode } from "./userMode";

export const UserModeContext = createContext<UserMode | undefined>(undefined);

const modes = { user: { isUserMode: true }, admin: { isUserMode: false } };

/** Tells every screen, and every request, whether the current path is an admin one. */
export const UserModeContextProvider = ({ children }: { children: ReactNode }) => {
  const isUserMode = useRouterState({ select: (state) => isUserModePath(state.location.pathname) });
  const mode = isUserMode ? modes.user : modes.admin;
  useLayoutEffect(() => publishUserMode(mode), [mode]);
  useEffect(() => () => publishUserMode(undefined), []);
  return <UserModeContext value={mode}>{children}</UserModeContext>;
};

export const useUserModeContext = (): UserMode => {
  const mode = useContext(UserModeContext);
  if (!mode) throw new Error("useUserModeContext must be used within a UserModeContextProvider");
  return mode;
};
