/*
 * Checks the chip, the access options and the latest event of one membership side by side, so a
 * row of the table spells out a member's whole standing. A small builder makes the membership from
 * a status and a few overrides, on three fixed dates that keep the events apart.
 */
import { expect, test } from "vitest";
import { accessOptions, chipOf, latestEvent } from "./userStanding";

const day = (text: string) => new Date(text);
const created = day("2026-01-05");
const sent = day("2026-02-05");
const gone = day("2026-03-05");

type Membership = Parameters<typeof chipOf>[0];
/**
 * A CREATED user gets no invitation, so latestEvent falls through to createdAt. The other statuses
 * get one sent invitation, which counts as claimed only when claimedAt is passed.
 */
const member = (
  status: Membership["user"]["status"],
  {
    deactivatedAt = null,
    role = "MEMBER",
    claimedAt = null,
  }: Partial<Membership> & { claimedAt?: Date | null } = {},
): Membership => ({
  role,
  deactivatedAt,
  user: {
    status,
    createdAt: created,
    invitationsReceived: {
      __typename: "InvitationPagination",
      nodes:
        status === "CREATED"
          ? []
          : [{ __typename: "Invitation", id: "1", status: "ACTIVE", sentAt: sent, claimedAt }],
    },
  },
});

test.each([
  [member("ACTIVATED", { claimedAt: gone }), "user", "removeAccess", false, "joinedAt"],
  [member("ACTIVATED", { role: "ADMIN" }), "admin", "removeAccess", false, "invitedAt"],
  [
    member("ACTIVATED", { deactivatedAt: gone }),
    "deactivated",
    "giveAccess",
    false,
    "deactivatedAt",
  ],
  [member("INVITED"), "invited", "disableUser", true, "invitedAt"],
  [member("INVITED", { deactivatedAt: gone }), "deactivated", "enableUser", false, "deactivatedAt"],
  [member("CREATED"), "created", "disableUser", true, "createdAt"],
  [member("BANNED"), "unknown", null, true, "invitedAt"],
])("case %#: %s shows what can be done", (membership, chip, toggle, canBeInvited, event) => {
  expect(chipOf(membership).key).toBe(chip);
  // Compares just these two fields; isDeactivated is returned as well but not looked at here.
  expect(accessOptions(membership)).toMatchObject({ toggle, canBeInvited });
  expect(latestEvent(membership).key).toBe(event);
});
