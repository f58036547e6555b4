import type { CampaignDetailsFragment } from "./CampaignPage.generated";

/** An allowance that lowers prices of a campaign, with what the viewer has used of it. */
export type CampaignAllowance =
  CampaignDetailsFragment["viewerDiscountSubventionsWithUsage"][number];
