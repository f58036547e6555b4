import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { safeUrl } from "../../../core/links/safeUrl";
import { CouponLinkUrlDocument } from "./Coupons.generated";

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

  const open = async (): Promise<string | undefined> => {
    // Before the address is known: later the browser would take it for an unwanted window.
    const opened = window.open();
    if (opened) opened.opener = null;
    setLoading(true);
    try {
      const address = await findAddress();
      if (!opened || opened.closed) return address;
      opened.location.replace(address);
      return undefined;
    } catch (error) {
      opened?.close();
      throw error;
    } finally {
      setLoading(false);
    }
  };
  return { open, loading };
};
