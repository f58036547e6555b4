import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import type { OrderStatusChip } from "../orders-data/orderStatuses";

/** A ribbon across the corner, clear of the logo: it tells that a card can't be used as it is. */
export const OrderCartBanner = ({ banner }: { banner: OrderStatusChip }) => {
  const isWide = useMediaWidth("tablet");
  return (
    <div
      aria-hidden
      className={cn(
        "pointer-events-none absolute -z-10 top-0 left-0 size-11 p-1 md:size-16 md:p-1",
        "[clip-path:polygon(0_0,100%_0,0_100%)]",
        banner.style,
      )}
    >
      <KitIcon name={banner.icon} size={isWide ? 24 : 16} />
    </div>
  );
};
