import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import type { GatheringAdminParticipationsTableUserFragment } from "../participations-tables/ParticipationsTables.generated";
import type { GatheringAdminParticipationsTableActionsCellGatheringFragment } from "./GatheringAdminParticipationsTableActionsCell.generated";
import type { ListedTickets, ParticipationAction } from "./participationAction";

interface ActionsCellProps {
  gathering: GatheringAdminParticipationsTableActionsCellGatheringFragment;
  user: GatheringAdminParticipationsTableUserFragment;
  ticketCount: number;
  /** Of somebody invited. */
  listed?: ListedTickets;
  /** Of tickets at one price. */
  sessionName?: string;
  sessionId?: string;
  priceName?: string;
  priceId?: string;
  price?: number;
  onActionClicked: (action: ParticipationAction) => void;
}

/** What can be taken from the person of a row: tickets, all participations, or the invitation. */
export const GatheringAdminParticipationsTableActionsCell = ({
  gathering: { id: gatheringId, status, access },
  user,
  ticketCount: count,
  listed = { sessions: [], ticketsPerSession: [], hasPendingPayment: false },
  sessionName = "",
  sessionId = "",
  priceName = "",
  priceId = "",
  price = 0,
  onActionClicked,
}: ActionsCellProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.GatheringAdminParticipationsTableActionsCell",
  });
  const formatMoney = useFormatMoney();

  const choose = (): { label: string; action: ParticipationAction } | undefined => {
    const held = { gatheringId, user, count };
    if (count > 0 && sessionName) {
      const sessionPriceLabel = price ? formatMoney(price) : t("free");
      const ticket = { sessionId, sessionName, priceId, priceName, sessionPriceLabel };
      return {
        label: t("removeTickets"),
        action: { action: "REMOVE_TICKET", payload: { ...held, ...ticket, isPaid: price > 0 } },
      };
    }
    if (count > 0)
      return {
        label: t("removeParticipations", { count }),
        action: { action: "REMOVE_PARTICIPATIONS", payload: { ...held, listed } },
      };
    if (access?.mode !== "MANUAL_SELECTION") return undefined;
    return {
      label: t("removeInvitation"),
      action: { action: "REMOVE_INVITATION", payload: { gatheringId, user } },
    };
  };

  const chosen = choose();
  if (!chosen || status === "CANCELLED" || status === "COMPLETED") return "-";
  return (
    <button
      type="button"
      className="text-start font-semibold sm:whitespace-nowrap text-neutral-dark hover:underline"
      onClick={() => onActionClicked(chosen.action)}
    >
      {chosen.label}
    </button>
  );
};
