import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";
import type { OfferStoresDialogProps } from "./OfferStoresPanel";

/** Finds a point of sale of an offer. */
export const OfferStoresDialog = lazyOverlay<OfferStoresDialogProps>(
  () => import("./OfferStoresPanel"),
);
