import { mayReadAllowance } from "../allowances/read";
import { mayReadArticle } from "../articles/read";
import { mayReadDrive } from "../documents/read";
import { maySee } from "../events/read";
import type { Entity } from "../collection";
import type { Context } from "../context";
import { mayReadPublication } from "../publications/read";

/** Records that not everybody may read. */
const readers: Partial<Record<string, (context: Context, record: never) => boolean>> = {
  Article: mayReadArticle,
  CompanyDocument: mayReadDrive,
  CompanyFolder: mayReadDrive,
  Gathering: maySee,
  Publication: mayReadPublication,
  SubventionDiscountAmount: mayReadAllowance,
  SubventionDiscountPercentage: mayReadAllowance,
  SubventionDraft: mayReadAllowance,
  SubventionFixedPrice: mayReadAllowance,
  SubventionFund: mayReadAllowance,
};

/** Whether a pin, a like or a notification may lead the viewer to a record of any kind. */
export const mayRead = (context: Context, record: Entity): boolean =>
  readers[record.__typename]?.(context, record as never) ?? true;
