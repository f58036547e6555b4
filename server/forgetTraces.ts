import type { Database } from "./database";

/** Removes what tells of records that are gone: their pins, likes and news, and the posts about them. */
export const forgetTraces = (db: Database, goneIds: readonly string[]): void => {
  const gone = new Set(goneIds);
  for (const post of db.publications.where(({ targetId }) => gone.has(targetId ?? ""))) {
    db.publications.remove(post.id);
    gone.add(post.id);
  }
  for (const table of [db.highlights, db.likes, db.notifications])
    for (const { id, targetId } of table.all())
      if (targetId && gone.has(targetId)) table.remove(id);
};
