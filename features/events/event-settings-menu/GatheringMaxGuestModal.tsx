import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { toast } from "../../../core/notices/toasts";
import { targetingModeAnalyticsLabel } from "../admin-event-service/targetingModeAnalyticsLabel";
import { tellIfCancelled } from "../admin-event-service/tellIfCancelled";
import { CapDialog } from "./CapDialog";
import { maxGuestSchema } from "./capSchemas";
import {
  useGatheringUpdateMaxTicketCountMutation,
  type GatheringMaxGuestModalFragment,
} from "./EventSettingsMenu.generated";

interface GatheringMaxGuestModalProps {
  gathering: GatheringMaxGuestModalFragment;
  open: boolean;
  onClose: () => void;
}

/** How many places the whole event has. */
export const GatheringMaxGuestModal = ({
  gathering: { id: gatheringId, currentTicketCount, maxTicketCount: current },
  open,
  onClose,
}: GatheringMaxGuestModalProps) => {
  const { t } = useTranslation("gathering");
  const { track } = useTracking();
  const client = useApolloClient();
  const router = useRouter();
  const [update] = useGatheringUpdateMaxTicketCountMutation();

  const save = async (maxTicketCount: number | null) => {
    try {
      const { data } = await update({ variables: { gatheringId, input: { maxTicketCount } } });
      const event = data?.gatheringUpdate?.gathering;
      if (event)
        track("a_gathering_event_updated", {
          event_id: event.id,
          event_name: event.name,
          event_participations_quota: event.maxTicketCount ?? 0,
          event_targeting: targetingModeAnalyticsLabel(event.access?.mode),
        });
    } catch (error) {
      if (await tellIfCancelled(client, gatheringId)) return;
      if (!hasErrorCode(error, "gathering/invalid-max-ticket-count")) throw error;
      // People have registered since the page was read.
      toast.error(t("components.gatheringMaxGuestModal.minValue"));
      return;
    }
    void router.invalidate();
    onClose();
  };

  return (
    <CapDialog
      opened={open}
      onClose={onClose}
      name="gatheringMaxGuestModal"
      description={t("components.gatheringMaxGuestModal.description")}
      current={current}
      schema={maxGuestSchema(t, currentTicketCount)}
      onSave={save}
    />
  );
};
