/*
 * Asks the server for an offer's link and has `openFoundPage` show it. `open` passes `findAddress`
 * on as a function, so the opener decides when the query runs, and an error from it comes back
 * through `open` to the caller.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { openFoundPage } from "../../../core/links/openFoundPage";
import { safeUrl } from "../../../core/links/safeUrl";
import { CouponLinkUrlDocument } from "./Coupons.generated";

interface PartnerPage {
  campaignId: string;
  offerId: string;
}

/** Opens the partner's page, whose address the server gives anew each time. */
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
    // Another kind of offer, a missing link and an address that `safeUrl` turns down all end in
    // the same error.
    const address = offer?.__typename === "OfferUrl" && safeUrl(offer.url?.href);
    if (!address) throw new Error("Offer not found");
    return address;
  };

  const open = async () => {
    setLoading(true);
    try {
      return await openFoundPage("CouponLinkWindow", findAddress);
    } finally {
      // Runs after a failure too, so that the button does not stay busy.
      setLoading(false);
    }
  };
  return { open, loading };
};
