/*
 * Gathers the hooks for notifications, links, the status bar and input focus in one component that
 * renders nothing. RootLayout imports it late and mounts it on native platforms only, so the web
 * doesn't load this code.
 */
import { setLightStatusBar } from "../../core/platform/statusBar";
import { isMobileNative } from "../../core/platform/isMobileNative";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { useInputFocusListener } from "../../ui/keyboard/useInputFocusListener";
import type { Viewer } from "../../frame/session/routerContext";
import { useDeepLinks } from "./useDeepLinks";
import { useOwnLinks } from "./useOwnLinks";
import { usePushNotifications } from "./usePushNotifications";

const useStatusBarStyle = () =>
  useMountEffect(() => {
    // A status bar that can't be styled is worth a warning, not a broken start.
    if (isMobileNative())
      setLightStatusBar().catch((error: unknown) => console.warn("No status bar:", error));
  });

/** What joins the application to the phone it runs on. */
export const NativeRootHooks = ({ viewer }: { viewer: Viewer | undefined }) => {
  usePushNotifications(viewer);
  useDeepLinks();
  useOwnLinks();
  useStatusBarStyle();
  useInputFocusListener();
  return null;
};
