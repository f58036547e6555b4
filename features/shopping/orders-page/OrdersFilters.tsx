import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { Button } from "../../../ui/controls/Button";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import type { OrdersSearch } from "../orders-data/ordersSearchSchema";
import { OrdersFilterPanel } from "./OrdersFilterPanel";
import { useOrdersSearch } from "./useOrdersSearch";

/** Applies a choice at once on wide screens, and on "Save" in the drawer of a phone. */
export const OrdersFilters = ({ isSuspended }: { isSuspended: boolean }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersFilters" });
  const { track } = useTracking();
  const isWide = useMediaWidth("tablet");
  const { params, go } = useOrdersSearch(isSuspended);
  const [isOpen, setIsOpen] = useState(false);
  const [pending, setPending] = useState<OrdersSearch>(params);
  const [seen, setSeen] = useState(params);
  if (seen !== params) {
    setSeen(params);
    setPending(params);
  }

  const apply = ({ product, status }: OrdersSearch) => void go({ ...params, product, status });
  const open = (next: boolean) => {
    track("u_orders_filter-button_click");
    // What was not saved is not kept.
    setPending(params);
    setIsOpen(next);
  };
  const count = params.product?.length || (params.status && params.status !== "all") ? 1 : 0;

  if (isWide)
    return (
      <Popover>
        <CountBadge count={count} dot>
          <PopoverTrigger
            render={
              <Button
                variant="stroke"
                color="neutral"
                iconRight="ChevronDownOutline"
                onClick={() => track("u_orders_filter-button_click")}
              />
            }
          >
            {t("buttonLabel")}
          </PopoverTrigger>
        </CountBadge>
        <PopoverContent align="end" className="min-w-100 p-6" aria-label={t("drawerTitle")}>
          <OrdersFilterPanel
            choice={pending}
            onChange={(choice) => {
              setPending(choice);
              apply(choice);
            }}
          />
        </PopoverContent>
      </Popover>
    );
  return (
    <>
      <CountBadge count={count} dot>
        <Button
          variant="stroke"
          color="neutral"
          iconOnly="FilterOutline"
          aria-label={t("buttonLabel")}
          aria-haspopup="dialog"
          onClick={() => open(true)}
        />
      </CountBadge>
      <BottomDrawer opened={isOpen} onOpenChange={open} title={t("drawerTitle")}>
        <div className="flex flex-col gap-6 pb-4">
          <OrdersFilterPanel choice={pending} onChange={setPending} />
          <Button
            fluid
            onClick={() => {
              apply(pending);
              open(false);
            }}
          >
            {t("save")}
          </Button>
        </div>
      </BottomDrawer>
    </>
  );
};
