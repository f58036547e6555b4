import { useState } from "react";
import type { OfferItemFragment } from "../campaign-page/CampaignPage.generated";
import { expiryDate } from "../offer-presentation/isOfferExpired";
import { OfferExpiration } from "../offer-presentation/OfferExpiration";
import { CouponClaimable } from "./CouponClaimable";
import { CouponLink } from "./CouponLink";
import { CouponPublic } from "./CouponPublic";
import { currentCode } from "./currentCode";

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
      {expiryDate(offer) && <OfferExpiration offer={offer} />}
    </div>
  );
};
