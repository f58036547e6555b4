/*
 * Shows the tickets a person holds at one price, with a stepper for how many to give back. The row
 * keeps no state: the number comes in as value and changes go out through onChange.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { QuantityStepper } from "../../../ui/forms/inputs/QuantityStepper";
import { Text } from "../../../ui/text/Text";
import type { OwnedTickets } from "./ownedTickets";

interface OwnedTicketsRowProps {
  /**
   * Comes from ownedTickets, which drops prices without a ticket, so owned is at least 1.
   */
  ticket: OwnedTickets;
  /** How many of them to give back. */
  value: number;
  onChange: (value: number) => void;
}

export const OwnedTicketsRow = ({
  ticket: { name, amount, owned },
  value,
  onChange,
}: OwnedTicketsRowProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserDeleteTicket" });
  const formatMoney = useFormatMoney();
  // Paid tickets are listed but can't be given back here: the row is greyed and its stepper
  // disabled. Three free tickets allow 0 to 3; three at 25 show the formatted amount of one ticket
  // and stay locked.
  const isPaid = amount > 0;
  return (
    <div
      className={cn(
        "flex items-center justify-between gap-4 rounded-lg border border-neutral-lighter p-3",
        isPaid && "text-neutral-medium",
      )}
    >
      <div className="min-w-0">
        <Text bold className="truncate">
          {owned}x {name}
        </Text>
        <Text type="caption">{isPaid ? formatMoney(amount) : t("free")}</Text>
      </div>
      {/* Without a word, the number could as well be what stays. */}
      <div className="flex flex-col items-center gap-1">
        <Text type="caption">{t("toCancel")}</Text>
        <QuantityStepper
          min={0}
          max={owned}
          value={value}
          onChange={onChange}
          disabled={isPaid}
          aria-label={`${name}, ${t("toCancel")}`}
        />
      </div>
    </div>
  );
};
