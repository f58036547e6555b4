/*
 * Asks for confirmation with the number of people an access change would remove, leaving opening,
 * closing and confirming to the props it passes on to `CountedConfirmDialog`.
 */
import {
  CountedConfirmDialog,
  type ConfirmDialogProps,
} from "../admin-event-service/CountedConfirmDialog";
import type { GatheringUntargetUsersConfirmModalFragment } from "./EventAccessForm.generated";

/**
 * Needs only the count, so a caller can pass a number it has kept itself instead of a whole
 * answer.
 */
interface GatheringUntargetUsersConfirmModalProps extends ConfirmDialogProps {
  dryRunResult: Pick<GatheringUntargetUsersConfirmModalFragment, "removedUsersCount">;
}

/** Participants would no longer be invited. */
export const GatheringUntargetUsersConfirmModal = ({
  dryRunResult,
  ...dialog
}: GatheringUntargetUsersConfirmModalProps) => (
  <CountedConfirmDialog
    {...dialog}
    name="gatheringUntargetUsersConfirmModal"
    count={dryRunResult.removedUsersCount}
  />
);
