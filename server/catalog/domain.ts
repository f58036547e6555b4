import type { Domain } from "../domain";
import { actionResolvers } from "./resolvers/actions";
import { campaignResolvers } from "./resolvers/campaigns";
import { categoryResolvers } from "./resolvers/categories";
import { offerResolvers } from "./resolvers/offers";
import { showcaseResolvers } from "./resolvers/showcase";
import { seedCatalog } from "./seed/seed";

/** What can be bought, and where it is shown. */
export const catalog: Domain = {
  resolvers: [
    actionResolvers,
    campaignResolvers,
    categoryResolvers,
    offerResolvers,
    showcaseResolvers,
  ],
  withoutOwner: [
    "campaignId",
    "campaignSelectionId",
    "categoryId",
    "offerId",
    "productVariantId",
    "highlightableId",
  ],
  seed: seedCatalog,
};
