import i18next from "i18next";
import { whenIdle } from "../../core/timing/whenIdle";

/** The groups of texts of the screens that the menus lead to. */
const texts = {
  employee: [
    "account",
    "catalog",
    "communication",
    "favorites",
    "gathering",
    "home",
    "orders-v2",
    "subvention",
    "user",
    "users",
  ],
  admin: ["adminCompany", "adminDashboard", "adminUsers", "cohort", "userIntegration"],
};

/**
 * Brings what a press may open on any screen, once nothing else is to be done: it then opens at
 * once, and without a network too, where a missing part would take the page away. Screens open
 * without a loader when their texts are there.
 */
export const fetchSharedParts = async (isAdmin: boolean) => {
  await whenIdle();
  await Promise.allSettled([
    i18next.loadNamespaces(isAdmin ? [...texts.employee, ...texts.admin] : texts.employee),
    import("../../ui/overlays/BottomDrawerPanel"),
    import("../../ui/overlays/DialogPanel"),
    import("../../ui/overlays/DrawerPanel"),
    import("../../ui/overlays/ToastList"),
    import("../header/UserMenuDropdown"),
    import("../menu/HelpMenuDropdown"),
    import("../notifications/MiniNotificationCenter"),
  ]);
};
