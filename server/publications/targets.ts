/*
 * Finds the record that a publication points at, for a viewer who may read it. `targetOf` picks a
 * lookup from `targets` by the type and hands it the id; all but the campaign one go through
 * `readable`, which fetches the row and then applies the read rule of its kind.
 */
import type { PublicationTargetType } from "../../core/graphql/types.generated";
import { isShown } from "../access/reach";
import { mayReadAllowance } from "../allowances/read";
import { mayReadArticle } from "../articles/read";
import { shownCampaign } from "../catalog/visibility";
import type { Collection, Entity } from "../collection";
import type { Context } from "../context";
import { mayReadDrive } from "../documents/read";
import type { PublicationRecord } from "./records";

const readable = <Row extends Entity>(
  table: Collection<Row>,
  id: string,
  mayRead: (row: Row) => boolean,
): Row | undefined => {
  const row = table.get(id);
  // A missing row and a forbidden one both give undefined, so the caller cannot tell them apart.
  return row && mayRead(row) ? row : undefined;
};

/**
 * Keyed by the whole union, so a new target type without a lookup fails type checking.
 */
const targets: Record<PublicationTargetType, (context: Context, id: string) => Entity | undefined> =
  {
    ARTICLE: (context, id) =>
      readable(context.db.articles, id, (row) => mayReadArticle(context, row)),
    COMPANY_DOCUMENT: (context, id) =>
      readable(context.db.companyDocuments, id, (row) => mayReadDrive(context, row)),
    COMPANY_FOLDER: (context, id) =>
      readable(context.db.companyFolders, id, (row) => mayReadDrive(context, row)),
    CAMPAIGN: shownCampaign,
    // A contact goes by the company it belongs to, not by anything of its own.
    POINT_OF_CONTACT: (context, id) =>
      readable(context.db.pointsOfContact, id, ({ companyId }) => isShown(context, companyId)),
    SUBVENTION: (context, id) =>
      readable(context.db.subventions, id, (row) => mayReadAllowance(context, row)),
  };

/** What a post announces, when the viewer may read that too. */
export const targetOf = (
  context: Context,
  { targetType, targetId }: Pick<PublicationRecord, "targetId" | "targetType">,
): Entity | undefined =>
  targetType && targetId ? targets[targetType](context, targetId) : undefined;
