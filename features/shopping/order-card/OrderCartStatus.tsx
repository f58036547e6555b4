/*
 * Draws one coloured strip for each status that useOrderStatus gives, in the order given, and
 * nothing at all for an empty list.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import type { OrderOfferFragment } from "../orders-data/OrdersData.generated";
import { useOrderStatus } from "../orders-data/OrderStatusProvider";

/** What stands at the foot of an item's card, a strip for each status. */
export const OrderCartStatus = ({ item }: { item: OrderOfferFragment }) => {
  // Passed on to each status's label function together with the item, so the keys those functions
  // use are looked up under this prefix.
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCartStatus" });
  const { statuses } = useOrderStatus("OrderCartStatus");
  return statuses.map(({ key, style, icon, label }) => (
    <div key={key} className={cn("flex items-center gap-2 px-4 py-1.5 md:px-6", style)}>
      <KitIcon name={icon} className="shrink-0" />
      <Text type="caption" semibold className="truncate">
        {label(t, item)}
      </Text>
    </div>
  ));
};
