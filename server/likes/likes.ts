/*
 * Stores each like under an id joined from user and target, so that adding, removing and asking go
 * straight to one record without a search.
 */
import type { Database } from "../database";

const likeId = (userId: string, targetId: string) => `${userId} ${targetId}`;

export const like = (db: Database, userId: string, targetId: string): void => {
  const id = likeId(userId, targetId);
  // A second like finds the first and leaves it as it is.
  if (!db.likes.get(id)) db.likes.insert({ __typename: "Like", id, userId, targetId });
};

export const unlike = (db: Database, userId: string, targetId: string): void => {
  db.likes.remove(likeId(userId, targetId));
};

export const isLikedBy = (db: Database, userId: string | undefined, targetId: string): boolean =>
  userId !== undefined && db.likes.get(likeId(userId, targetId)) !== undefined;
