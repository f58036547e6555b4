/*
 * Decides who may come to a gathering, and what a change of that means for people who hold places.
 * Creating and updating both build a complete record in `writeAccess`, which refuses bad input
 * before the gathering is touched. An update then compares the old and new audiences among the
 * holders, and stores the record unless it is a dry run. Removing people edits the stored list
 * itself and cancels their registrations.
 */
import { randomUUID } from "node:crypto";
import type {
  GatheringAccessCreateInput,
  GatheringAccessUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { audienceOf, isActive } from "./invited";
import { heldRegistrations, sessionsOf } from "./places";
import { checkNotCancelled } from "./read";
import type { GatheringAccessRecord, GatheringRecord } from "./records";
import { cancelRegistrations } from "./withdraw";

/**
 * A set, because someone with places in two sessions must count as one person.
 */
const holdersOf = (context: Context, gathering: GatheringRecord): Set<string> =>
  new Set(
    sessionsOf(context, gathering).flatMap((session) =>
      heldRegistrations(session, context.now()).map(({ userId }) => userId),
    ),
  );

/** The access as it will be. Criteria that cannot be read are refused here, before they are stored. */
const writeAccess = (
  context: Context,
  gathering: GatheringRecord,
  input: GatheringAccessCreateInput | GatheringAccessUpdateInput,
): GatheringAccessRecord => {
  // Fields of the other modes become null, so a change from a list to targeting leaves no old list
  // behind. An existing access keeps its id.
  const { mode } = input;
  const isManual = mode === "MANUAL_SELECTION";
  const isTargeted = mode === "TARGETED";
  const access: GatheringAccessRecord = {
    __typename: "GatheringAccess",
    id: gathering.access?.id ?? randomUUID(),
    mode,
    frozen: isTargeted ? (input.frozen ?? false) : null,
    users: isManual ? [...new Set(input.users)] : null,
    isExclusionMode: isManual ? (input.isExclusionMode ?? false) : null,
    allowedUsersQueryFilter: isTargeted ? (input.allowedUsersQueryFilter ?? null) : null,
    guestIds: null,
  };
  // An empty list of guests would invite nobody, while an empty list of exclusions is valid and
  // shuts nobody out.
  if (isManual && !access.isExclusionMode && access.users?.length === 0)
    throw new ApiError("gathering-access/manual-selection-empty", "Nobody was chosen");
  // Runs even when nothing is frozen, since this is where unreadable criteria are refused.
  // Freezing then writes down the active users who match at this moment.
  const isChosen = audienceOf(context, gathering, access);
  if (access.frozen)
    access.guestIds = context.db.users
      .where((user) => isActive(context, user) && isChosen(user))
      .map(({ id }) => id);
  return access;
};

export const createAccess = (
  context: Context,
  gathering: GatheringRecord,
  input: GatheringAccessCreateInput,
) => {
  gathering.access = writeAccess(context, gathering, input);
  return { gatheringAccess: gathering.access };
};

/** Those who leave the audience keep their places, until somebody takes them back. */
export const updateAccess = (
  context: Context,
  gathering: GatheringRecord,
  input: GatheringAccessUpdateInput,
  dryRun: boolean,
) => {
  checkNotCancelled(gathering);
  const access = writeAccess(context, gathering, input);
  // Both audiences are worked out before the new access is stored. Only holders who were in the
  // old one and are not in the new one count, so someone who had already left is not counted
  // again.
  const wasChosen = audienceOf(context, gathering, gathering.access);
  const isChosen = audienceOf(context, gathering, access);
  const removed = [...holdersOf(context, gathering)].filter((userId) => {
    const user = context.db.users.get(userId);
    return user && wasChosen(user) && !isChosen(user);
  });
  if (!dryRun) gathering.access = access;
  // After a dry run this is still the old access, next to the count the new one would give.
  return { gatheringAccess: gathering.access, removedUsersCount: removed.length };
};

/** Takes people off a list made by hand, and their places with it. */
export const removeInvited = (context: Context, gathering: GatheringRecord, userIds: string[]) => {
  const { access } = gathering;
  if (access?.mode !== "MANUAL_SELECTION")
    throw new ApiError("gathering/invalid-gathering-access", "The list was not made by hand");
  // On a list of exclusions, taking someone off the guests means adding them: removing b turns [a]
  // into [a, b]. On a list of guests, [a, b] becomes [a].
  const users = new Set(access.users);
  for (const id of userIds)
    if (access.isExclusionMode) users.add(id);
    else users.delete(id);
  access.users = [...users];
  return { cancelledRegistrations: cancelRegistrations(context, gathering, { userIds }) };
};
