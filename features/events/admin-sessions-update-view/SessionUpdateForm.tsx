/*
 * Edits a stored session by comparing what the form began with, what was written and what is
 * stored now. A submit merges the tickets, builds an input of the changed fields and sends it as a
 * dry run. If that cancels no tickets, the change is applied at once; otherwise the input waits
 * until the dialog is confirmed. Errors from both ways go through showFailure, which also decides
 * whether the next try may reuse the session read before.
 */
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import type { GatheringSessionUpdateInput } from "../../../core/graphql/types.generated";
import { toast } from "../../../core/notices/toasts";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { sessionToFormValues } from "../session-form/sessionToFormValues";
import { GatheringSessionForm } from "../session-form-screen/GatheringSessionForm";
import type { GatheringAdminEventUpdateSessionUpdateViewSessionFragment } from "./AdminSessionsUpdateView.generated";
import { GatheringCancelRegistrationsConfirmModal } from "./GatheringCancelRegistrationsConfirmModal";
import { findDeletedTicket, mergeTickets } from "./mergeTickets";
import { showSessionError } from "./showSessionError";
import { toSessionUpdate } from "./toSessionUpdate";
import { useReadSession } from "./useReadSession";
import { useSessionUpdate } from "./useSessionUpdate";

export interface SessionUpdateFormProps {
  gatheringId: string;
  session: GatheringAdminEventUpdateSessionUpdateViewSessionFragment;
  name: string;
  onCanceled: () => unknown;
  onUpdated: () => unknown;
}

/** Sends what was changed, and asks first when that takes places from people. */
export const SessionUpdateForm = ({
  gatheringId,
  session,
  onCanceled,
  onUpdated,
}: SessionUpdateFormProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminEventUpdateSessionsView" });
  const readSession = useReadSession(gatheringId);
  const { isPaidGatheringEnabled } = useGatheringService();
  const { apply, showSuccess, updateSession } = useSessionUpdate();
  // The form began with these, whatever another tab changes meanwhile.
  const [stored] = useState(session);
  // Kept for another try when an answer gets lost: tickets that were stored by then are its own.
  const read = useRef<typeof session>(undefined);
  // The input that the dry run has counted, kept so that confirming sends exactly the same. The
  // dialog is open as long as it is set.
  const [pending, setPending] = useState<GatheringSessionUpdateInput>();
  const [cancelledTicketsCount, setCancelledTicketsCount] = useState(0);

  const showFailure = (error: unknown) => {
    // GraphQL errors mean that the server has answered, so the next try reads the session again.
    // Without them the change may have been stored unnoticed. A fresh read would then show a
    // ticket that is new in the form as somebody else's, and mergeTickets would add it a second
    // time.
    if (graphqlErrorsOf(error).length) read.current = undefined;
    return showSessionError(error);
  };

  const save = async (
    values: GatheringSessionFormValues,
    changed: Partial<GatheringSessionFormValues>,
  ) => {
    // Nothing to send, so this ends like a successful save, without a request or a toast.
    if (Object.keys(changed).length === 0) return onUpdated();
    let current = stored;
    let input: GatheringSessionUpdateInput;
    let deleted: ReturnType<typeof findDeletedTicket>;
    try {
      // Tickets are merged with the present list, and a new start needs the present name to tell
      // whether the name follows it. Other changes do without the extra request. A session kept
      // from a failed try is used again.
      if (changed.prices || changed.sessionStart)
        current = read.current ??= await readSession(stored.id);
      deleted = findDeletedTicket(values.prices, stored.prices, current.prices);
      // Saving goes on after this message, and mergeTickets leaves the deleted ticket out.
      if (deleted) toast.error(t("errors.ticketDeleted", { name: deleted.name }));
      const prices = mergeTickets(values.prices, stored.prices, current.prices);
      input = toSessionUpdate({ ...values, prices }, changed, current);
      // The last argument makes this a dry run, which only tells how many tickets would be
      // cancelled.
      const answer = await updateSession(stored.id, input, true);
      if (answer?.cancelledTicketsCount) {
        setCancelledTicketsCount(answer.cancelledTicketsCount);
        return setPending(input);
      }
      await apply(stored, input);
    } catch (error) {
      return showFailure(error);
    }
    // After the message about a deleted ticket, a plain success would contradict it.
    if (!deleted) showSuccess(current, input);
    return onUpdated();
  };

  const confirm = async () => {
    try {
      if (pending) await apply(stored, pending);
    } catch (error) {
      showFailure(error);
      return false;
    }
    return onUpdated();
  };

  return (
    <>
      <GatheringSessionForm
        defaultValues={sessionToFormValues(stored)}
        isSessionAlreadyPersisted
        enablePriceInput={isPaidGatheringEnabled}
        submitLabel={t("actions.submit")}
        onCancel={onCanceled}
        onSubmit={save}
        gatheringId={gatheringId}
        sessionId={stored.id}
      />
      <GatheringCancelRegistrationsConfirmModal
        opened={pending !== undefined}
        onOpenChange={() => {
          // Whoever closes the dialog may go on editing for a while, so the next submit has to
          // merge with a fresh read.
          read.current = undefined;
          setPending(undefined);
        }}
        onConfirm={confirm}
        dryRunResult={{ cancelledTicketsCount }}
      />
    </>
  );
};
