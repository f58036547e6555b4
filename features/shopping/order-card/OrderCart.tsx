/*
 * Draws the card of one order item, from the campaign's picture behind it to the status strips at
 * its foot. The item comes in as a prop, while the ribbon and the disabled look come from
 * useOrderStatus, which several of the child components ask as well. Archiving and downloading are
 * offered together, once canDownloadArticles accepts the item's status and its number of delivered
 * articles. Being disabled changes colours and blurs the picture, but takes no button away.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { isPast } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { OrderOfferFragment } from "../orders-data/OrdersData.generated";
import { canDownloadArticles } from "../orders-data/orderStatuses";
import { useOrderStatus } from "../orders-data/OrderStatusProvider";
import { OrderCartArchive } from "./OrderCartArchive";
import { OrderCartBanner } from "./OrderCartBanner";
import { OrderCartComment } from "./OrderCartComment";
import { OrderCartCover } from "./OrderCartCover";
import { OrderCartDownload } from "./OrderCartDownload";
import { OrderCartStatus } from "./OrderCartStatus";

/**
 * The whole key, namespace included, because Translation is given its i18nKey without the
 * keyPrefix that t has below.
 */
const texts = "orders-v2:components.OrderCart";

/** One ordered thing with all that can be done with it. */
export const OrderCart = ({ item }: { item: OrderOfferFragment }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCart" });
  const { track } = useTracking();
  const formatMoney = useFormatMoney();
  // isDisable pales the logo and the text and blurs the cover. The cover is also blurred while the
  // item's own status is PROCESSING, even if isDisable is false.
  const { banner, isDisable } = useOrderStatus("OrderCart");
  // Without an expiry the line with the date is left out. With one, isPast picks between the
  // wording for a past date and that for a coming one, when the card renders.
  const { offer, quantity, closestProductArticleExpiration: expiry } = item;
  // The total, not the length of a loaded list: the articles themselves are read later, by the
  // menus. It helps decide whether the menus are shown and gives the archive button its count. It
  // is separate from quantity, which goes into the heading: a quantity of 2 of an offer named
  // Museum reads "2x Museum", however many are delivered so far.
  const deliveredCount = item.productArticlePagination.totalCount;

  return (
    <article className="relative isolate overflow-hidden rounded-xl border border-neutral-lighter bg-white shadow-sm">
      {offer.campaign?.coverURL && (
        <OrderCartCover
          src={offer.campaign.coverURL}
          isBlurred={isDisable || item.status === "PROCESSING"}
        />
      )}
      {banner && <OrderCartBanner banner={banner} />}
      <div className="flex flex-col gap-4 p-4 md:p-6 lg:flex-row lg:items-center lg:justify-between">
        <div
          className={cn(
            "flex min-w-0 items-center gap-3 md:gap-4",
            // Past the ribbon, which the logo would cut into.
            banner && "ml-4 md:ml-6",
          )}
        >
          <Link
            to="/explore/$campaignId"
            params={{ campaignId: offer.campaign?.id ?? "" }}
            onClick={() => track("u_orders_orders-article-logo_click")}
            className="shrink-0 overflow-hidden rounded-md border border-neutral-lighter bg-white"
          >
            <FallbackImage
              src={offer.brand.logoURL}
              alt={offer.name}
              fit="contain"
              className={cn("size-10 md:size-12", isDisable && "opacity-50")}
            />
          </Link>
          {/* Paler, and still readable. */}
          <div
            className={cn("min-w-0", isDisable ? "text-neutral-medium" : "text-neutral-darkest")}
          >
            <Text type="heading-4" as="h3" bold className="line-clamp-2 wrap-anywhere">
              {offer.__typename === "OfferGiftCard"
                ? t("giftCardAmount", {
                    quantity,
                    offerName: offer.name,
                    amount: formatMoney(item.amount, item.currency),
                  })
                : `${quantity}x ${offer.name}`}
            </Text>
            {expiry && (
              <Text type="caption">
                <Translation
                  i18nKey={`${texts}.${isPast(expiry) ? "expiredOn" : "expiresOn"}`}
                  values={{ date: expiry }}
                  components={{ 1: <span className="font-semibold" /> }}
                />
              </Text>
            )}
          </div>
        </div>
        <div className="flex shrink-0 flex-wrap items-center gap-2">
          <OrderCartComment item={item} />
          {canDownloadArticles(item.status, deliveredCount) && (
            <>
              <OrderCartArchive totalCountProductArticles={deliveredCount} orderItemId={item.id} />
              <OrderCartDownload orderItemId={item.id} />
            </>
          )}
        </div>
      </div>
      <OrderCartStatus item={item} />
    </article>
  );
};
