import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import type { GatheringAccessRecord, GatheringRecord } from "./records";
import { readQueryFilter } from "./queryFilter";

type Moment = Pick<Context, "db" | "now">;

const chosenBy = (
  moment: Moment,
  access: GatheringAccessRecord | null,
): ((user: UserRecord) => boolean) => {
  if (access?.mode === "ALLOW_ALL") return () => true;
  if (access?.mode === "MANUAL_SELECTION") {
    const users = new Set(access.users);
    return ({ id }) => users.has(id) !== (access.isExclusionMode ?? false);
  }
  if (access?.mode !== "TARGETED") return () => false;
  if (access.guestIds) {
    const guests = new Set(access.guestIds);
    return ({ id }) => guests.has(id);
  }
  return readQueryFilter(moment, access.allowedUsersQueryFilter);
};

/**
 * Who belongs to an event's audience, chosen among the host's own people. Someone who has left the company
 * keeps the places held, so only `isActive` tells whether they are still invited.
 */
export const audienceOf = (
  moment: Moment,
  { hostId }: Pick<GatheringRecord, "hostId">,
  access: GatheringAccessRecord | null,
): ((user: UserRecord) => boolean) => {
  const isChosen = chosenBy(moment, access);
  return (user) => user.companyId === hostId && isChosen(user);
};

export const isActive = ({ db }: Pick<Moment, "db">, { membershipId }: UserRecord): boolean =>
  !db.memberships.get(membershipId)?.deactivatedAt;

export const isInvited = (moment: Moment, gathering: GatheringRecord, user: UserRecord): boolean =>
  isActive(moment, user) && audienceOf(moment, gathering, gathering.access)(user);
