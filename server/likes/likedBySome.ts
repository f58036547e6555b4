import type { Database } from "../database";
import { demoCompanyId } from "../people/companies";
import { createRandom, hashText } from "../random";
import { like } from "./likes";

/** Some people of the demo company like a record: of ten, about as many as told. */
export const likedBySome = (db: Database, id: string, ofTen: number): void => {
  const random = createRandom(hashText(id));
  for (const reader of db.users.where(({ companyId }) => companyId === demoCompanyId).slice(4, 90))
    if (random.next() * 10 < ofTen) like(db, reader.id, id);
};
