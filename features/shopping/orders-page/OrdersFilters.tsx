/*
 * Lets a person filter orders by product and status, with the address as the source of truth.
 * `pending` is the choice being edited and `params` the one in force. On wide screens a change
 * goes to both at once; in the drawer it stays in `pending` until "Save" navigates. Closing
 * without saving puts `params` back.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { Button } from "../../../ui/controls/Button";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { lazyMenu } from "../../../ui/overlays/lazyMenu";
import type { OrdersSearch } from "../orders-data/ordersSearchSchema";
import { OrdersFilterButton } from "./OrdersFilterButton";
import { OrdersFilterPanel } from "./OrdersFilterPanel";
import { useOrdersSearch } from "./useOrdersSearch";

/**
 * The dynamic import keeps the popover's code out of this module; the button stands in its place
 * until then.
 */
const OrdersFilterDropdown = lazyMenu(OrdersFilterButton, () => import("./OrdersFilterDropdown"));

/** Applies a choice at once on wide screens, and on "Save" in the drawer of a phone. */
export const OrdersFilters = ({ isSuspended }: { isSuspended: boolean }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersFilters" });
  const { track } = useTracking();
  const isWide = useMediaWidth("tablet");
  const { params, go } = useOrdersSearch(isSuspended);
  const [isOpen, setIsOpen] = useState(false);
  const [pending, setPending] = useState<OrdersSearch>(params);
  const [seen, setSeen] = useState(params);
  // A new address, for example after Back, replaces the draft. Setting state during render makes
  // React render again before it shows anything, so the old ticks are not seen.
  if (seen !== params) {
    setSeen(params);
    setPending(params);
  }

  // Only product and status come from the choice. The rest, such as the search words, is taken
  // from the current address.
  const apply = ({ product, status }: OrdersSearch) => void go({ ...params, product, status });
  const open = (next: boolean) => {
    track("u_orders_filter-button_click");
    // What was not saved is not kept.
    setPending(params);
    setIsOpen(next);
  };
  // The `||` binds tighter than `?:`, so this is 1 when either filter is set, and also 1 when both
  // are.
  const count = params.product?.length || (params.status && params.status !== "all") ? 1 : 0;

  if (isWide)
    return (
      <CountBadge count={count} dot position="round">
        <OrdersFilterDropdown
          choice={pending}
          onChange={(choice) => {
            // Ticks change at once, without waiting for the navigation.
            setPending(choice);
            apply(choice);
          }}
        />
      </CountBadge>
    );
  return (
    <>
      <CountBadge count={count} dot position="round">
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
              // `apply` gets this render's `pending`, so the reset inside `open` can't undo what
              // is saved.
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
