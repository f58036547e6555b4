/*
 * Turns a list of articles into download entries, in one form for a dropdown and in another for a
 * drawer. Both forms take the same props, label an entry through the local ArticleName and report
 * a press by passing the article's id to onDownload. Fetching the list and doing the download are
 * left to the caller.
 */
import { useTranslation } from "react-i18next";
import { isPast } from "../../../core/dates/dates";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { DropdownMenuEntry } from "../../../ui/overlays/DropdownMenuEntry";
import type { OrderItemStatuses } from "../orders-data/orderStatuses";
import type { OrderCartDownloadProductArticleFragment } from "./OrderCartDownload.generated";
import { OrderDrawerEntry } from "./OrderDrawerEntry";

interface OrderCartDownloadItemsProps {
  /**
   * Undefined falls back to an empty list in both forms, so nothing is drawn before the articles
   * are there.
   */
  productArticles: readonly OrderCartDownloadProductArticleFragment[] | undefined;
  onDownload: (articleId: string) => void;
  offerType: OrderItemStatuses["offerType"];
}

interface ArticleNameProps extends Pick<OrderCartDownloadItemsProps, "offerType"> {
  article: OrderCartDownloadProductArticleFragment;
  /**
   * Counted from 1 by the place in the list: the entry at index 2 is number 3. Another order of
   * the list therefore renumbers the entries.
   */
  number: number;
}

/**
 * ArticleName.tsx holds a component with the same texts and marks, so a change of wording concerns
 * both.
 */
const ArticleName = ({ article, number, offerType }: ArticleNameProps) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCartDownloadMenuItem" });
  const { archivedAt, expiresAt } = article;
  // Null means that the article has no expiry date, and isPast isn't asked then.
  const isExpired = expiresAt !== null && isPast(expiresAt);
  // Archived comes first, so an expired article that was put away is marked as archived.
  const mark = archivedAt ? t("archived") : isExpired && t("expired");
  return (
    <>
      {t(offerType === "OfferTicket" ? "ticket" : "card", { count: number })}
      {mark && <span className="font-normal text-neutral-medium"> {mark}</span>}
    </>
  );
};

/** The articles to download, as entries of a dropdown menu. */
export const OrderCartDownloadMenuItem = ({
  productArticles = [],
  onDownload,
  offerType,
}: OrderCartDownloadItemsProps) =>
  productArticles.map((article, i) => (
    <DropdownMenuEntry key={article.id} onSelect={() => onDownload(article.id)}>
      <KitIcon name="DownloadOutline" className="shrink-0" />
      <span>
        <ArticleName article={article} number={i + 1} offerType={offerType} />
      </span>
    </DropdownMenuEntry>
  ));

/** The same as buttons of a drawer. */
export const OrderCartDownloadDrawerItem = ({
  productArticles = [],
  onDownload,
  offerType,
}: OrderCartDownloadItemsProps) =>
  productArticles.map((article, i) => (
    <OrderDrawerEntry
      key={article.id}
      icon="DownloadOutline"
      onClick={() => onDownload(article.id)}
    >
      <ArticleName article={article} number={i + 1} offerType={offerType} />
    </OrderDrawerEntry>
  ));
