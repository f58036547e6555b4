import { Collection, type Entity } from "../collection";

/** Somebody likes something. Its id is made of both, so that one likes a thing once. */
export interface LikeRecord extends Entity {
  __typename: "Like";
  userId: string;
  targetId: string;
}

export const createLikeTables = () => ({ likes: new Collection<LikeRecord>() });
