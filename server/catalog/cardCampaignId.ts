import { stableId } from "./stableId";

/** The campaign that presents the payment card; a setting leads there. */
export const cardCampaignId = stableId("campaign of the payment card");
