/*
 * Draws the order summary of a cart: a title, the session's name, then one line per ticket row
 * with its count, its name and what it costs. It holds no state and filters nothing, so the rows
 * to be listed must be picked beforehand: a row with a count of 0 would be drawn as 0x. An empty
 * list gets one line of dots instead.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import type { GatheringCartTicketState } from "./ticketRows";

interface GatheringCartOrderProps {
  sessionName: string;
  /**
   * The priceId of a row serves as its React key, so no two rows may share one.
   */
  tickets: readonly GatheringCartTicketState[];
  className?: string;
}

export const GatheringCartOrder = ({
  sessionName,
  tickets,
  className,
}: GatheringCartOrderProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringCartCta" });
  // Gets the count times the price of one ticket, in cents: two at 1250 are formatted from 2500. A
  // price of 0 takes the text for free instead.
  const formatMoney = useFormatMoney();
  return (
    <div className={cn("flex flex-col gap-4", className)}>
      <Text type="heading-3" as="h2" bold>
        {t("title")}
      </Text>
      <div className="flex flex-col gap-2 rounded-xl bg-neutral-lightest p-4">
        <Text type="large" bold className="wrap-anywhere">
          {sessionName}
        </Text>
        {tickets.length === 0 && (
          <div className="flex justify-between">
            <span>...</span>
            <span>...</span>
          </div>
        )}
        {tickets.map(({ priceId, name, currentCount, priceValue }) => (
          <div key={priceId} className="flex justify-between gap-4">
            <span className="truncate">
              <strong>{currentCount}x</strong>
              {"\u00A0"}
              {name}
            </span>
            <span className="shrink-0">
              {priceValue === 0 ? t("free") : formatMoney(currentCount * priceValue)}
            </span>
          </div>
        ))}
      </div>
    </div>
  );
};
