/*
 * Loads the access of one stored event, lets an admin edit it, and stores the edit in two calls to
 * `updateAccess`: a dry run that counts who would lose their invitation, then the real update. If
 * the count is zero, the update follows at once. Otherwise the change waits in `pending` until the
 * dialog is answered. Both ways end in `apply`, and both hand their errors to `showError`.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import type { FormHandle } from "../../../ui/forms/Form";
import { FormActions } from "../../../ui/forms/FormActions";
import type { KeepTyped } from "../../../ui/forms/useHoldTyped";
import { EventUpdatePage } from "../admin-event-service/EventUpdatePage";
import type { GatheringAccessFormValues } from "../admin-event-service/gatheringEditFormValues";
import { targetingModeAnalyticsLabel } from "../admin-event-service/targetingModeAnalyticsLabel";
import { tellCancelled } from "../admin-event-service/tellCancelled";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import { AdminEventUpdateBeforeRouteLeaveModal } from "../admin-event-service/EventLeaveModal";
import {
  GatheringAdminEventUpdateAccessViewDocument,
  useGatheringAdminEventUpdateAccessViewQuery,
} from "./EventAccessForm.generated";
import { GatheringAccessForm } from "./GatheringAccessForm";
import { gatheringAccessToFormValues } from "./gatheringAccessToFormValues";
import { GatheringUntargetUsersConfirmModal } from "./GatheringUntargetUsersConfirmModal";

interface AdminEventUpdateAccessViewProps {
  gatheringId: string;
  onCanceled: () => unknown;
  onUpdated: () => unknown;
}

interface Change {
  access: GatheringAccessFormValues;
  keepTyped: KeepTyped;
}

/** Changes whom an event invites, and asks first when participants would no longer be. */
export const AdminEventUpdateAccessView = ({
  gatheringId,
  onCanceled,
  onUpdated,
}: AdminEventUpdateAccessViewProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminEventUpdateAccessView" });
  const client = useApolloClient();
  const { track } = useTracking();
  const { updateAccess } = useGatheringService();
  const form = useRef<FormHandle>(null);
  // The change that waits for an answer. The dialog is open exactly while this is set, so clearing
  // it closes the dialog and drops the change.
  const [pending, setPending] = useState<Change>();
  // Kept apart from `pending` and not reset with it, so the number in the dialog does not fall to
  // 0 when it closes.
  const [removedUsersCount, setRemovedUsersCount] = useState(0);
  // The form takes its default values from this answer, so it bypasses the cache and starts from
  // what the server holds.
  const { data, ...query } = useGatheringAdminEventUpdateAccessViewQuery({
    variables: { gatheringId },
    fetchPolicy: "no-cache",
  });
  const event = data?.gathering;

  // Asks the same query again at the moment the form needs it, because the answer above may be
  // outdated by then. Gives undefined when the event is no longer found.
  const readAccess = async () => {
    const answer = await client.query({
      query: GatheringAdminEventUpdateAccessViewDocument,
      variables: { gatheringId },
      fetchPolicy: "no-cache",
    });
    return answer.data?.gathering ? gatheringAccessToFormValues(answer.data.gathering) : undefined;
  };

  // Two error codes share one message, since both mean that the access would leave nobody
  // selected. Codes not listed here fall to the default message.
  const showError = (error: unknown) => {
    const showNobody = () => toast.error(t("errors.manualSelectionNoUser"));
    matchApiError(error, {
      "gathering/forbidden-update": tellCancelled,
      "gathering/invalid-gathering-access": showNobody,
      "gathering-access/manual-selection-empty": showNobody,
      default: () => toast.error(t("errors.default")),
    });
  };

  // The real update; `false` turns the dry run off. It throws when no answer comes, so that `save`
  // and `confirm` show an error instead of going on as if it were stored.
  const apply = async ({ access, keepTyped }: Change) => {
    const answer = await updateAccess(gatheringId, access, false);
    if (!answer) throw new Error("The access was not updated");
    track("a_gathering_event_updated", {
      event_id: gatheringId,
      event_name: event?.name,
      event_participations_quota: event?.maxTicketCount ?? 0,
      event_targeting: targetingModeAnalyticsLabel(answer.gatheringAccess?.mode),
    });
    // Asked only after the update, as it concerns what happened to the form meanwhile. When it
    // answers true, the screen is not told and stays open.
    if (!keepTyped()) onUpdated();
  };

  const save = async (
    access: GatheringAccessFormValues,
    changed: Partial<GatheringAccessFormValues>,
    keepTyped: KeepTyped,
  ) => {
    // Without a change there is nothing to store or to confirm, so the screen goes on as after an
    // update, with no request.
    if (!Object.keys(changed).length) return onUpdated();
    try {
      const answer = await updateAccess(gatheringId, access, true);
      // A missing answer is treated like a count of 0: `apply` then makes the real call and throws
      // by itself if that gives nothing either. With a count of 3, nothing is stored yet and the
      // dialog opens.
      if (!answer?.removedUsersCount) return await apply({ access, keepTyped });
      setRemovedUsersCount(answer.removedUsersCount);
      // Submitting ends here, before the question is answered. `keepTyped` therefore travels with
      // the values, so that `confirm` can still use it later.
      return setPending({ access, keepTyped });
    } catch (error) {
      return showError(error);
    }
  };

  // Tells the dialog how it went: true when the change is stored, false when it failed and the
  // error has been shown. It does not throw.
  const confirm = async () => {
    try {
      if (pending) await apply(pending);
      return true;
    } catch (error) {
      showError(error);
      return false;
    }
  };

  return (
    <EventUpdatePage
      title={t("title")}
      subtitle={t("subtitle")}
      gatheringId={gatheringId}
      query={query}
      actions={
        <FormActions
          back={{ label: t("actions.cancel"), onClick: onCanceled }}
          nextLabel={t("actions.submit")}
          onNext={() => form.current?.submit()}
        />
      }
    >
      {event && (
        <>
          <GatheringAccessForm
            LeaveQuestion={AdminEventUpdateBeforeRouteLeaveModal}
            ref={form}
            defaultValues={gatheringAccessToFormValues(event)}
            read={readAccess}
            onSubmit={save}
          />
          <GatheringUntargetUsersConfirmModal
            opened={pending !== undefined}
            onOpenChange={() => setPending(undefined)}
            onConfirm={confirm}
            dryRunResult={{ removedUsersCount }}
          />
        </>
      )}
    </EventUpdatePage>
  );
};
