/*
 * Shows a menu in which each delivered article of an order item is a switch between archived and
 * not. The articles come from useMenuQuery, and a press goes to useArchiveToggle. The button's own
 * text and icon depend on the item's statuses instead, so they are right before the menu has read
 * anything.
 */
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useOrderStatus } from "../orders-data/OrderStatusProvider";
import { OrderCartArchiveArchivedProductArticlesDocument } from "./OrderCartArchive.generated";
import { OrderMenu } from "./OrderMenu";
import { useArchiveToggle } from "./useArchiveToggle";
import { useMenuQuery } from "./useMenuQuery";

interface OrderCartArchiveProps {
  totalCountProductArticles?: number;
  orderItemId: string;
}

export const OrderCartArchive = ({
  totalCountProductArticles = 0,
  orderItemId,
}: OrderCartArchiveProps) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCartArchive" });
  const { statuses, offerType } = useOrderStatus("OrderCartArchive");
  // What the hook returns besides data is spread into OrderMenu, and its isOpen also tells
  // useArchiveToggle when the menu closes.
  const { data, ...menu } = useMenuQuery(
    OrderCartArchiveArchivedProductArticlesDocument,
    { orderItemId },
    (error) => {
      console.error(error);
      toast.error(t("errors.getProductArticlesFailed"));
    },
  );
  const toggle = useArchiveToggle(menu.isOpen);

  const articles = data?.orderItem?.productArticlePagination.nodes ?? [];
  // Taken from the item's statuses and not counted from articles, which is empty until the query
  // has answered.
  const areAllArchived = statuses.some(({ key }) => key === "archived");
  const text = areAllArchived ? t("archived", { count: totalCountProductArticles }) : t("archive");
  const name = offerType === "OfferTicket" ? "archiveTicket" : "archiveCard";

  return (
    <OrderMenu
      {...menu}
      loading={!articles.length}
      entries={articles.map((article, i) => ({
        key: article.id,
        icon: article.archivedAt ? "CheckCircleOutline" : "ArchiveOutline",
        label: t(name, { count: i + 1 }),
        checked: Boolean(article.archivedAt),
        // The whole article is handed over, as the toggle needs its archivedAt besides the id.
        onSelect: () => void toggle(article),
      }))}
      title={text}
      align="start"
      className="min-w-73"
      button={{
        color: "inverse",
        iconLeft: areAllArchived ? "CheckCircleOutline" : "ArchiveOutline",
        className: "border-neutral-light",
        children: text,
      }}
    />
  );
};
