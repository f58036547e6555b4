import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";
import type { GatheringCancelModalFragment } from "./EventSettingsMenu.generated";

export interface CancelDialogProps {
  gathering: GatheringCancelModalFragment;
  opened: boolean;
  onClose: () => void;
}

const CancelDialog = lazyOverlay<CancelDialogProps>(() => import("./CancelDialog"));

interface GatheringCancelModalProps extends Omit<CancelDialogProps, "opened"> {
  open: boolean;
}

/** Asks before an event is called off; once people could register, it tells how to inform them. */
export const GatheringCancelModal = ({ open, ...props }: GatheringCancelModalProps) => (
  <CancelDialog opened={open} {...props} />
);
