/*
 * Answers the queries about the viewer, people, companies and memberships, mostly by following ids
 * from one table to another. Parent records pass through as they are stored, so the field
 * resolvers below work on raw ids such as avatarId or companyId. Lists are narrowed to one company
 * first and then handed to listOf for the caller's filter and page. The file also makes the search
 * keys and reads them back, both with one secret held in memory.
 */
import { createHmac, randomBytes } from "node:crypto";
import type { CompanyMembershipsArgsFilter } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { Database } from "../database";
import { pictureUrl } from "../files/resolvers";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { peopleMatching } from "../targeting/audience";
import { membershipFields, personTest, userFields } from "./members";
import type { CompanyRecord, MembershipRecord, UserRecord } from "./records";
import { userUpdate } from "./userUpdate";

/**
 * Drawn anew when the server starts, so a key handed out before a restart no longer opens
 * anything.
 */
const searchSecret = randomBytes(32);

/** Search key that opens the indexes for one company only. */
const searchKey = (companyId: string) =>
  `${Buffer.from(companyId).toString("base64url")}.${createHmac("sha256", searchSecret).update(companyId).digest("base64url")}`;

/** The company that a search key was made for. */
export const companyOfSearchKey = (key: string): string | undefined => {
  // The part before the dot is the company's id in base64url, an alphabet without dots, so the
  // split cannot cut the id itself. Text that is not base64url decodes to something else rather
  // than throwing.
  const companyId = Buffer.from(key.split(".")[0] ?? "", "base64url").toString();
  // The whole key is made again from the decoded id, so a changed id or a changed signature both
  // end in undefined.
  return searchKey(companyId) === key ? companyId : undefined;
};

/**
 * Calls itself for the companies directly below, down to those without any. The parentId chain
 * must not form a loop, or this would not end.
 */
const subsidiaryTree = (db: Database, { id, name }: CompanyRecord): object => ({
  id,
  name,
  subsidiaries: db.companies
    .where(({ parentId }) => parentId === id)
    .map((below) => subsidiaryTree(db, below)),
});

export const peopleResolvers: Resolvers = {
  Query: {
    viewer: (_source, _args, { viewer }) => viewer,
    // No support chat is connected to a local run, so there is nobody to prove an identity to.
    viewerIntercomHash: () => null,
    viewerIsImpersonated: () => false,
    userAlgoliaSecuredKeyAPi: (_source, _args, { company }) => company && searchKey(company.id),
    campaignIndexesName: (_source, _args, { viewer }) =>
      viewer &&
      ["fr", "en"].map((locale) => ({ txt: `campaign_${locale}`, entity: "campaign", locale })),
    user: (_source, { userId }: { userId: string }, { db }) => db.users.get(userId),
    company: (_source, { companyId }: { companyId: string }, { db }) => db.companies.get(companyId),
    companyPublic: (_source, { companySlug }: { companySlug: string }, context) => {
      const company = context.db.companies.find(({ slug }) => slug === companySlug);
      // Picks out four fields instead of returning the record, so the rest of the company stays
      // out of this answer. An unknown slug gives undefined.
      return (
        company && {
          slug: company.slug,
          displayName: company.displayName,
          color: company.featureConfig.identityCustomisation.colorPrimary,
          logo: pictureUrl(context, company.logoId),
        }
      );
    },
    // Without a current company the list is empty. The filter goes to peopleMatching, and listOf
    // receives just the remaining arguments.
    usersPagination: (_source, { filter, ...page }: ListArgs, context) =>
      listOf(
        context.company ? peopleMatching(context, context.company.id, filter) : [],
        page,
        userFields(context.db, context.now()),
      ),
  },

  Mutation: {
    authenticationLogout: (_source, _args, context) => {
      context.signOut();
      return true;
    },
    userUpdate,
  },

  User: {
    avatar: ({ avatarId }: UserRecord, _args, { db }) => db.pictures.get(avatarId) ?? null,
    avatarURL: ({ avatarId }: UserRecord, _args, context) => pictureUrl(context, avatarId),
    company: ({ companyId }: UserRecord, _args, { db }) => db.companies.get(companyId) ?? null,
    // The billing address serves for both until another one is given.
    shippingAddress: ({ shippingAddress, billingAddress }: UserRecord) =>
      shippingAddress ?? billingAddress,
    // Reads the stored field, not the resolver above, which would already have put the billing
    // address in place of null.
    isShippingSameAsBillingAddress: ({ shippingAddress }: UserRecord) => shippingAddress === null,
    companyMembership: ({ membershipId }: UserRecord, _args, { db }) =>
      db.memberships.get(membershipId) ?? null,
  },

  CompanyMembership: {
    user: ({ userId }: MembershipRecord, _args, { db }) => db.users.get(userId),
    roles: ({ roleIds }: MembershipRecord, _args, { db }) => roleIds.map((id) => db.roles.get(id)),
  },

  // An outside service runs the game; a local run has a page in its place.
  Game: {
    url: (_game, _args, { origin }) => `${origin}/dev/outside/game`,
  },

  Company: {
    logo: ({ logoId }: CompanyRecord, _args, { db }) => db.pictures.get(logoId) ?? null,
    logoUrl: ({ logoId }: CompanyRecord, _args, context) => pictureUrl(context, logoId),
    // Being an administrator counts for the current company alone: the same viewer gets false on a
    // subsidiary or a parent.
    viewerIsAdmin: ({ id }: CompanyRecord, _args, { isAdmin, company }) =>
      isAdmin && company?.id === id,
    viewerIsSuspended: (_company, _args, { isSuspended }) => isSuspended,
    subsidiaryTree: (company: CompanyRecord, _args, { db }) => subsidiaryTree(db, company),
    // The application's start counts them, so suspended people are told of none rather than refused.
    gamesPagination: ({ id }: CompanyRecord, args: ListArgs, { db, isSuspended }) =>
      listOf(
        db.games.where(({ companyId }) => companyId === id && !isSuspended),
        args,
      ),
    membershipsPagination: (
      { id }: CompanyRecord,
      { filter, ...args }: ListArgs & { filter?: CompanyMembershipsArgsFilter | null },
      { db, now }: Context,
    ) => {
      // The conditions on the person are split off because a membership holds just the userId.
      // They are tested on the user record here, and the rest goes to listOf with the membership
      // fields.
      const { user, ...rest } = filter ?? {};
      const isMeant = personTest(db, now(), user);
      const members = db.memberships.where(({ companyId, userId }) => {
        // A membership whose user is gone is dropped, and users of other companies are not even
        // looked up.
        const member = companyId === id ? db.users.get(userId) : undefined;
        return member !== undefined && isMeant(member);
      });
      return listOf(members, { ...args, filter: rest }, membershipFields(db));
    },
  },
};
