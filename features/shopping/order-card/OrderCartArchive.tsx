import { Menu } from "@base-ui/react/menu";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { useOrderStatus } from "../orders-data/OrderStatusProvider";
import { OrderCartArchiveArchivedProductArticlesDocument } from "./OrderCartArchive.generated";
import { OrderDrawerEntry } from "./OrderDrawerEntry";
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
  const areAllArchived = statuses.some(({ key }) => key === "archived");
  const text = areAllArchived ? t("archived", { count: totalCountProductArticles }) : t("archive");
  const name = offerType === "OfferTicket" ? "archiveTicket" : "archiveCard";

  return (
    <OrderMenu
      {...menu}
      loading={!articles.length}
      title={text}
      align="start"
      className="min-w-73"
      button={{
        color: "inverse",
        iconLeft: areAllArchived ? "CheckCircleOutline" : "ArchiveOutline",
        className: "border-neutral-light",
        children: text,
      }}
    >
      {(isDrawer) =>
        articles.map(({ id, archivedAt }, i) => {
          const icon = archivedAt ? "CheckCircleOutline" : "ArchiveOutline";
          const label = t(name, { count: i + 1 });
          return isDrawer ? (
            <OrderDrawerEntry
              key={id}
              icon={icon}
              aria-pressed={Boolean(archivedAt)}
              onClick={() => void toggle(id)}
            >
              {label}
            </OrderDrawerEntry>
          ) : (
            <Menu.CheckboxItem
              key={id}
              checked={Boolean(archivedAt)}
              onCheckedChange={() => void toggle(id)}
              className="menu-item menu-item--entry data-checked:text-primary-dark"
            >
              <KitIcon name={icon} className="shrink-0" />
              {label}
            </Menu.CheckboxItem>
          );
        })
      }
    </OrderMenu>
  );
};
