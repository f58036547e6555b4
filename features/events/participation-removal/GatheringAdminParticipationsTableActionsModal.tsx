import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";
import type { ParticipationAction } from "./participationAction";

interface ActionsModalProps {
  action: ParticipationAction | undefined;
  /** After a removal; the dialog waits for it. */
  onSuccess: () => unknown;
  onCancel: () => void;
}

export interface RemovalDialogsProps extends ActionsModalProps {
  opened: boolean;
}

const RemovalDialogs = lazyOverlay<RemovalDialogsProps>(() => import("./RemovalDialogs"));

/** The confirmation of what is about to be removed. */
export const GatheringAdminParticipationsTableActionsModal = (props: ActionsModalProps) => (
  <RemovalDialogs opened={props.action !== undefined} {...props} />
);
