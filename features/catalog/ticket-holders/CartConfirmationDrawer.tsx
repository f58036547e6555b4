import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";

const load = () => import("./CartConfirmationPanel");

/** Opens once something was put into the cart. */
export const CartConfirmationDrawer = lazyOverlay(load);

/** Loads it, with what it stands in, while the article is on its way. */
export const prepareCartConfirmation = (): void => {
  const parts = [
    load(),
    import("../../../ui/overlays/BottomDrawerPanel"),
    import("../../../ui/overlays/DrawerPanel"),
  ];
  // Opening it asks again for what could not be loaded.
  void Promise.allSettled(parts);
};
