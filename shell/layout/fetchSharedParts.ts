import i18next from "i18next";
import { whenIdle } from "../../core/timing/whenIdle";

/** Texts of the screens that the employees' menus lead to: small, and a screen waits for its own. */
const screenTexts = [
  "account",
  "catalog",
  "communication",
  "favorites",
  "gathering",
  "orders-v2",
  "subvention",
  "user",
];

/**
 * Brings what a press may open on any screen, once nothing else is to be done: it then opens at
 * once, and without a network too, where a missing part would take the page away.
 */
export const fetchSharedParts = async () => {
  await whenIdle();
  // First, for the screen that is being opened may itself wait for some of them.
  await i18next.loadNamespaces(screenTexts);
  await Promise.allSettled([
    import("../../ui/overlays/BottomDrawerPanel"),
    import("../../ui/overlays/DialogPanel"),
    import("../../ui/overlays/DrawerPanel"),
    import("../../ui/overlays/ToastList"),
    import("../header/UserMenuDropdown"),
    import("../menu/HelpMenuDropdown"),
    import("../notifications/MiniNotificationCenter"),
  ]);
};
