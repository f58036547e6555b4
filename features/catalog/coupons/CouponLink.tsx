import { useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { Button } from "../../../ui/controls/Button";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { takeFocus } from "../../../ui/takeFocus";
import { Text } from "../../../ui/text/Text";
import { useSearchInsights } from "../search-index/useSearchInsights";
import type { CouponLinkFragment } from "./Coupons.generated";
import { usePartnerPage } from "./usePartnerPage";

interface CouponLinkProps {
  offer: CouponLinkFragment;
  campaignId: string;
  queryID: string | undefined;
}

export const CouponLink = ({ offer, campaignId, queryID }: CouponLinkProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "campaignDetails.offers.offer" });
  const { convertedObjectIds } = useSearchInsights();
  const { open, loading } = usePartnerPage({ campaignId, offerId: offer.id });
  const [blockedAddress, setBlockedAddress] = useState<string>();

  const visit = async () => {
    convertedObjectIds({
      eventName: `Offer Link Clicked${queryID ? " After Search" : ""}`,
      objectIDs: [campaignId],
      queryID,
    });
    try {
      setBlockedAddress(await open());
    } catch (error) {
      showApiError(error);
    }
  };

  if (blockedAddress)
    return (
      <div className="flex flex-col gap-2">
        <Text as="output" type="caption" className="text-neutral-dark">
          {t("windowBlocked")}
        </Text>
        <ButtonAnchor
          ref={takeFocus}
          fluid
          href={blockedAddress}
          target="_blank"
          rel="noopener noreferrer"
          iconRight="ExternalLinkOutline"
        >
          {t("goToOffer")}
        </ButtonAnchor>
      </div>
    );
  return (
    <Button fluid iconRight="ExternalLinkOutline" loading={loading} onClick={() => void visit()}>
      {t("goToOffer")}
    </Button>
  );
};
