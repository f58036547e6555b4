import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import type { FormHandle } from "../../../ui/forms/Form";
import type { KeepTyped } from "../../../ui/forms/useHoldTyped";
import { tellGone } from "../../../ui/forms/tellGone";
import { FormActions } from "../../../ui/forms/FormActions";
import { EventUpdatePage } from "../admin-event-service/EventUpdatePage";
import type { GatheringInformationsValues } from "../admin-event-service/gatheringEditFormValues";
import { targetingModeAnalyticsLabel } from "../admin-event-service/targetingModeAnalyticsLabel";
import { tellCancelled } from "../admin-event-service/tellCancelled";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import { AdminEventUpdateBeforeRouteLeaveModal } from "../admin-event-service/EventLeaveModal";
import {
  GatheringAdminEventUpdateInformationsViewDocument,
  useGatheringAdminEventUpdateInformationsViewQuery,
} from "./EventInformationForm.generated";
import { GatheringInformationsForm } from "./GatheringInformationsForm";
import { eventToInformations, toInformationsUpdate } from "./toInformationsUpdate";

interface AdminEventUpdateInformationsViewProps {
  gatheringId: string;
  onCanceled: () => unknown;
  onUpdated: () => unknown;
}

export const AdminEventUpdateInformationsView = ({
  gatheringId,
  onCanceled,
  onUpdated,
}: AdminEventUpdateInformationsViewProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "views.adminEventUpdateInformationsView",
  });
  const client = useApolloClient();
  const { track } = useTracking();
  const { updateGathering } = useGatheringService();
  const form = useRef<FormHandle>(null);
  const [isUploading, setIsUploading] = useState(false);
  const { data, ...query } = useGatheringAdminEventUpdateInformationsViewQuery({
    variables: { gatheringId },
    // Somebody else may have changed it since it was last read here.
    fetchPolicy: "network-only",
  });
  const event = data?.gathering;

  const readInformations = async () => {
    const answer = await client.query({
      query: GatheringAdminEventUpdateInformationsViewDocument,
      variables: { gatheringId },
      // One that is gone must not take the page with what is written there.
      fetchPolicy: "no-cache",
    });
    return answer.data?.gathering ? eventToInformations(answer.data.gathering) : undefined;
  };

  const save = async (
    values: GatheringInformationsValues,
    changed: Partial<GatheringInformationsValues>,
    keepTyped: KeepTyped,
  ) => {
    if (!event || Object.keys(changed).length === 0) return onUpdated();
    try {
      const input = toInformationsUpdate(values, changed);
      if (!(await updateGathering(event.id, input))) throw new Error("The event was not updated");
    } catch (error) {
      return matchApiError(error, {
        "gathering/forbidden-update": tellCancelled,
        "gathering/invalid-max-ticket-count": () => toast.error(t("errors.invalidMaxTicketCount")),
        "gathering/not-found": tellGone,
        default: () => toast.error(t("errors.default")),
      });
    }
    track("a_gathering_event_updated", {
      event_id: event.id,
      event_name: values.name,
      event_participations_quota: values.maxTicketCount ?? 0,
      event_targeting: targetingModeAnalyticsLabel(event.access?.mode),
    });
    return keepTyped() ? undefined : onUpdated();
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
          isWaiting={isUploading}
        />
      }
    >
      {event && (
        <GatheringInformationsForm
          LeaveQuestion={AdminEventUpdateBeforeRouteLeaveModal}
          ref={form}
          defaultValues={eventToInformations(event)}
          read={readInformations}
          onSubmit={save}
          onUploadingChange={setIsUploading}
        />
      )}
    </EventUpdatePage>
  );
};
