import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { isNativePlatform } from "../../../core/platform/bridge";
import { copyText } from "../../../core/platform/copyText";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { takeFocus } from "../../../ui/takeFocus";
import { Text } from "../../../ui/text/Text";
import { useSearchInsights } from "../search-index/useSearchInsights";
import { CouponBox } from "./CouponBox";
import { SeeOfferLink } from "./SeeOfferLink";
import { useCopiedMark } from "./useCopiedMark";

interface CouponPublicProps {
  couponValue: string;
  offerUrl: string | null | undefined;
  expired: boolean;
  /** It was made just now: the keyboard goes on from here. */
  isNew: boolean;
  queryID: string | undefined;
  campaignId: string;
}

/** A code to use at the partner's. */
export const CouponPublic = ({
  couponValue,
  offerUrl,
  expired,
  isNew,
  queryID,
  campaignId,
}: CouponPublicProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "campaignDetails.offers" });
  const { convertedObjectIds } = useSearchInsights();
  const { copied, markCopied } = useCopiedMark();

  const copy = async () => {
    if (!(await copyText(couponValue))) return toast.error(t("offer.toast.copyRefused"));
    toast.success(t("offer.toast.codeCopied"));
    markCopied();
    convertedObjectIds({
      eventName: `Coupon Public Copied${queryID ? " After Search" : ""}`,
      objectIDs: [campaignId],
      queryID,
    });
  };

  return (
    <div className="flex flex-wrap items-center gap-3">
      <CouponBox label={t("types.discountCode")}>
        <Text bold className="min-w-0 flex-1 truncate tracking-wide select-all">
          {couponValue}
        </Text>
        <Tooltip
          label={t("offer.tooltip.copyCode")}
          placement="top"
          disabled={expired || isNativePlatform()}
        >
          <IconButton
            icon={copied ? "CheckCircleSolid" : "FileDuplicateOutline"}
            color={copied ? "success" : "neutral"}
            label={t("offer.tooltip.copyCode")}
            disabled={expired}
            ref={isNew ? takeFocus : undefined}
            onClick={() => void copy()}
          />
        </Tooltip>
      </CouponBox>
      <SeeOfferLink href={offerUrl} disabled={expired} campaignId={campaignId} queryID={queryID} />
    </div>
  );
};
