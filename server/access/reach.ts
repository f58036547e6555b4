import type { Context } from "../context";
import { companiesWithin } from "../targeting/audience";
import type { Owner } from "./owner";

/** The viewer's own company and, for its administrators, those below it. */
export const reaches = ({ db, company, isAdmin }: Context, companyId: string | null): boolean => {
  for (let at = db.companies.get(companyId); at; at = db.companies.get(at.parentId)) {
    if (at.id === company?.id) return true;
    if (!isAdmin) return false;
  }
  return false;
};

/** What a company shows its people, it shows those of the companies below it too. */
export const isShown = (context: Context, companyId: string): boolean =>
  reaches(context, companyId) ||
  companiesWithin(context.db, companyId).has(context.company?.id ?? "");

export const isSelfOrAdmin = (context: Context, owner: Owner): boolean =>
  (owner.userId !== undefined && owner.userId === context.viewer?.id) ||
  (context.isAdmin && reaches(context, owner.companyId));
