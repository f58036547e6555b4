/*
 * Lists the tickets of a session under a title, one GatheringCartTicket for each row, in the order
 * given. It keeps no counts: a change in a card goes straight up to the parent together with the
 * priceId of its row.
 */
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { GatheringCartTicket } from "./GatheringCartTicket";
import type { GatheringCartTicketState } from "./ticketRows";

interface GatheringCartTicketSelectorProps {
  tickets: readonly GatheringCartTicketState[];
  /**
   * The card reports a bare count, and the priceId is added here, so one handler can serve the
   * whole list.
   */
  onChange: (priceId: string, count: number) => void;
}

export const GatheringCartTicketSelector = ({
  tickets,
  onChange,
}: GatheringCartTicketSelectorProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringCartTicketSelector",
  });
  return (
    <section className="flex flex-col gap-3">
      <Text type="heading-3" as="h2" bold className="truncate">
        {t("title")}
      </Text>
      {tickets.map((ticket) => (
        <GatheringCartTicket
          key={ticket.priceId}
          ticket={ticket}
          onChange={(count) => onChange(ticket.priceId, count)}
        />
      ))}
    </section>
  );
};
