import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import type { CampaignCategoriesFragment } from "./CampaignPage.generated";
import { categoriesLine } from "./categoriesLine";

interface CampaignCategoriesLabelProps {
  campaign: CampaignCategoriesFragment;
  className?: string;
}

export const CampaignCategoriesLabel = ({ campaign, className }: CampaignCategoriesLabelProps) => (
  <Text type="note" semibold className={cn("tracking-widest uppercase", className)}>
    {categoriesLine(campaign)}
  </Text>
);
