import type { AnyRouter } from "@tanstack/react-router";
import i18next from "i18next";
import { whenIdle } from "../../core/timing/whenIdle";

/** Texts of the screens that the menus lead to: small, and a screen waits for its own. */
const texts = {
  employee: [
    "account",
    "catalog",
    "communication",
    "favorites",
    "gathering",
    "orders-v2",
    "subvention",
    "user",
    "users",
  ],
  admin: ["adminCompany", "adminDashboard", "adminUsers", "cohort", "userIntegration"],
};

/** Where employees go most: their code is there before the press, which then only asks for data. */
const nextScreens = [
  "/home",
  "/discover",
  "/advantages",
  "/feed",
  "/hub",
  "/explore/offer",
  "/home/articles/article",
  "/home/publications/post",
  "/gathering/event",
  "/notifications",
  "/cart",
];

/**
 * Brings what a press may open on any screen, once nothing else is to be done: it then opens at
 * once, and without a network too, where a missing part would take the page away.
 */
export const fetchSharedParts = async (router: AnyRouter, isAdmin: boolean) => {
  await whenIdle();
  // First, for the screen that is being opened may itself wait for some of them.
  await i18next.loadNamespaces(isAdmin ? [...texts.employee, ...texts.admin] : texts.employee);
  await Promise.allSettled([
    import("../../ui/overlays/BottomDrawerPanel"),
    import("../../ui/overlays/DialogPanel"),
    import("../../ui/overlays/DrawerPanel"),
    import("../../ui/overlays/ToastList"),
    import("../header/UserMenuDropdown"),
    import("../menu/HelpMenuDropdown"),
    import("../notifications/MiniNotificationCenter"),
  ]);
  // One after the other, so that a press in between finds the line free.
  for (const address of nextScreens)
    for (const route of router.getMatchedRoutes(address)[0])
      await router.loadRouteChunk(route)?.catch(() => undefined);
};
