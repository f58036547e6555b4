/*
 * Plays one synchronisation of a connector and returns what happened to each profile. It reads the
 * profiles known so far, then lets one person leave, moves a few, links users who have no profile
 * yet and adds three new ones. The caller must store the returned list on the synchronisation,
 * because later runs read the past lists to find out whom they may let go. Memberships, users and
 * profiles are changed directly along the way.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../context";
import { firstNames, lastNames } from "../people/names";
import { addMember } from "../people/newMember";
import type { MembershipRecord, UserRecord } from "../people/records";
import { fold } from "../query/text";
import type { ConnectorRecord, HandledProfile } from "./records";

type Moment = Pick<Context, "db" | "now">;

const hiresEachTime = 3;
const movesEachTime = 4;

const isActive = (membership: MembershipRecord | undefined) =>
  membership !== undefined && !membership.deactivatedAt;

/**
 * Brings the company's people to what the HR software says of them. It stands in for that software
 * too: each time some people are new there, some have moved, and one who came earlier has left.
 */
export const handleProfiles = (
  { db, now }: Moment,
  { id: connectorId, companyId }: ConnectorRecord,
): HandledProfile[] => {
  const handled: HandledProfile[] = [];
  const mailDomain = db.companies.get(companyId)?.email?.split("@")[1] ?? "example.com";
  const known = db.connectorProfiles.where((profile) => profile.connectorId === connectorId);
  // Keeps the profiles whose user is still in this company and active. Skipped and failed profiles
  // have no user and drop out here, as do people who have already left.
  const linked = known.flatMap((profile) => {
    const user = db.users.get(profile.linkedUserId);
    const membership = db.memberships.get(user?.membershipId);
    return user?.companyId === companyId && membership && isActive(membership)
      ? [{ profile, membership }]
      : [];
  });
  // Records a person met for the first time: it makes the profile and notes the action. People
  // already known get their action pushed directly, without a second profile.
  const meet = (
    action: HandledProfile["action"],
    providerEmail: string | null,
    user?: Pick<UserRecord, "id">,
  ) => {
    const profile = db.connectorProfiles.insert({
      __typename: "UserIntegrationProfileUser",
      id: randomUUID(),
      companyId,
      connectorId,
      providerEmail,
      linkedUserId: user?.id ?? null,
    });
    handled.push({ profileId: profile.id, action });
  };

  const past = db.synchronisations.where((one) => one.connectorId === connectorId);
  // Only people whom an earlier synchronisation created may leave, so users who were merely
  // associated are never deactivated here. The current run is among the past ones too, but its
  // list is still empty.
  const created = new Set(
    past.flatMap((one) =>
      one.handled.flatMap(({ profileId, action }) => (action === "CREATED" ? [profileId] : [])),
    ),
  );
  // Takes the first match. Once deactivated, that person is no longer in linked, so the next run
  // moves on to another.
  const leaver = linked.find(({ profile }) => created.has(profile.id));
  if (leaver) {
    db.memberships.update(leaver.membership.id, { deactivatedAt: now().toISOString() });
    handled.push({ profileId: leaver.profile.id, action: "DELETED" });
  }

  const stayed = linked.filter((one) => one !== leaver);
  // Shifts the window by four with each run, so that different people move. With 24 runs and 40
  // who stayed, 96 % 40 starts at 16 and takes 16 to 19. The window doesn't wrap, so near the end
  // it may hold fewer than four. Math.max avoids a remainder by zero, which would give NaN.
  const first = (past.length * movesEachTime) % Math.max(stayed.length, 1);
  for (const { profile, membership } of stayed.slice(first, first + movesEachTime)) {
    const worksite = membership.worksite === "Paris" ? "Lyon Confluence" : "Paris";
    db.memberships.update(membership.id, { worksite });
    handled.push({ profileId: profile.id, action: "UPDATED" });
  }

  // Built from all known profiles, also those of people who left, so nobody is associated twice.
  // This step stands before the hiring, or the new people would be met here and again below.
  const met = new Set(known.map(({ linkedUserId }) => linkedUserId));
  for (const user of db.users.where((one) => one.companyId === companyId))
    if (!met.has(user.id) && isActive(db.memberships.get(user.membershipId)))
      meet("ASSOCIATED", user.email, user);

  const emails = new Set(db.users.all().map(({ email }) => email.toLowerCase()));
  // Counts hires apart from tries, as a name whose address is taken is passed over. The factors 7
  // and 11 step through the two lists at different paces. Once i reaches the number of last names,
  // it is added to the address, so the search can't run out of free ones.
  for (let i = 0, hires = 0; hires < hiresEachTime; i += 1) {
    const firstName = firstNames[(i * 7) % firstNames.length] ?? "";
    const lastName = lastNames[(i * 11 + 5) % lastNames.length] ?? "";
    const name = fold(`${firstName}.${lastName}`).replaceAll(/[^a-z.-]/g, "");
    const email = `${name}${i < lastNames.length ? "" : i}@${mailDomain}`;
    if (emails.has(email)) continue;
    hires += 1;
    const identity = { firstName, lastName, email };
    const { userId } = addMember({ db, now }, companyId, identity, {
      joinedAt: now().toISOString().slice(0, 10),
    });
    meet("CREATED", email, { id: userId });
  }

  // A shared mailbox is nobody, and somebody without an address can't sign in.
  if (!known.length) {
    meet("SKIPPED", `accueil@${mailDomain}`);
    meet("FAILED", null);
  }
  return handled;
};
