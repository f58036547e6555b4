import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { safeUrl } from "../../../core/links/safeUrl";
import { inAppBrowser } from "../../../core/platform/inAppBrowser";
import { isMobileNative } from "../../../core/platform/isMobileNative";
import { CouponLinkUrlDocument } from "./Coupons.generated";

const windowName = "CouponLinkWindow";

interface PartnerPage {
  campaignId: string;
  offerId: string;
}

/**
 * Opens the partner's page, whose address the server gives anew each time. Gives the address when
 * the browser let no window open, for a link that the person follows themselves.
 */
export const usePartnerPage = ({ campaignId, offerId }: PartnerPage) => {
  const client = useApolloClient();
  const [loading, setLoading] = useState(false);

  const findAddress = async () => {
    const { data } = await client.query({
      query: CouponLinkUrlDocument,
      variables: { campaignId, offerId },
      fetchPolicy: "no-cache",
    });
    const offer = data?.catalog?.campaign?.offersPagination.edges[0]?.node;
    const address = offer?.__typename === "OfferUrl" && safeUrl(offer.url?.href);
    if (!address) throw new Error("Offer not found");
    return address;
  };

  const openInApp = async (): Promise<undefined> => {
    inAppBrowser.open({ url: "", windowName }).catch(console.error);
    try {
      await inAppBrowser.open({ url: await findAddress(), windowName });
    } catch (error) {
      await inAppBrowser.close().catch(() => {});
      throw error;
    }
  };

  const openInTab = async (): Promise<string | undefined> => {
    // Before the address is known: later the browser would take it for an unwanted window.
    const opened = window.open();
    if (opened) opened.opener = null;
    try {
      const address = await findAddress();
      if (!opened || opened.closed) return address;
      opened.location.replace(address);
      return undefined;
    } catch (error) {
      opened?.close();
      throw error;
    }
  };

  const open = async () => {
    setLoading(true);
    try {
      return await (isMobileNative() ? openInApp() : openInTab());
    } finally {
      setLoading(false);
    }
  };
  return { open, loading };
};
