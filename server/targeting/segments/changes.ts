/*
 * Creates and updates segments: it checks the name and the criteria, stores the record and
 * schedules the computation of its members. Both ways set lastComputedAt to null, which marks the
 * members as pending and keeps reads from computing them until the scheduled run has set it again.
 */
import { randomUUID } from "node:crypto";
import type {
  UserSegmentCreateInput,
  UserSegmentUpdateInput,
} from "../../../core/graphql/types.generated";
import type { Context } from "../../context";
import { ApiError, validationError } from "../../errors";
import { fold } from "../../query/text";
import { criteriaTree } from "./criteriaTree";
import { computeMembers } from "./members";
import type { SegmentRecord } from "./records";

/** How long the computation of the members takes. */
const computationTime = 2500;

/**
 * Looks the segment up again when the time has come, so the run uses what is stored by then and
 * does nothing if the segment is gone.
 */
const computeLater = ({ db, now, later }: Context, id: string) =>
  later(computationTime, () => {
    const segment = db.userSegments.get(id);
    if (segment) computeMembers({ db, now }, segment);
  });

const checkName = ({ db }: Context, companyId: string, text: string, ownId?: string): string => {
  // Lengths are measured after trimming, and both 3 and 100 characters are allowed.
  const name = text.trim();
  if (name.length < 3) throw validationError({ name: "minLength" });
  if (name.length > 100) throw validationError({ name: "maxLength" });
  // Names are compared in folded form and only within the company. An update passes its own id, or
  // keeping its name would count as a duplicate.
  const isTaken = db.userSegments.find(
    (other) =>
      other.companyId === companyId && other.id !== ownId && fold(other.name) === fold(name),
  );
  if (isTaken) throw new ApiError("USER_SEGMENT_NAME_ALREADY_EXISTS");
  return name;
};

/**
 * Missing criteria become null. Others are stored as they were given, not as parsed, so whoever
 * reads them parses them again.
 */
const checkCriteria = (criteria: UserSegmentUpdateInput["criteria"]) => {
  if (criteria && !criteriaTree.safeParse(criteria).success)
    throw validationError({ criteria: "isCriteria" });
  return criteria ?? null;
};

/**
 * The checks run while the record is put together, so a failing one throws before anything is
 * inserted.
 */
export const createSegment = (input: UserSegmentCreateInput, context: Context): SegmentRecord => {
  const now = context.now().toISOString();
  const segment = context.db.userSegments.insert({
    __typename: "UserSegment",
    id: randomUUID(),
    companyId: input.companyId,
    name: checkName(context, input.companyId, input.name),
    selectionType: input.selectionType,
    criteria: checkCriteria(input.criteria),
    includedUserIds: input.includedUserIds,
    excludedUserIds: input.excludedUserIds,
    canAddUserAutomatically: input.canAddUserAutomatically,
    canRemoveUserAutomatically: input.canRemoveUserAutomatically,
    createdAt: now,
    updatedAt: now,
    lastComputedAt: null,
    members: [],
  });
  computeLater(context, segment.id);
  return segment;
};

export const updateSegment = (
  segment: SegmentRecord,
  input: UserSegmentUpdateInput,
  context: Context,
): SegmentRecord => {
  // The input is spread first so that the checked name and criteria replace the raw ones.
  // Undefined criteria keep the stored ones, while null clears them.
  const updated = context.db.userSegments.update(segment.id, {
    ...input,
    name: checkName(context, segment.companyId, input.name, segment.id),
    // Everybody's segment keeps the criteria it may go back to.
    criteria: input.criteria === undefined ? segment.criteria : checkCriteria(input.criteria),
    updatedAt: context.now().toISOString(),
    lastComputedAt: null,
  });
  computeLater(context, segment.id);
  return updated;
};
