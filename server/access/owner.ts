import type { Database } from "../database";

/**
 * Whose a record is: its company's and, for a personal one, its person's. Without a company it is
 * the platform's: everyone may read it, and no company's administrator may change it.
 */
export interface Owner {
  companyId: string | null;
  userId?: string;
  /** Whom it was given, though they may work for a company below. */
  isGivenTo?: (userId: string) => boolean;
}

export type FindOwner = (db: Database, id: string) => Owner | undefined;

/** A person's own record, which no administrator may see either. */
export const personal =
  (find: (db: Database, id: string) => { userId: string } | undefined): FindOwner =>
  (db, id) => {
    const found = find(db, id);
    return found && { companyId: null, userId: found.userId };
  };

/** A record that says itself whose it is. */
export const ofCompany =
  (
    find: (db: Database, id: string) => { companyId: string | null; userId?: string } | undefined,
  ): FindOwner =>
  (db, id) => {
    const found = find(db, id);
    return found && { companyId: found.companyId, userId: found.userId };
  };
