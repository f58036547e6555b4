/*
 * Claims a coupon code for one offer and tells the viewer how it went. `claim` starts the
 * mutation, hands its pending answer to `copyText`, then either reports through `announce` or
 * sorts out the error. The mutation's cache update and the read in `hasCodeAlready` meet in the
 * same stored offer fragment, so a code counts as held whether this claim or a later refetch put
 * it there.
 */
import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { copyText } from "../../../core/platform/copyText";
import { useSearchInsights } from "../search-index/useSearchInsights";
import { claimIntervalText } from "./claimIntervalText";
import { currentCode } from "./currentCode";
import {
  CouponClaimableFragmentDoc,
  useCouponClaimableClaimMutation,
  type CouponClaimableFragment,
} from "./Coupons.generated";

const text = (key: string, values?: Record<string, string>) =>
  i18next.t(`campaignDetails.offers.offer.toast.${key}`, values);

interface Claim {
  offer: CouponClaimableFragment;
  campaignId: string;
  queryID: string | undefined;
  onOutOfClaims: () => void;
}

/** Takes a code for the viewer. False: it failed, which was shown, and may be tried again. */
export const useClaimCode = ({ offer, campaignId, queryID, onOutOfClaims }: Claim) => {
  const client = useApolloClient();
  const attempt = useAttempt();
  const { convertedObjectIds } = useSearchInsights();
  const [claimCode, { loading }] = useCouponClaimableClaimMutation({
    variables: { offerId: offer.id },
    // The offer keeps its new code, so that it is found again when the person comes back.
    update: (cache, { data }) => {
      // An answer without a value leaves the cache alone; `claim` sees the same missing value and
      // shows the failure.
      const coupon = data?.couponClaimableClaim?.claimedCoupon;
      if (!coupon?.value) return;
      // `nodes` is replaced by the new coupon alone because `currentCode` reads only `nodes[0]`,
      // while `totalCount` goes up by one for the check in `isOutOfClaims`.
      cache.updateFragment(
        { id: cache.identify(offer), fragment: CouponClaimableFragmentDoc },
        (stored: CouponClaimableFragment | null) =>
          stored && {
            ...stored,
            viewerClaimedCouponsPagination: {
              ...stored.viewerClaimedCouponsPagination,
              totalCount: stored.viewerClaimedCouponsPagination.totalCount + 1,
              nodes: [coupon],
            },
          },
      );
    },
  });

  const announce = async (copying: Promise<boolean>) => {
    convertedObjectIds({
      eventName: `Coupon Claimed${queryID ? " After Search" : ""}`,
      objectIDs: [campaignId],
      queryID,
    });
    // The code is already claimed here, so a refused copy gives a plain notice and not an error.
    if (await copying)
      toast.success(
        text("codeGeneratedAndCopied", {
          humanTimeInterval: claimIntervalText(offer.claimInterval),
        }),
      );
    else toast.info(text("copyRefused"));
  };

  /** A refusal may mean that the code was taken on another device: then it is shown after all. */
  const hasCodeAlready = async (error: unknown) => {
    // Without an answer, the screens have been read anew already.
    if (graphqlErrorsOf(error).length) await refetchedShown(client, ["CampaignOffers"]);
    // Read after the refetch, and from the cache instead of `offer`, which still holds what was
    // rendered before the claim.
    const stored = client.cache.readFragment<CouponClaimableFragment>({
      id: client.cache.identify(offer),
      fragment: CouponClaimableFragmentDoc,
    });
    return stored !== null && currentCode(stored, Date.now()) !== null;
  };

  const claim = async (): Promise<boolean> => {
    const fail = () => toast.error(text("couponClaimableClaimError"));
    const answer = claimCode().then(({ data }) => data?.couponClaimableClaim?.claimedCoupon?.value);
    // Gets the promise, not the awaited code, so that copying begins before the server answers;
    // browsers may refuse a clipboard write that starts long after the press.
    const copying = copyText(answer);
    try {
      const code = await answer;
      // Not awaited: the claim counts as done without waiting for the clipboard.
      if (code) void announce(copying);
      else fail();
      return Boolean(code);
    } catch (error) {
      // Comes before any error notice, since a code that is still good turns the refusal into a
      // success.
      if (await hasCodeAlready(error)) return true;
      let isOver = false;
      const end = () => {
        isOver = true;
        onOutOfClaims();
      };
      matchApiError(error, {
        "coupon-claimable/no-claim-left": end,
        "coupon-claimable/out-of-stock": end,
        default: () =>
          graphqlErrorsOf(error).length ? fail() : toast.error(i18next.t("errors:default")),
      });
      // True when no claim is left or the stock is gone, since trying again would not help. This
      // relies on the handler having run by the time `matchApiError` returns.
      return isOver;
    }
  };
  return { claim: () => attempt(claim), loading };
};
