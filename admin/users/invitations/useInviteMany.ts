import { useRef } from "react";
import {
  useFilteredUsersInvitationCreateMutation,
  useFilteredUsersInvitationSendMutation,
  useInvitationCreateCompanyMutation,
  useInvitationSendCompanyMutation,
  type UsersInviteLineItemFragment,
} from "./Invitations.generated";
import type { UsersInviteKind } from "./inviteVariables";
import { mailedSince } from "./mailedSince";

/** Invitations to many at once: they are made first, then sent. */
export const useInviteMany = (companyId: string) => {
  const [createSome] = useFilteredUsersInvitationCreateMutation();
  const [sendSome] = useFilteredUsersInvitationSendMutation();
  const [createAll] = useInvitationCreateCompanyMutation();
  const [sendAll] = useInvitationSendCompanyMutation();
  /** The first people of the company, as they were before its last reminder. */
  const reminded = useRef<readonly UsersInviteLineItemFragment[]>([]);

  return {
    inviteSome: async (userIds: string[]) => {
      const { data } = await createSome({ variables: { input: { userIds } } });
      const invitations = data?.invitationCreateBulk?.invitations;
      if (!invitations) throw new Error("The invitations were not made");
      await sendSome({ variables: { invitationIds: invitations.map(({ id }) => id) } });
    },
    inviteCompany: async (
      kind: UsersInviteKind,
      listed: readonly UsersInviteLineItemFragment[],
    ) => {
      if (kind === "INVITATION") {
        await createAll({ variables: { companyId } });
        await sendAll({ variables: { companyId, input: { onlyNew: true } } });
        return;
      }
      // Pressed again after a lost answer: all have their mail, not only one whom somebody reminded.
      const areMailed = listed.map(mailedSince(reminded.current));
      if (areMailed.includes(true) && !areMailed.includes(false)) return;
      reminded.current = listed;
      await sendAll({ variables: { companyId, input: {} } });
    },
  };
};
