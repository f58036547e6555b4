import type { Context } from "../../context";
import { ApiError } from "../../errors";
import { notify } from "../../notifications/notify";
import { listOf, type ListArgs } from "../../query/list";
import type { Resolvers } from "../../resolvers";
import { invitationDays } from "../../sign-in/mails";
import { checkPeopleOpen } from "../memberships";
import type { UserRecord } from "../records";
import { createInvitations, invitationsOf, isInvitable, sendInvitations } from "./invite";
import type { InvitationRecord } from "./records";

const cannotInvite = () =>
  new ApiError("invitation/not-invitable", "This person has come in already, or may not");

const invite = (context: Context, userIds: string[]): InvitationRecord[] => {
  const people = [...new Set(userIds)].flatMap((id) => context.db.users.get(id) ?? []);
  for (const { companyId } of people) checkPeopleOpen(context, companyId);
  return createInvitations(
    context,
    people.filter((user) => isInvitable(context.db, user)),
  );
};

const send = (context: Context, ids: string[]): InvitationRecord[] => {
  const found = [...new Set(ids)].flatMap((id) => context.db.invitations.get(id) ?? []);
  for (const { companyId } of found) checkPeopleOpen(context, companyId);
  return sendInvitations(context, found);
};

/** A large mailing goes out by and by: the administrator hears of its end. */
const tellWhenSent = (context: Context) => {
  const { viewer, company, later } = context;
  if (viewer)
    later(3000, () =>
      notify(context, viewer.id, { type: "INVITATION_BULK", authorId: company?.id ?? null }),
    );
};

const membersOf = ({ db }: Context, companyId: string): UserRecord[] =>
  db.users.where((user) => user.companyId === companyId && isInvitable(db, user));

export const invitationResolvers: Resolvers = {
  Mutation: {
    invitationCreate: (_source, { input }: { input: { userId: string } }, context) => {
      const [invitation] = invite(context, [input.userId]);
      if (!invitation) throw cannotInvite();
      return { invitation };
    },
    invitationSend: (_source, { invitationId }: { invitationId: string }, context) => {
      const [invitation] = send(context, [invitationId]);
      if (!invitation) throw cannotInvite();
      return { invitation };
    },
    invitationCreateBulk: (_source, { input }: { input: { userIds: string[] } }, context) => ({
      invitations: invite(context, input.userIds),
    }),
    invitationSendBulk: (_source, { invitationIds }: { invitationIds: string[] }, context) => {
      const invitations = send(context, invitationIds);
      tellWhenSent(context);
      return { invitations };
    },
    invitationCreateCompany: (_source, { companyId }: { companyId: string }, context) => {
      checkPeopleOpen(context, companyId);
      const people = membersOf(context, companyId).filter(({ status }) => status === "CREATED");
      return { count: createInvitations(context, people).length };
    },
    invitationSendCompany: (
      _source,
      { companyId, input }: { companyId: string; input: { onlyNew?: boolean | null } },
      context,
    ) => {
      checkPeopleOpen(context, companyId);
      const wanted = input.onlyNew ? "CREATED" : "INVITED";
      const people = new Set(
        membersOf(context, companyId).flatMap(({ id, status }) => (status === wanted ? [id] : [])),
      );
      // Whoever has several gets one mail, for the latest.
      const latest = new Map(
        context.db.invitations
          .where(({ status, userId }) => status === "ACTIVE" && people.has(userId))
          .map((invitation) => [invitation.userId, invitation]),
      );
      const sent = sendInvitations(context, [...latest.values()]);
      tellWhenSent(context);
      return { count: sent.length };
    },
  },

  User: {
    invitationsReceived: ({ id }: UserRecord, args: ListArgs, { db }) =>
      listOf(invitationsOf(db, id), args),
  },

  Invitation: {
    receiver: ({ userId }: InvitationRecord, _args, { db }) => db.users.get(userId) ?? null,
    status: ({ status, sentAt }: InvitationRecord, _args, { now }) => {
      const endsAt = sentAt ? Date.parse(sentAt) + invitationDays * 24 * 60 * 60 * 1000 : Infinity;
      return status === "ACTIVE" && endsAt <= now().getTime() ? "EXPIRED" : status;
    },
  },
};
