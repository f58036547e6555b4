/*
 * Turns an order item's status, quantities and closest expiry into chips, at most one banner and a
 * disabled flag. computeOrderItemStatuses works out one condition per entry, keeps the entries
 * that hold in the order of orderCartStatusOrder, and looks up their appearance in chips. Labels
 * are functions that take the translator and the item later, so the result itself holds no
 * translated text.
 */
import type { TFunction } from "i18next";
import { diffInDays, formatFromNow, isBefore } from "../../../core/dates/dates";
import { OrderStatus } from "../../../core/graphql/types.generated";
import type { KitIconName } from "../../../ui/icons/KitIcon";
import type { OrderOfferFragment } from "./OrdersData.generated";

const expireSoonDays = 30;

/** In the order in which their chips stand; three of them are no status of the API. */
const orderCartStatusOrder = [
  OrderStatus.Processing,
  OrderStatus.DeliveredPartial,
  "EXPIRE_SOON",
  "EXPIRED",
  "ARCHIVED",
  OrderStatus.RefundedFull,
  OrderStatus.RefundedPartial,
] as const;
/**
 * Taken from the list, so that a new entry does not compile until it has both a chip and a
 * condition.
 */
type Entry = (typeof orderCartStatusOrder)[number];

/**
 * These get a chip but never the banner: an item partly delivered and soon over shows two chips
 * and no banner.
 */
const nonBannerOrderStatuses: readonly Entry[] = ["EXPIRE_SOON", OrderStatus.DeliveredPartial];

export interface OrderStatusChip {
  key:
    | "archived"
    | "deliveredPartial"
    | "expired"
    | "expireSoon"
    | "processing"
    | "refundedFull"
    | "refundedPartial";
  style: string;
  icon: KitIconName;
  /** Takes the texts under "components.OrderCartStatus". */
  label: (t: TFunction, item: OrderOfferFragment) => string;
}

const refunded = { style: "bg-success-lighter text-success", icon: "Refund2Outline" } as const;

const chips: Record<Entry, OrderStatusChip> = {
  PROCESSING: {
    key: "processing",
    style: "bg-neutral-darkest/75 text-white",
    icon: "PendingOutline",
    label: (t) => t("processing"),
  },
  DELIVERED_PARTIAL: {
    key: "deliveredPartial",
    style: "bg-yellow text-neutral-darkest",
    icon: "InfoCircleOutline",
    // With 5 ordered and 2 delivered the count is 3.
    label: (t, { quantity, productArticlePagination }) =>
      t("partiallyDeliveredWithRemaining", {
        count: quantity - productArticlePagination.totalCount,
      }),
  },
  EXPIRE_SOON: {
    key: "expireSoon",
    style: "bg-warning-lighter text-warning",
    icon: "WarningTriangleOutline",
    // This chip is chosen only when expiresSoon held, so there is a date to format.
    label: (t, { closestProductArticleExpiration }) =>
      t("expireSoon", { date: formatFromNow(closestProductArticleExpiration, true) }),
  },
  EXPIRED: {
    key: "expired",
    style: "bg-neutral-lighter text-neutral-dark",
    icon: "ClockOutline",
    label: (t, { countProductArticlesExpired: count }) => t("expired", { count }),
  },
  ARCHIVED: {
    key: "archived",
    style: "bg-neutral-medium text-white",
    icon: "ArchiveOutline",
    label: (t, { countProductArticlesArchived: count }) => t("archivedItem", { count }),
  },
  REFUNDED_FULL: { key: "refundedFull", ...refunded, label: (t) => t("refundedItem") },
  REFUNDED_PARTIAL: { key: "refundedPartial", ...refunded, label: (t) => t("refundedPartial") },
};

/**
 * Without an expiry this is false before any dates are compared, and an expiry already past is not
 * "soon". The limit itself counts: 30 days pass, 31 do not.
 */
const expiresSoon = (expiry: Date | null, now: Date) =>
  expiry !== null && isBefore(now, expiry) && diffInDays(expiry, now) <= expireSoonDays;

export interface OrderItemStatuses {
  statuses: OrderStatusChip[];
  /**
   * Undefined when no chip holds, or just those that are kept off the banner.
   */
  banner: OrderStatusChip | undefined;
  /**
   * True when all delivered articles are archived, when all are expired, or when a full refund
   * followed a delivery.
   */
  isDisable: boolean;
  offerType: OrderOfferFragment["offer"]["__typename"];
}

/** What an order item says about itself: its chips, the one across its corner, and if it is over. */
export const computeOrderItemStatuses = (
  item: OrderOfferFragment,
  now = new Date(),
): OrderItemStatuses => {
  const { status, quantity } = item;
  const delivered = item.productArticlePagination.totalCount;
  // Without the check for zero, an item with nothing delivered would count as wholly archived and
  // wholly expired, since 0 equals 0.
  const isWhole = (count: number) => delivered > 0 && count === delivered;
  const isArchived = isWhole(item.countProductArticlesArchived);
  const isExpired = isWhole(item.countProductArticlesExpired);

  // Several conditions can hold at once: a full refund with 0 of 2 delivered is both PROCESSING
  // and REFUNDED_FULL.
  const holds: Record<Entry, boolean> = {
    PROCESSING: status === "PROCESSING" || (delivered === 0 && quantity > 0),
    DELIVERED_PARTIAL: status === "DELIVERED_PARTIAL",
    EXPIRE_SOON: expiresSoon(item.closestProductArticleExpiration, now),
    // Put away says more than expired.
    EXPIRED: isExpired && !isArchived,
    ARCHIVED: isArchived,
    REFUNDED_FULL: status === "REFUNDED_FULL",
    REFUNDED_PARTIAL: status === "REFUNDED_PARTIAL",
  };
  // Filtering the ordered list, not the keys of holds, is what gives the chips their order.
  const shown = orderCartStatusOrder.filter((entry) => holds[entry]);
  // The first entry allowed wins, so processing goes before refundedFull.
  const banner = shown.find((entry) => !nonBannerOrderStatuses.includes(entry));

  return {
    statuses: shown.map((entry) => chips[entry]),
    banner: banner && chips[banner],
    isDisable: isArchived || isExpired || (status === "REFUNDED_FULL" && delivered > 0),
    offerType: item.offer.__typename,
  };
};

/** A cancelled order keeps its articles from being used. */
export const canDownloadArticles = (status: OrderStatus, deliveredCount: number) =>
  status !== "CANCELED" && deliveredCount > 0;
