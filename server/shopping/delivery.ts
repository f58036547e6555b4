import { endOfParisDay, parisDay } from "../parisDay";
import { hashText } from "../random";
import { drawVoucher } from "./documents";
import type { OrderItemRecord, OrderRecord } from "./records";
import type { Shop } from "./shop";

const day = 24 * 60 * 60 * 1000;

/** A dated ticket is good on its day, a card from the day on which it was bought; both to midnight. */
const expiryOf = ({ variant, metadata, createdAt }: OrderItemRecord): string | null => {
  const { expiresAt, expiresInDays } = variant.product;
  if (metadata.date) return endOfParisDay(metadata.date);
  const last =
    expiresInDays === null ? expiresAt : new Date(Date.parse(createdAt) + expiresInDays * day);
  return last && endOfParisDay(parisDay(last));
};

/** Some partners show their cards on pages of their own. */
const isOnPage = ({ variant }: OrderItemRecord) =>
  variant.product.type === "GIFT_CARD" && hashText(variant.product.brand.id) % 5 === 0;

/** Delivers the articles of a line that have not come yet, up to a number of them. */
export const deliverItem = (shop: Shop, item: OrderItemRecord, upTo = item.quantity): void => {
  const { db, now, uploads } = shop;
  const delivered = db.productArticles.where(({ orderItemId }) => orderItemId === item.id).length;
  for (let index = delivered; index < upTo; index += 1) {
    const id = `article-${item.id}-${index + 1}`;
    const article = db.productArticles.insert({
      __typename: "ProductArticle",
      id,
      companyId: null,
      userId: item.userId,
      orderItemId: item.id,
      fileId: isOnPage(item) ? null : `file-${id}`,
      page: isOnPage(item) ? "/dev/outside/gift-card" : null,
      expiresAt: expiryOf(item),
      archivedAt: null,
    });
    if (article.fileId)
      uploads.keep(
        {
          id: article.fileId,
          originalName: `${item.offer.brand.name} ${index + 1}.pdf`,
          mimetype: "application/pdf",
          type: "PRODUCT_ARTICLE",
          createdAt: now().toISOString(),
          companyId: null,
          userId: item.userId,
        },
        drawVoucher(item, article, index),
      );
  }
  item.status = upTo < item.quantity ? "DELIVERED_PARTIAL" : "DELIVERED_FULL";
};

/** The partner sends what was ordered, unless the order has been cancelled meanwhile. */
export const deliver = (shop: Shop, order: OrderRecord): void => {
  if (order.status !== "PROCESSING") return;
  for (const item of shop.db.orderItems.where(({ orderId }) => orderId === order.id))
    deliverItem(shop, item);
  order.status = "DELIVERED_FULL";
};
