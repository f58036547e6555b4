import { reaches } from "../access/reach";
import type { Context } from "../context";
import { grantOf, isGiven } from "./grants";
import type { AllowanceRecord } from "./records";

/** An allowance is there for those who hold it, and for those who run it. */
export const mayReadAllowance = (context: Context, allowance: AllowanceRecord): boolean => {
  const { db, isAdmin, viewer } = context;
  if (!viewer) return false;
  if (isAdmin && reaches(context, allowance.companyId)) return true;
  return isGiven(allowance) && grantOf(db, allowance.id, viewer.id) !== undefined;
};
