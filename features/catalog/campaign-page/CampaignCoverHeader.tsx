import { CampaignCategoriesLabel } from "./CampaignCategoriesLabel";
import { CampaignCoverBanner } from "./CampaignCoverBanner";
import type { CampaignCoverFragment } from "./CampaignPage.generated";

interface CampaignCoverHeaderProps {
  campaign: CampaignCoverFragment | undefined;
  loading: boolean;
}

export const CampaignCoverHeader = ({ campaign, loading }: CampaignCoverHeaderProps) => (
  <CampaignCoverBanner
    loading={loading}
    cover={campaign?.cover}
    title={campaign?.brand.name}
    subtitle={campaign && <CampaignCategoriesLabel campaign={campaign} />}
  />
);
