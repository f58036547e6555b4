import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";
import type { TicketHoldersDialogProps } from "./TicketHoldersPanel";

/** Asks for the holders of tickets that are about to be bought. */
export const TicketHoldersDialog = lazyOverlay<TicketHoldersDialogProps>(
  () => import("./TicketHoldersPanel"),
);
