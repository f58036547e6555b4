import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { IconButton } from "../../../ui/controls/IconButton";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { heldPrices } from "../participation-removal/heldPrices";
import type {
  ListedTickets,
  ParticipationAction,
} from "../participation-removal/participationAction";
import type { GatheringAdminParticipationsTableUserFragment } from "./ParticipationsTables.generated";

interface InvitedUserTicketsListProps {
  gatheringId: string;
  user: GatheringAdminParticipationsTableUserFragment;
  listed: ListedTickets;
  onActionClicked: (action: ParticipationAction) => void;
}

/** The tickets of one person, by session, each with a way to take some back. */
export const InvitedUserTicketsList = ({
  gatheringId,
  user,
  listed,
  onActionClicked,
}: InvitedUserTicketsListProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components" });
  const formatMoney = useFormatMoney();
  return (
    <div className="flex flex-col gap-3">
      {heldPrices(listed).map(({ session, prices }) => (
        <section key={session.id}>
          <h3 className="rounded-md bg-neutral-lighter px-3 py-1 text-caption font-semibold">
            {session.name}
          </h3>
          <ul>
            {prices.map(({ id, name, price, count, isPaid }) => {
              const sessionPriceLabel =
                price > 0 ? formatMoney(price) : t("gatheringCartTicket.free");
              return (
                <li key={id} className="flex items-center gap-3 px-3 py-1">
                  <span className="min-w-0 flex-1">
                    {count}x <strong>{name}</strong>
                  </span>
                  <span className="flex items-center gap-2 tabular-nums">
                    <KitIcon name="CreditCardOutline" />
                    {sessionPriceLabel}
                  </span>
                  <IconButton
                    icon="TrashOutline"
                    color="danger"
                    size="small"
                    label={t("adminParticipationsTable.table.body.removeTicket", {
                      ticket: name,
                      session: session.name,
                    })}
                    onClick={() =>
                      onActionClicked({
                        action: "REMOVE_SESSION_PARTICIPATIONS",
                        payload: {
                          gatheringId,
                          user,
                          sessionId: session.id,
                          sessionName: session.name,
                          priceId: id,
                          priceName: name,
                          sessionPriceLabel,
                          count,
                          isPaid,
                        },
                      })
                    }
                  />
                </li>
              );
            })}
          </ul>
        </section>
      ))}
    </div>
  );
};
