import { useState } from "react";
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { Loader } from "../../../ui/controls/Loader";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { claimIntervalText } from "./claimIntervalText";
import { CouponBox } from "./CouponBox";
import type { CouponClaimableFragment, OfferCouponActionFragment } from "./Coupons.generated";
import { isOutOfClaims } from "./currentCode";
import { SeeOfferLink } from "./SeeOfferLink";
import { useClaimCode } from "./useClaimCode";

interface CouponClaimableProps {
  offer: CouponClaimableFragment & Pick<OfferCouponActionFragment, "url">;
  expired: boolean;
  campaignId: string;
  queryID: string | undefined;
}

/** A code that is only made, and starts to run, when the person asks for it. */
export const CouponClaimable = ({ offer, expired, campaignId, queryID }: CouponClaimableProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "campaignDetails.offers.offer" });
  const [outOfClaims, setOutOfClaims] = useState(() => isOutOfClaims(offer));
  const [asks, setAsks] = useState(false);
  const { claim, loading } = useClaimCode({
    offer,
    campaignId,
    queryID,
    onOutOfClaims: () => setOutOfClaims(true),
  });
  const humanTimeInterval = claimIntervalText(offer.claimInterval);

  return (
    <div className="flex flex-wrap items-center gap-3">
      <CouponBox
        label={
          outOfClaims ? (
            <span className="text-error">{t("couponClaimableOutOfStock")}</span>
          ) : (
            <>
              {t("couponClaimableGenerateCode")} <strong>{humanTimeInterval}</strong>
            </>
          )
        }
      >
        <Text aria-hidden bold className="min-w-0 flex-1 tracking-wide blur-[5px] select-none">
          COUPON
        </Text>
        {outOfClaims && (
          <Text type="caption" className="pr-2 text-neutral-dark">
            {t("couponComingBackSoon")}
          </Text>
        )}
        {!outOfClaims && loading && <Loader size="medium" className="mx-3" />}
        {!outOfClaims && !loading && (
          <Tooltip label={t("tooltip.generateCode")} placement="top" disabled={expired}>
            <IconButton
              icon="EyeOnOutline"
              color="primary"
              label={t("tooltip.generateCode")}
              disabled={expired}
              onClick={() => setAsks(true)}
            />
          </Tooltip>
        )}
      </CouponBox>
      <SeeOfferLink
        href={offer.url?.href}
        disabled={outOfClaims || expired}
        campaignId={campaignId}
        queryID={queryID}
      />
      <AlertDialog
        opened={asks}
        onOpenChange={setAsks}
        title={t("confirmationModal.couponClaimableClaimTitle")}
        description={t("confirmationModal.couponClaimableDescription", { humanTimeInterval })}
        descriptionHidden
        confirmText={t("confirmationModal.buttons.generate")}
        onConfirm={claim}
      >
        <Text>{t("confirmationModal.couponClaimableClaimWarning", { humanTimeInterval })}</Text>
      </AlertDialog>
    </div>
  );
};
