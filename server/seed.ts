import { seedAllowances } from "./allowances/seed/seed";
import { seedCatalog } from "./catalog/seed/seed";
import type { Database } from "./database";
import { seedPictureStock } from "./files/stock";
import type { Uploads } from "./files/uploads";
import { seedNotifications } from "./notifications/seed";
import { seedPeople } from "./people/seed";
import { seedShopping } from "./shopping/seed/seed";

/** Fills the tables with a believable company, the same every time but for dates near `now`. */
export const seed = (db: Database, now: Date, uploads: Uploads): void => {
  seedPeople(db, now);
  seedCatalog(db, now);
  seedPictureStock(db, now);
  seedAllowances(db, now);
  seedShopping(db, now, uploads);
  seedNotifications(db, now);
};
