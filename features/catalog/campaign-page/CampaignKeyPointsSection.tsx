import { useTranslation } from "react-i18next";
import { CampaignKeyPointsBlock } from "./CampaignKeyPointsBlock";
import type { CampaignKeyPointsFragment } from "./CampaignPage.generated";
import { offerTypeLabel } from "./offerTypeLabel";

interface CampaignKeyPointsSectionProps {
  campaign: CampaignKeyPointsFragment;
  hasRemainingDiscountSubventions: boolean;
}

export const CampaignKeyPointsSection = ({
  campaign,
  hasRemainingDiscountSubventions,
}: CampaignKeyPointsSectionProps) => {
  const { t } = useTranslation();
  const labels = campaign.offersPagination.nodes.map(({ __typename }) =>
    offerTypeLabel(__typename, t),
  );
  return (
    <CampaignKeyPointsBlock
      title={t("campaignDetails.details")}
      // Both kinds of promo codes have one label.
      offerTypeTags={[...new Map(labels.map((label) => [label.text, label])).values()]}
      subventionTag={
        hasRemainingDiscountSubventions
          ? { icon: "SparksOutline", text: t("common:subsidized") }
          : undefined
      }
    />
  );
};
