import { randomUUID } from "node:crypto";
import type { HighlightTargetType } from "../../core/graphql/types.generated";
import type { Entity } from "../collection";
import type { Database } from "../database";

/** Something that a company has pinned to its home page; the lowest position comes first. */
export interface HighlightRecord extends Entity {
  __typename: "Highlight";
  companyId: string;
  targetId: string;
  targetType: HighlightTargetType;
  position: number;
}

type Target = Pick<HighlightRecord, "targetId" | "targetType">;

export const highlightOf = (db: Database, { targetId, targetType }: Target) =>
  db.highlights.find((one) => one.targetId === targetId && one.targetType === targetType);

/** A company's pins, the first one first. */
export const highlightsOf = (db: Database, companyId: string | undefined) =>
  db.highlights
    .where((one) => one.companyId === companyId)
    .toSorted((a, b) => a.position - b.position);

/** The home page has no room for more: the oldest pin makes way. */
const mostHighlights = 12;

/** Pins something first; once, however often it is asked. */
export const setHighlight = (db: Database, companyId: string, target: Target): HighlightRecord => {
  const known = highlightOf(db, target);
  if (known) return known;
  const own = db.highlights.where((one) => one.companyId === companyId);
  for (const { id } of own.slice(0, Math.max(0, own.length - mostHighlights + 1)))
    db.highlights.remove(id);
  const positions = own.map(({ position }) => position);
  return db.highlights.insert({
    __typename: "Highlight",
    id: randomUUID(),
    companyId,
    ...target,
    position: Math.min(...positions, 1) - 1,
  });
};
