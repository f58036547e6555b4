import { whenIdle } from "../../core/timing/whenIdle";

/**
 * Brings what a press may open on any screen, once nothing else is to be done: it then opens at
 * once, and without a network too, where a missing part would take the page away.
 */
export const fetchSharedParts = async () => {
  await whenIdle();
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
