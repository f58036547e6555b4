import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { toast } from "../../../core/notices/toasts";
import { tellIfCancelled } from "../admin-event-service/tellIfCancelled";
import { CapDialog } from "./CapDialog";
import { maxSessionsSchema } from "./capSchemas";
import {
  useGatheringMaxSessionsUpdateMutation,
  type GatheringMaxSessionsModalFragment,
} from "./EventSettingsMenu.generated";

interface GatheringMaxSessionsModalProps {
  gathering: GatheringMaxSessionsModalFragment;
  open: boolean;
  onClose: () => void;
}

/** How many sessions one person may join. Once people have registered, it can only be widened. */
export const GatheringMaxSessionsModal = ({
  gathering: { id: gatheringId, currentTicketCount, maxSessionPerUserCount: current },
  open,
  onClose,
}: GatheringMaxSessionsModalProps) => {
  const { t } = useTranslation("gathering");
  const client = useApolloClient();
  const router = useRouter();
  const [update] = useGatheringMaxSessionsUpdateMutation();
  const hasTickets = currentTicketCount > 0;

  const save = async (maxSessionPerUserCount: number | null) => {
    try {
      await update({ variables: { gatheringId, input: { maxSessionPerUserCount } } });
    } catch (error) {
      if (await tellIfCancelled(client, gatheringId)) return;
      // Without an answer, nothing is known to be wrong with the value.
      if (!graphqlErrorsOf(error).length) throw error;
      toast.error(t("components.GatheringMaxSessionsModal.apiError"));
      return;
    }
    void router.invalidate();
    onClose();
  };

  return (
    <CapDialog
      opened={open}
      onClose={onClose}
      name="GatheringMaxSessionsModal"
      current={current}
      schema={maxSessionsSchema(t, hasTickets ? current : null)}
      disabled={hasTickets && current === null}
      onSave={save}
    />
  );
};
