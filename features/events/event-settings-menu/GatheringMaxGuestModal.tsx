import { useRouter } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { targetingModeAnalyticsLabel } from "../admin-event-service/targetingModeAnalyticsLabel";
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
  const router = useRouter();
  const [update] = useGatheringUpdateMaxTicketCountMutation();

  const save = async (maxTicketCount: number | null) => {
    const { data } = await update({ variables: { gatheringId, input: { maxTicketCount } } });
    const event = data?.gatheringUpdate?.gathering;
    if (event)
      track("a_gathering_event_updated", {
        event_id: event.id,
        event_name: event.name,
        event_participations_quota: event.maxTicketCount ?? 0,
        event_targeting: targetingModeAnalyticsLabel(event.access?.mode),
      });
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
