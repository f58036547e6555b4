import { isShown } from "../access/reach";
import type { Context } from "../context";

/** A company's drive is there for all its people. */
export const mayReadDrive = (context: Context, { companyId }: { companyId: string }): boolean =>
  isShown(context, companyId);
