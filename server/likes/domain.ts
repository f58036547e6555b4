/*
 * Lets a signed-in viewer like or unlike articles, company documents and publications, and tells
 * for each of them whether the viewer likes it and how many likes it has. Both mutations find the
 * target through its type, check that the viewer may read it, then hand over to like or unlike. A
 * like keeps the target's id but not its type, so the type only picks the table to look in.
 */
import type { LikeTargetType } from "../../core/graphql/types.generated";
import { mayRead } from "../access/mayRead";
import type { Entity } from "../collection";
import type { Context } from "../context";
import type { Database } from "../database";
import type { Domain } from "../domain";
import { ApiError, UnauthorizedError } from "../errors";
import type { Resolver } from "../resolvers";
import { isLikedBy, like, unlike } from "./likes";

/** Where each kind of target is kept. */
const targets: Record<LikeTargetType, (db: Database, id: string) => Entity | undefined> = {
  ARTICLE: (db, id) => db.articles.get(id),
  COMPANY_DOCUMENT: (db, id) => db.companyDocuments.get(id),
  PUBLICATION: (db, id) => db.publications.get(id),
};

interface Target {
  targetId: string;
  targetType: LikeTargetType;
}

const change =
  (apply: typeof like) =>
  (_source: unknown, { targetId, targetType }: Target, context: Context): boolean => {
    const target = targets[targetType](context.db, targetId);
    if (!context.viewer) throw new UnauthorizedError();
    // A missing record and an unreadable one give the same error, so the answer doesn't tell that
    // a hidden one exists.
    if (!target || !mayRead(context, target)) throw new ApiError("like/target-not-found");
    apply(context.db, context.viewer.id, targetId);
    return true;
  };

const likeable: Record<string, Resolver> = {
  isLikedByViewer: ({ id }: Entity, _args, { db, viewer }) => isLikedBy(db, viewer?.id, id),
  likeCount: ({ id }: Entity, _args, { db }) =>
    db.likes.where(({ targetId }) => targetId === id).length,
};

/** What employees like, of whatever kind. */
export const likes: Domain = {
  resolvers: [
    {
      Mutation: { likeTarget: change(like), unlikeTarget: change(unlike) },
      Article: likeable,
      CompanyDocument: likeable,
      Publication: likeable,
    },
  ],
};
