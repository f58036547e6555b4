/*
 * Renders the button for the filter dialog and tracks each press before passing it on. choice and
 * onChange are taken out of the props so that they do not reach Button.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { Button, type ButtonProps } from "../../../ui/controls/Button";
import type { OrdersFilterPanelProps } from "./OrdersFilterPanel";

/** Takes the panel's properties too, as it stands in for the whole menu until that has loaded. */
export const OrdersFilterButton = ({
  choice: _choice,
  onChange: _onChange,
  onClick,
  ...props
}: Partial<OrdersFilterPanelProps> & Omit<ButtonProps, "onChange">) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersFilters" });
  const { track } = useTracking();
  // The other props come last and can replace the defaults, but onClick was taken out, so tracking
  // stays.
  return (
    <Button
      variant="stroke"
      color="neutral"
      iconRight="ChevronDownOutline"
      aria-haspopup="dialog"
      onClick={(event) => {
        track("u_orders_filter-button_click");
        onClick?.(event);
      }}
      {...props}
    >
      {t("buttonLabel")}
    </Button>
  );
};
