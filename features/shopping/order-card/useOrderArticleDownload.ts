import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { safeUrl } from "../../../core/links/safeUrl";
import { saveFile } from "../../../core/links/saveFile";
import { toast } from "../../../core/notices/toasts";
import { inAppBrowser } from "../../../core/platform/inAppBrowser";
import { isMobileNative } from "../../../core/platform/isMobileNative";
import { OrderItemProductArticleDocument } from "./OrderArticleDownload.generated";

/** Shows a delivered card or ticket, and saves it when it is a file. */
export const useOrderArticleDownload = () => {
  const { t } = useTranslation("orders-v2");
  const client = useApolloClient();
  const { track } = useTracking();

  // Addresses expire: each download asks for a fresh one.
  const findArticle = async (productArticleId: string) => {
    const { data } = await client.query({
      query: OrderItemProductArticleDocument,
      variables: { productArticleId },
      fetchPolicy: "no-cache",
    });
    const address = safeUrl(data?.productArticle?.file?.url ?? data?.productArticle?.url?.href);
    if (!address) throw new Error("No URL found");
    return { address, savedFrom: data?.productArticle?.file?.savedFrom };
  };

  const fail = (error: unknown) => {
    console.error(error);
    toast.error(t("components.OrderCart.errors.downloadFailed"));
  };

  const openInApp = async (articleId: string, windowName: string) => {
    try {
      const { address: url } = await findArticle(articleId);
      await inAppBrowser.open({ url, windowName, presentationStyle: "popover" });
    } catch (error) {
      await inAppBrowser.close().catch(() => {});
      fail(error);
    }
  };

  const openInTab = async (articleId: string, tab: Window) => {
    try {
      const { address, savedFrom } = await findArticle(articleId);
      // Partners' pages must not reach back to this one.
      tab.opener = null;
      tab.location.replace(address);
      saveFile(savedFrom);
    } catch (error) {
      tab.close();
      fail(error);
    }
  };

  /** Browsers need a tab that was opened within the press, the phone app the name of its window. */
  const download = async (articleId: string, openedWindow: Window | null, windowName: string) => {
    track("u_orders_orders-article_download");
    if (isMobileNative()) await openInApp(articleId, windowName);
    else if (openedWindow) await openInTab(articleId, openedWindow);
    else fail("no openedWindow for web browser");
  };

  return { download };
};
