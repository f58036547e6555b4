import { randomUUID } from "node:crypto";
import type { HighlightTargetType } from "../../core/graphql/types.generated";
import type { Entity } from "../collection";
import type { Context } from "../context";
import type { Database } from "../database";
import { registrationStage } from "../events/status";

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

/** An event is pinned for as long as one can register: it waits for the opening, and goes for good. */
export const highlightStage = (
  context: Pick<Context, "db" | "now">,
  { targetId, targetType }: Target,
) => {
  if (targetType !== "GATHERING") return "OPEN";
  const gathering = context.db.gatherings.get(targetId);
  return gathering ? registrationStage(context, gathering) : "OVER";
};

/** Pins something first; once, however often it is asked. */
export const setHighlight = (db: Database, companyId: string, target: Target): HighlightRecord => {
  const known = highlightOf(db, target);
  if (known) return known;
  const positions = highlightsOf(db, companyId).map(({ position }) => position);
  return db.highlights.insert({
    __typename: "Highlight",
    id: randomUUID(),
    companyId,
    ...target,
    position: Math.min(...positions, 1) - 1,
  });
};

/** The home page has no room for more: the oldest pin makes way. */
const mostHighlights = 12;

/** Pins something on somebody's request. What no longer shows takes no room. */
export const addHighlight = (
  context: Pick<Context, "db" | "now">,
  companyId: string,
  target: Target,
): HighlightRecord => {
  const { highlights } = context.db;
  const added = setHighlight(context.db, companyId, target);
  const lasting = highlights.where(
    (one) => one.companyId === companyId && highlightStage(context, one) !== "OVER",
  );
  for (const { id } of lasting.slice(0, Math.max(0, lasting.length - mostHighlights)))
    if (id !== added.id) highlights.remove(id);
  return added;
};
