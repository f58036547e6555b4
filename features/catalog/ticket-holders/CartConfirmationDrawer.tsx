import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";

/** Opens once something was put into the cart. */
export const CartConfirmationDrawer = lazyOverlay(() => import("./CartConfirmationPanel"));
