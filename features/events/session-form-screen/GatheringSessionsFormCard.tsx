/*
 * Lays out one ticket as a row: name on one side, audience and price on the other, and a menu at
 * the end when there is something to do with the ticket. The audience goes from the form value
 * through priceToInput into formatSessionPricesTarget, which words it. The variant moves the
 * count: beside the name in a form, between audience and price in the detail view. The card keeps
 * no state; it hands the action callbacks on to TicketMenu.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Tag } from "../../../ui/controls/Tag";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { formatSessionPricesTarget } from "../session-form/formatSessionPricesTarget";
import type { GatheringSessionPriceValue } from "../session-form/gatheringSessionFormValues";
import { priceToInput } from "../session-form/priceToInput";
import { TicketMenu } from "./TicketMenu";
import type { TicketActions } from "./TicketMenuTrigger";

interface GatheringSessionsFormCardProps extends TicketActions {
  price: GatheringSessionPriceValue;
  /** In a form, or among the facts of a stored session. */
  variant: "default" | "detail";
  /** Shows how many are taken, not only how many there are. */
  showCount?: boolean;
}

const Fact = ({ icon, children }: { icon: KitIconName; children: ReactNode }) => (
  <span className="flex items-center gap-1.5 whitespace-nowrap">
    <KitIcon name={icon} size={16} className="shrink-0 text-neutral-medium" />
    {children}
  </span>
);

/**
 * The literal array sets the order, not the ticket: targets of USER and CHILDREN come out as
 * CHILDREN, USER, and the formatter keeps that order. It takes a list of prices, hence the array
 * of one.
 */
const audienceOf = (price: GatheringSessionPriceValue) => {
  const { targets, userProperties, childrenProperties } = priceToInput(price);
  return formatSessionPricesTarget([
    {
      targets: (["CHILDREN", "PARTNER", "USER"] as const).filter((one) => targets.includes(one)),
      userProperties,
      childrenProperties,
    },
  ]);
};

/** A ticket in a line: its name, whom it is for, how many there are and what it costs. */
export const GatheringSessionsFormCard = ({
  price,
  variant,
  showCount = false,
  ...actions
}: GatheringSessionsFormCardProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringSessionsFormCard" });
  const formatMoney = useFormatMoney();
  // A ticket without a ticketsCount counts as 0 taken, so a cap of 20 reads "0/20" rather than
  // "undefined/20".
  const { name, maxTicketCount: cap, ticketsCount = 0 } = price;
  const count = () => {
    // With 3 taken and a cap of 20 this reads "3/20"; when the cap is null, absent or 0 it is just
    // "3".
    if (showCount)
      return <Fact icon="TicketOutline">{cap ? `${ticketsCount}/${cap}` : ticketsCount}</Fact>;
    // The typeof test yields false for a null or absent cap, which React renders as nothing.
    return typeof cap === "number" && <Tag>{t("maxTicketCount", { value: cap })}</Tag>;
  };

  // A price of null, absent or 0 shows the free text. What is left in actions after the named
  // props decides on the menu, so handlers that are all undefined bring up none, and a new card
  // prop has to be destructured above or it would count as an action.
  return (
    <div className="flex items-center gap-3">
      <div className="flex min-w-0 flex-1 flex-wrap items-center justify-between gap-x-6 gap-y-1">
        <div className="flex max-w-full min-w-0 items-center gap-2">
          <Text semibold className="truncate" title={name}>
            {name}
          </Text>
          {variant === "default" && count()}
        </div>
        <div className="flex flex-wrap items-center gap-x-4 gap-y-1 text-caption">
          <Fact icon="UsersOutline">{audienceOf(price)}</Fact>
          {variant === "detail" && count()}
          <Fact icon="CreditCardOutline">{price.price ? formatMoney(price.price) : t("free")}</Fact>
        </div>
      </div>
      {Object.values(actions).some(Boolean) && <TicketMenu name={name} {...actions} />}
    </div>
  );
};
