import type { TagColor } from "../../../ui/controls/Tag";
import type { CompanyMembershipUserInfosFragment } from "./UserDetailLayout.generated";

type Membership = Pick<CompanyMembershipUserInfosFragment, "deactivatedAt" | "role"> & {
  user: Pick<
    CompanyMembershipUserInfosFragment["user"],
    "createdAt" | "invitationsReceived" | "status"
  >;
};

interface Chip {
  key: "admin" | "created" | "deactivated" | "invited" | "unknown" | "user";
  color: TagColor;
  variant?: "plain";
}

/** Where a member stands, in one word. */
export const chipOf = ({ deactivatedAt, role, user: { status } }: Membership): Chip => {
  if (deactivatedAt) return { key: "deactivated", color: "danger" };
  if (status === "ACTIVATED")
    return role === "MEMBER"
      ? { key: "user", color: "neutral" }
      : { key: "admin", color: "neutral", variant: "plain" };
  if (status === "INVITED") return { key: "invited", color: "info" };
  if (status === "CREATED") return { key: "created", color: "warning" };
  return { key: "unknown", color: "black" };
};

/** The invitation that counts: the latest comes first. */
export const invitationOf = ({ user }: Membership) => user.invitationsReceived.nodes[0];

/** What happened last to the account. */
export const latestEvent = (membership: Membership) => {
  const { claimedAt, sentAt } = invitationOf(membership) ?? {};
  if (membership.deactivatedAt) return { key: "deactivatedAt", date: membership.deactivatedAt };
  if (claimedAt) return { key: "joinedAt", date: claimedAt };
  if (sentAt) return { key: "invitedAt", date: sentAt };
  return { key: "createdAt", date: membership.user.createdAt };
};

/** What can be done about a member's access. */
export const accessOptions = ({ deactivatedAt, user: { status } }: Membership) => {
  const hasNotJoined = status === "CREATED" || status === "INVITED";
  const isDeactivated = deactivatedAt !== null;
  const names = hasNotJoined
    ? (["enableUser", "disableUser"] as const)
    : (["giveAccess", "removeAccess"] as const);
  return {
    // Their invitation would lead nowhere until they have access again.
    canBeInvited: status !== "ACTIVATED" && !isDeactivated,
    /** Null where access is no matter of the company. */
    toggle: hasNotJoined || status === "ACTIVATED" ? names[isDeactivated ? 0 : 1] : null,
    isDeactivated,
  };
};
