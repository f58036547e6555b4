import { seedAllowances } from "./allowances/seed/seed";
import { seedCatalog } from "./catalog/seed/seed";
import type { Database } from "./database";
import { seedPictureStock } from "./files/stock";
import { seedPeople } from "./people/seed";

/** Fills the tables with a believable company, the same every time but for dates near `now`. */
export const seed = (db: Database, now: Date): void => {
  seedPeople(db, now);
  seedCatalog(db, now);
  seedPictureStock(db, now);
  seedAllowances(db, now);
};
