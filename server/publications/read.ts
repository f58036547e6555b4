import { reaches } from "../access/reach";
import type { Context } from "../context";
import { companiesWithin, isInAudience } from "../targeting/audience";
import type { PublicationRecord } from "./records";
import { targetOf } from "./targets";

/** A post is there for its audience once it is published, and for those who run it. */
const isForViewer = (context: Context, post: PublicationRecord): boolean => {
  const { db, viewer, adminMode } = context;
  if (!viewer) return false;
  if (adminMode && reaches(context, post.companyId)) return true;
  if (post.publishedAt === null) return false;
  return (
    post.companyId === null ||
    isInAudience(context, viewer, post.companyId, db.audiences.get(post.audienceId))
  );
};

/** Nobody is told of something that they may not read, such as an article that was archived. */
export const mayReadPublication = (context: Context, post: PublicationRecord): boolean =>
  isForViewer(context, post) && (post.targetType === null || targetOf(context, post) !== undefined);

/**
 * A company's feed. Its people read the posts of the companies above it too; its administrators find
 * there what is theirs to run.
 */
export const readablePublications = (
  context: Context,
  companyId: string,
  withGlobal: boolean,
): PublicationRecord[] => {
  const { db, adminMode } = context;
  const isListed = (owner: string | null) =>
    owner === null
      ? withGlobal
      : owner === companyId || (!adminMode && companiesWithin(db, owner).has(companyId));
  // An administrator may still read it, but the feed shows what people have before them.
  const isArchived = ({ targetId }: PublicationRecord) =>
    db.articles.get(targetId)?.archivedAt != null;
  return db.publications.where(
    (post) => isListed(post.companyId) && !isArchived(post) && mayReadPublication(context, post),
  );
};
