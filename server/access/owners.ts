import type { Database } from "../database";

/**
 * Whose a record is: its company's and, for a personal one, its person's. Without a company it is
 * the platform's: everyone may read it, and no company's administrator may change it.
 */
export interface Owner {
  companyId: string | null;
  userId?: string;
}

type FindOwner = (db: Database, id: string) => Owner | undefined;

const user: FindOwner = (db, id) => {
  const found = db.users.get(id);
  return found && { companyId: found.companyId, userId: found.id };
};

/**
 * Arguments and input fields that name a record of one company or one person. Every operation that
 * takes one is refused before it runs when the record is not the viewer's to touch. A domain whose
 * records belong to somebody adds its ids here.
 */
export const ownerByArgument: Partial<Record<string, FindOwner>> = {
  companyId: (db, id) => (db.companies.get(id) ? { companyId: id } : undefined),
  userId: user,
  registeredUserId: user,
  subventionId: (db, id) => {
    const found = db.subventions.get(id);
    return found && { companyId: found.companyId };
  },
  companyMembershipId: (db, id) => {
    const found = db.memberships.get(id);
    return found && { companyId: found.companyId, userId: found.userId };
  },
};

/** Ids that belong to nobody in particular, or of several kinds that only the resolver can tell apart. */
export const withoutOwner = new Set([
  "campaignId",
  "campaignSelectionId",
  "categoryId",
  "offerId",
  "productVariantId",
  "subventionSchemaId",
  "targetId",
  "highlightableId",
]);
