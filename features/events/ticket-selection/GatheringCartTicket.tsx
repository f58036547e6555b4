/*
 * Draws one ticket row as a card with its name, places, price and a stepper for the wanted count.
 * The rules come from ticketRows: ticketMaximum bounds the stepper, isFull adds a tag, and
 * isTicketDisabled greys the card and blocks the stepper. The count is not kept here: the stepper
 * shows currentCount and reports through onChange, so the number moves only once the parent passes
 * a new row.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { QuantityStepper } from "../../../ui/forms/inputs/QuantityStepper";
import { Text } from "../../../ui/text/Text";
import { GatheringSessionPlaces } from "../session-registration-block/GatheringSessionPlaces";
import {
  isFull,
  isTicketDisabled,
  ticketMaximum,
  type GatheringCartTicketState,
} from "./ticketRows";

interface GatheringCartTicketProps {
  ticket: GatheringCartTicketState;
  /**
   * Handed to the stepper as it is. The caller has to know which ticket is meant, since only a
   * count is passed.
   */
  onChange: (count: number) => void;
}

/** One kind of ticket: what it costs, what is left of it, and how many are wanted. */
export const GatheringCartTicket = ({ ticket, onChange }: GatheringCartTicketProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringCartTicket" });
  const formatMoney = useFormatMoney();
  const { name, priceValue, quotaMax, currentCount, ownedCount } = ticket;
  // A quota of 0 means the ticket is not open to this person, so no card appears at all. This
  // return must stay below the hooks: React needs the same hooks in each render, and the quota may
  // change between two of them.
  if (quotaMax <= 0) return null;
  // With 50 places, 47 taken, a quota of 2 and 2 held, the maximum is min(3, 0) = 0 and the card
  // is disabled. Where more are held than the quota allows, the maximum is negative, and the
  // stepper gets 0 so that its upper bound does not fall below its lower one.
  const isDisabled = isTicketDisabled(ticket);
  return (
    <div
      className={cn(
        "flex flex-wrap items-center gap-x-4 gap-y-3 rounded-xl border bg-white p-4 transition-[border-color,box-shadow]",
        isDisabled ? "border-neutral-lighter text-neutral-medium" : "border-neutral-light",
        currentCount > 0 && "border-primary shadow-[0_0_0_1px_rgb(var(--color-primary))]",
      )}
    >
      <div className="flex min-w-0 flex-1 flex-col gap-1">
        <Text type="large" as="h3" semibold className="truncate" title={name}>
          {name}
        </Text>
        <div className="flex flex-col items-start gap-x-3 gap-y-1 md:flex-row md:flex-wrap">
          <GatheringSessionPlaces
            currentTicketCount={ticket.currentTicketCount}
            maxTicketCount={ticket.maxTicketCount}
            registrationEnd={ticket.registrationEnd}
            isShort
          />
          {isFull(ticket) && <Tag variant="plain">{t("isFull")}</Tag>}
          {ownedCount > 0 && (
            <Tag color="primary" iconLeft="TicketOutline">
              {t("hasParticipations", { count: ownedCount })}
            </Tag>
          )}
        </div>
      </div>
      <Text semibold className="shrink-0 self-start md:self-center">
        {priceValue > 0 ? formatMoney(priceValue) : t("free")}
      </Text>
      <QuantityStepper
        min={0}
        max={Math.max(ticketMaximum(ticket), 0)}
        showsMax
        value={currentCount}
        onChange={onChange}
        disabled={isDisabled}
        aria-label={name}
        className="max-md:w-full"
      />
    </div>
  );
};
