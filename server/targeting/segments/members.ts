import type { UserSegmentPreviewReason } from "../../../core/graphql/types.generated";
import type { Context } from "../../context";
import type { UserRecord } from "../../people/records";
import { peopleMatching } from "../audience";
import { attributesOf } from "./attributes";
import { criteriaMatcher } from "./criteria";
import { criteriaTree } from "./criteriaTree";
import type { SegmentRecord, SegmentSelection } from "./records";

type Moment = Pick<Context, "db" | "now">;

/** Who left the company is in none of its segments. */
const present = { companyMembership: { state: { exclude: ["DEACTIVATED" as const] } } };

export const candidatesOf = (moment: Moment, companyId: string): UserRecord[] =>
  peopleMatching(moment, companyId, present);

/** Every person a company can address, with the reason for being in a segment or not. */
export const reasonsFor = (moment: Moment, companyId: string, selection: SegmentSelection) => {
  const { selectionType, criteria } = selection;
  const included = new Set(selectionType === "ALL" ? [] : selection.includedUserIds);
  const excluded = new Set(selectionType === "MANUAL" ? [] : selection.excludedUserIds);
  const meetsCriteria = criteriaMatcher(
    criteria && criteriaTree.parse(criteria),
    attributesOf(moment, companyId),
  );
  const reasonOf = (user: UserRecord): UserSegmentPreviewReason => {
    if (excluded.has(user.id)) return "EXCLUDED";
    if (included.has(user.id)) return "INCLUDED";
    const isMatched =
      selectionType === "ALL" || (selectionType === "CRITERIA" && meetsCriteria(user));
    return isMatched ? "MATCHED" : "NOT_MATCHED";
  };
  return candidatesOf(moment, companyId).map((user) => ({ user, reason: reasonOf(user) }));
};

const isTargeted = (reason: UserSegmentPreviewReason): boolean =>
  reason === "MATCHED" || reason === "INCLUDED";

/** Brings the members up to date; who stays keeps the day of joining. */
export const computeMembers = (moment: Moment, segment: SegmentRecord): void => {
  const now = moment.now().toISOString();
  const targeted = new Set(
    reasonsFor(moment, segment.companyId, segment).flatMap(({ user, reason }) =>
      isTargeted(reason) ? [user.id] : [],
    ),
  );
  const known = new Set(segment.members.map(({ userId }) => userId));
  const stayed = segment.members.filter(
    ({ userId }) => targeted.has(userId) || !segment.canRemoveUserAutomatically,
  );
  const joined = segment.canAddUserAutomatically
    ? [...targeted].filter((userId) => !known.has(userId))
    : [];
  moment.db.userSegments.update(segment.id, {
    members: [...stayed, ...joined.map((userId) => ({ userId, insertedAt: now }))],
    lastComputedAt: now,
  });
};

const freshness = 60_000;

/** People change while nobody looks: a segment is computed again when it is read some time later. */
export const keepCurrent = (moment: Moment, segment: SegmentRecord): void => {
  if (!segment.lastComputedAt) return;
  const age = moment.now().getTime() - Date.parse(segment.lastComputedAt);
  if (age > freshness) computeMembers(moment, segment);
};
