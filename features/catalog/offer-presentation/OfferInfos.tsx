import { Suspense, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";
import { SubventionDiscountInfoBox } from "../prices/SubventionDiscountInfoBox";
import { OfferAvailability } from "./OfferAvailability";
import { OfferMustRead } from "./OfferMustRead";
import type { OfferInfosFragment } from "./OfferPresentation.generated";
import { OfferReduction } from "./OfferReduction";

interface OfferInfosProps {
  offer: OfferInfosFragment;
  /** Of the heading, which names the offer. */
  titleId: string;
  subventionEdge?: CampaignAllowance | undefined;
  offerExpired: boolean;
  campaignId: string;
  variantOutOfStock: boolean;
  /** What to do with the offer. */
  children: ReactNode;
}

export const OfferInfos = ({
  offer,
  titleId,
  subventionEdge,
  offerExpired,
  campaignId,
  variantOutOfStock,
  children,
}: OfferInfosProps) => {
  const { t } = useTranslation();
  return (
    <>
      <OfferReduction
        offer={offer}
        titleId={titleId}
        variantOutOfStock={variantOutOfStock}
        subventionEdge={subventionEdge}
      />
      {/* A button that stays in the window moves inside this, and never covers name and price. */}
      <div className="flex flex-col gap-4">
        {subventionEdge && <SubventionDiscountInfoBox subventionEdge={subventionEdge} />}
        {offerExpired && (
          <Text type="caption" semibold className="text-error">
            {t("campaignDetails.offers.offer.expired")}
          </Text>
        )}
        <OfferAvailability offerAvailability={offer} campaignId={campaignId} />
        {offer.descriptionHTML && <OfferMustRead html={offer.descriptionHTML} />}
        {/* All at once: a field that came later would push the button away from under a finger. */}
        <Suspense fallback={<Skeleton className="h-60 w-full" />}>{children}</Suspense>
      </div>
    </>
  );
};
