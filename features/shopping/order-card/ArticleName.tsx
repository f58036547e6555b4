/*
 * Renders the label of one delivered article: a translated name that carries its number, followed
 * by a paler mark if it is archived or expired.
 */
import { useTranslation } from "react-i18next";
import { isPast } from "../../../core/dates/dates";
import type { OrderItemStatuses } from "../orders-data/orderStatuses";
import type { OrderCartDownloadProductArticleFragment } from "./OrderCartDownload.generated";

interface ArticleNameProps extends Pick<OrderItemStatuses, "offerType"> {
  article: OrderCartDownloadProductArticleFragment;
  number: number;
}

/** "Card 2 (Expired)": a delivered card or ticket by its place among those of its item. */
export const ArticleName = ({ article, number, offerType }: ArticleNameProps) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCartDownloadMenuItem" });
  const { archivedAt, expiresAt } = article;
  // Archived wins over expired, so an article that is both shows a single mark. Without an expiry
  // date isPast isn't asked, and a falsy mark draws no span.
  const mark = archivedAt ? t("archived") : expiresAt && isPast(expiresAt) && t("expired");
  return (
    <>
      {t(offerType === "OfferTicket" ? "ticket" : "card", { count: number })}
      {mark && <span className="font-normal text-neutral-medium"> {mark}</span>}
    </>
  );
};
