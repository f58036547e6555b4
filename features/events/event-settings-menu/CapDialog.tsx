import type { ZodMiniType } from "zod/mini";
import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";
import type { CapValues } from "./capSchemas";

export interface CapDialogProps {
  opened: boolean;
  onClose: () => void;
  /** Whose texts it shows. */
  name: "gatheringMaxGuestModal" | "GatheringMaxSessionsModal";
  description?: string;
  current: number | null;
  schema: ZodMiniType<CapValues, CapValues>;
  disabled?: boolean;
  /** Null lifts the limit. The dialog waits, and stays open when it fails. */
  onSave: (cap: number | null) => Promise<void>;
}

/** Changes one limit of an event. What was typed stays while the page does. */
export const CapDialog = lazyOverlay<CapDialogProps>(() => import("./CapDialogPanel"));
