/*
 * Wraps the filter panel in a popover that is anchored to the filter button. The props pass
 * through unchanged and no choice is kept here, so each change goes straight to the caller's
 * `onChange` while the popover stays mounted.
 */
import { useTranslation } from "react-i18next";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import { OrdersFilterButton } from "./OrdersFilterButton";
import { OrdersFilterPanel, type OrdersFilterPanelProps } from "./OrdersFilterPanel";

/** Open from the start: it takes the place of the button that was pressed. */
const OrdersFilterDropdown = (props: OrdersFilterPanelProps) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersFilters" });
  return (
    <Popover defaultOpen>
      <PopoverTrigger render={<OrdersFilterButton />} />
      <PopoverContent align="end" className="min-w-100 p-6" aria-label={t("drawerTitle")}>
        <OrdersFilterPanel {...props} />
      </PopoverContent>
    </Popover>
  );
};

export default OrdersFilterDropdown;
