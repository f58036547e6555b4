/*
 * Checks mailedSince by comparing a person's later state with a fixed earlier list, in which ines
 * has one invitation and paul has none.
 */
import { expect, test } from "vitest";
import type { UsersInviteLineItemFragment } from "./Invitations.generated";
import { mailedSince } from "./mailedSince";

type Invitation = UsersInviteLineItemFragment["node"]["user"]["lastInvitation"]["nodes"][number];

const person = (id: string, ...nodes: Invitation[]): UsersInviteLineItemFragment => ({
  __typename: "CompanyMembershipEdge",
  cursor: id,
  node: {
    __typename: "CompanyMembership",
    id,
    user: {
      __typename: "User",
      id,
      firstName: "",
      lastName: "",
      email: "",
      status: "INVITED",
      lastInvitation: { __typename: "InvitationPagination", nodes },
    },
  },
});
const invitation = (id: string, day: number, isSent = true): Invitation => {
  // Each call makes a new Date, so the unchanged case passes only if times are compared by value
  // and not as objects.
  const at = () => new Date(2027, 0, day);
  return { __typename: "Invitation", id, updatedAt: at(), sentAt: isSent ? at() : null };
};
const shown = [person("ines", invitation("a", 1)), person("paul")];

// For paul there is no earlier date, so his first invitation counts as a change once it has a
// sentAt.
test.each([
  ["nothing happened", person("ines", invitation("a", 1)), false],
  ["the invitation was sent again", person("ines", invitation("a", 2)), true],
  ["a new one was sent", person("ines", invitation("b", 2)), true],
  ["a new one was made, but never left", person("ines", invitation("b", 2, false)), false],
  ["nobody has invited them yet", person("paul"), false],
  ["the first one was sent", person("paul", invitation("b", 2)), true],
  ["they weren't listed", person("lea", invitation("b", 2)), undefined],
])("a mail since then: %s", (_what, now, isMailed) => {
  // toBe keeps undefined apart from false: lea wasn't in the list, so nothing can be said of her.
  expect(mailedSince(shown)(now)).toBe(isMailed);
});
