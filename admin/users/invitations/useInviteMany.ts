import {
  useFilteredUsersInvitationCreateMutation,
  useFilteredUsersInvitationSendMutation,
  useInvitationCreateCompanyMutation,
  useInvitationSendCompanyMutation,
} from "./Invitations.generated";
import type { UsersInviteKind } from "./inviteVariables";

/** Invitations to many at once: they are made first, then sent. */
export const useInviteMany = (companyId: string) => {
  const [createSome] = useFilteredUsersInvitationCreateMutation();
  const [sendSome] = useFilteredUsersInvitationSendMutation();
  const [createAll] = useInvitationCreateCompanyMutation();
  const [sendAll] = useInvitationSendCompanyMutation();

  return {
    inviteSome: async (userIds: string[]) => {
      const { data } = await createSome({ variables: { input: { userIds } } });
      const invitations = data?.invitationCreateBulk?.invitations;
      if (!invitations) throw new Error("The invitations were not made");
      await sendSome({ variables: { invitationIds: invitations.map(({ id }) => id) } });
    },
    inviteCompany: async (kind: UsersInviteKind) => {
      const isFirst = kind === "INVITATION";
      if (isFirst) await createAll({ variables: { companyId } });
      await sendAll({ variables: { companyId, input: isFirst ? { onlyNew: true } : {} } });
    },
  };
};
