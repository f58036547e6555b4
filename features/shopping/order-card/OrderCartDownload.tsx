/*
 * Shows the menu from which the delivered articles of an order item are downloaded one by one.
 * Opening it has useMenuQuery supply the articles, and a press runs onDownload, which first gets a
 * place to show the file and then starts the download. That place is a browser tab, or in the
 * phone app a window known by its name.
 */
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { inAppBrowser } from "../../../core/platform/inAppBrowser";
import { isMobileNative } from "../../../core/platform/isMobileNative";
import { useOrderStatus } from "../orders-data/OrderStatusProvider";
import { ArticleName } from "./ArticleName";
import { OrderCartDownloadProductArticlesByOrderItemIdDocument } from "./OrderCartDownload.generated";
import { OrderMenu } from "./OrderMenu";
import { OrderDownloadProductMobileWindow } from "./orderWindow";
import { useMenuQuery } from "./useMenuQuery";
import { useOrderArticleDownload } from "./useOrderArticleDownload";

export const OrderCartDownload = ({ orderItemId }: { orderItemId: string }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCart" });
  const { isDisable, offerType } = useOrderStatus("OrderCartDownload");
  const { download } = useOrderArticleDownload();
  const { data, ...menu } = useMenuQuery(
    OrderCartDownloadProductArticlesByOrderItemIdDocument,
    { orderItemId },
    () => toast.error(t("errors.fetchFailed")),
  );
  // Stays undefined until there is an answer, which is what the loader goes by. An empty list
  // counts as loaded and gives a menu without entries.
  const productArticles = data?.orderItem?.productArticlePagination.nodes;

  // Gets the window before the download starts and hands it on: the tab itself in a browser, or
  // null and the window's name in the phone app.
  const onDownload = (articleId: string) => {
    const windowName = OrderDownloadProductMobileWindow;
    if (isMobileNative()) {
      // Not awaited: the download begins at once, and a window that fails to open is merely
      // logged.
      inAppBrowser.open({ url: "", windowName }).catch(console.error);
      return void download(articleId, null, windowName);
    }
    // Later than within the press, the browser would take it for an advertisement.
    const tab = window.open("about:blank", "_blank");
    // window.open returns null when the browser blocks the tab. Nothing is downloaded then, and
    // the toast tells why.
    if (tab) void download(articleId, tab, windowName);
    else toast.error(t("errors.popupBlocked"));
    return undefined;
  };

  return (
    <OrderMenu
      {...menu}
      loading={!productArticles}
      entries={(productArticles ?? []).map((article, i) => ({
        key: article.id,
        icon: "DownloadOutline",
        label: <ArticleName article={article} number={i + 1} offerType={offerType} />,
        onSelect: () => onDownload(article.id),
      }))}
      title={t("download")}
      className="min-w-50"
      button={{
        iconLeft: "DownloadOutline",
        color: isDisable ? "neutral" : "primary",
        // On phones it takes the rest of the row: at a till, it is what one looks for.
        className: "flex-1 md:flex-none",
        children: t("download"),
      }}
    />
  );
};
