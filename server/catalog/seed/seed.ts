import type { Database } from "../../database";
import { createRandom } from "../../random";
import { seedCampaigns } from "./campaigns";
import { seedCardCampaign } from "./cardCampaign";
import { seedDraftCampaign } from "./draftCampaign";
import { seedHighlights } from "./highlights";

/** The same catalogue at each start, but for dates near `now`. Needs the companies and their people. */
export const seedCatalog = (db: Database, now: Date): void => {
  const random = createRandom(4107);
  const shelves = seedCampaigns(db, random, now);
  seedHighlights(db, random, now, shelves);
  seedCardCampaign(db, now);
  seedDraftCampaign(db, now);
};
