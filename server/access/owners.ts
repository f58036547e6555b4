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

const subvention: FindOwner = (db, id) => {
  const found = db.subventions.get(id);
  return found && { companyId: found.companyId };
};

/** Without a company there is no administrator who may see it either. */
const personal =
  (find: (db: Database, id: string) => { userId: string } | undefined): FindOwner =>
  (db, id) => {
    const found = find(db, id);
    return found && { companyId: null, userId: found.userId };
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
  cartId: personal((db, id) => db.carts.get(id)),
  cartItemId: personal((db, id) => db.cartItems.get(id)),
  orderId: personal((db, id) => db.orders.get(id)),
  orderItemId: personal((db, id) => db.orderItems.get(id)),
  productArticleId: personal((db, id) => db.productArticles.get(id)),
  discountSubventionId: subvention,
  subventionId: subvention,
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
