/*
 * Holds the current drive action for the components below it. Each openAction replaces the whole
 * object, so no id lingers from an earlier action.
 */
import { useMemo, useState, type ReactNode } from "react";
import { DriveActionContext, type OpenAction } from "./DriveActionContext";

export const DriveActionProvider = ({ children }: { children: ReactNode }) => {
  const [action, setAction] = useState<OpenAction>({});
  const value = useMemo(
    () => ({ ...action, openAction: setAction, resetActionState: () => setAction({}) }),
    [action],
  );
  return <DriveActionContext value={value}>{children}</DriveActionContext>;
};
