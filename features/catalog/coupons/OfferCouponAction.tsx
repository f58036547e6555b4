import { useState } from "react";
import type { OfferItemFragment } from "../campaign-page/CampaignPage.generated";
import { expiryDate } from "../offer-presentation/isOfferExpired";
import { OfferExpiration } from "../offer-presentation/OfferExpiration";
import { CouponClaimable } from "./CouponClaimable";
import { CouponLink } from "./CouponLink";
import { CouponPublic } from "./CouponPublic";
import { codeEnd, currentCode } from "./currentCode";

type CouponOffer = Extract<
  OfferItemFragment,
  { __typename: "OfferCouponClaimable" | "OfferCouponPublic" | "OfferUrl" }
>;

interface OfferCouponActionProps {
  offer: CouponOffer;
  offerExpired: boolean;
  queryID: string | undefined;
  campaignId: string;
}

const codeOf = (offer: CouponOffer, now: number) => {
  if (offer.__typename === "OfferUrl") return null;
  return offer.__typename === "OfferCouponPublic" ? offer.coupon?.value : currentCode(offer, now);
};

/** A code of one's own often ends long before the offer. */
const lastDay = (offer: CouponOffer, hasCode: boolean): Date | null => {
  const end = expiryDate(offer);
  const ownEnd = hasCode && offer.__typename === "OfferCouponClaimable" ? codeEnd(offer) : null;
  return ownEnd && (!end || ownEnd < end) ? ownEnd : end;
};

export const OfferCouponAction = ({
  offer,
  offerExpired,
  queryID,
  campaignId,
}: OfferCouponActionProps) => {
  // A code that runs out while the person reads it stays in sight.
  const [openedAt] = useState(() => Date.now());
  const page = { campaignId, queryID };
  const code = codeOf(offer, openedAt);
  const [hadCode] = useState(Boolean(code));
  if (offer.__typename === "OfferUrl") return <CouponLink offer={offer} {...page} />;
  const end = lastDay(offer, Boolean(code));

  return (
    <div className="flex flex-col gap-4 pt-2.5">
      {code && (
        <CouponPublic
          couponValue={code}
          offerUrl={offer.url?.href}
          expired={offerExpired}
          isNew={!hadCode}
          {...page}
        />
      )}
      {!code && offer.__typename === "OfferCouponClaimable" && (
        <CouponClaimable offer={offer} expired={offerExpired} {...page} />
      )}
      {end && <OfferExpiration offer={offer} date={end} />}
    </div>
  );
};
