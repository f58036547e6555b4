/*
 * Asks for a confirmation before a change that cancels tickets, showing the number which the dry
 * run has counted. Opening, closing and confirming stay with the caller, whose props are passed on
 * to the shared dialog.
 */
import {
  CountedConfirmDialog,
  type ConfirmDialogProps,
} from "../admin-event-service/CountedConfirmDialog";
import type { GatheringCancelRegistrationsConfirmModalFragment } from "./AdminSessionsUpdateView.generated";

interface GatheringCancelRegistrationsConfirmModalProps extends ConfirmDialogProps {
  dryRunResult: Pick<GatheringCancelRegistrationsConfirmModalFragment, "cancelledTicketsCount">;
}

/** People would lose their places. */
export const GatheringCancelRegistrationsConfirmModal = ({
  dryRunResult,
  ...dialog
}: GatheringCancelRegistrationsConfirmModalProps) => (
  <CountedConfirmDialog
    {...dialog}
    name="GatheringCancelRegistrationsConfirmModal"
    count={dryRunResult.cancelledTicketsCount}
  />
);
