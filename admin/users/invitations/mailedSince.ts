import type { UsersInviteLineItemFragment } from "./Invitations.generated";

/**
 * Tells who got a mail since a list was read, be it by a try whose answer got lost; nothing of who
 * wasn't in it. An invitation that was made but never left is none.
 */
export const mailedSince = (list: readonly UsersInviteLineItemFragment[]) => {
  const before = new Map(
    list.map(({ node: { user } }) => [user.id, user.lastInvitation.nodes[0]?.updatedAt]),
  );
  return ({ node: { user } }: UsersInviteLineItemFragment): boolean | undefined => {
    if (!before.has(user.id)) return undefined;
    const [last] = user.lastInvitation.nodes;
    return Boolean(last?.sentAt) && Number(last?.updatedAt) !== Number(before.get(user.id));
  };
};
