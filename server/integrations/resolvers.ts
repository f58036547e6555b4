/*
 * Answers queries about a company's connectors, their synchronisations and the profiles these
 * handled. Queries start from the configuration, where connectorsOf finds the company and checks
 * that the reader reaches it; the resolvers below rely on that check and don't repeat it. Reading
 * a connector can also write: keepWeekly starts a synchronisation when one is due.
 */
import {
  UserIntegrationConnectorProvider,
  type UserIntegrationProfileUserPaginationFilter,
} from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import type { Context } from "../context";
import { ApiError } from "../errors";
import type { UserRecord } from "../people/records";
import { pageOf, type PageArgs } from "../query/page";
import { textMatches } from "../query/text";
import type { Resolvers } from "../resolvers";
import type { ConnectorRecord, ProfileRecord, SynchronisationRecord } from "./records";
import { keepWeekly } from "./synchronise";

interface Config {
  id: string;
}
interface ProfileArgs extends PageArgs {
  filter?: UserIntegrationProfileUserPaginationFilter | null;
}

/** The settings stand in the company's record, which also people below it may read. */
const connectorsOf = (context: Context, { id }: Config): ConnectorRecord[] => {
  // The configuration carries its own id and not the company's, so the company is found by
  // searching for it.
  const company = context.db.companies.find(
    ({ featureConfig }) => featureConfig.userIntegration.id === id,
  );
  // An unknown configuration and a company out of reach give the same error.
  if (!company || !reaches(context, company.id)) throw new ApiError("company/not-found");
  return context.db.connectors.where(({ companyId }) => companyId === company.id);
};

export const integrationResolvers: Resolvers = {
  UserIntegrationConfig: {
    providersConfig: (config: Config, _args, context) => {
      // Follows the rule that add enforces: one connector for each provider. A provider in use
      // stays in the list but can't be added.
      const taken = new Set(connectorsOf(context, config).map(({ providerName }) => providerName));
      return Object.values(UserIntegrationConnectorProvider).map((providerName) => ({
        id: `${config.id}-${providerName}`,
        providerName,
        isEnabled: true,
        canAddConnector: !taken.has(providerName),
      }));
    },
    connector: (config: Config, { connectorId }: { connectorId: string }, context) => {
      // Searches among the company's own connectors, so the id of another company's connector
      // gives null.
      const found = connectorsOf(context, config).find(({ id }) => id === connectorId);
      return found ? keepWeekly(context, found) : null;
    },
    connectorsPagination: (config: Config, _args, context) =>
      pageOf(connectorsOf(context, config).map((one) => keepWeekly(context, one))),
  },

  UserIntegrationConnector: {
    synchronisation: (
      { id }: ConnectorRecord,
      { synchronisationId }: { synchronisationId: string },
      { db },
    ) => {
      const found = db.synchronisations.get(synchronisationId);
      // The id comes from the query and may belong to another connector, hence the comparison.
      return found?.connectorId === id ? found : null;
    },
    // Records are inserted as synchronisations start, so reversing them puts the newest first.
    synchronisationsPagination: ({ id }: ConnectorRecord, args: PageArgs, { db }) =>
      pageOf(db.synchronisations.where(({ connectorId }) => connectorId === id).toReversed(), args),
  },

  UserIntegrationSynchronisation: {
    // Starts from the handled list, not from the profiles, because the action belongs to one
    // synchronisation while a profile lasts through many.
    profileUsersPagination: (
      { handled }: SynchronisationRecord,
      { filter, ...page }: ProfileArgs,
      { db },
    ) => {
      // A search of nothing but spaces becomes empty and filters nothing.
      const search = filter?.user?.search?.trim();
      const rows = handled.flatMap(({ profileId, action }) => {
        const node = db.connectorProfiles.get(profileId);
        // Without an actions filter all actions pass, while an empty list lets none through. A
        // profile that no longer exists is left out.
        if (!node || (filter?.actions && !filter.actions.includes(action))) return [];
        const user = db.users.get(node.linkedUserId);
        // Includes the provider's own address, so profiles without a user can be found as well.
        const texts = [user?.firstName, user?.lastName, user?.email, node.providerEmail];
        return !search || textMatches(texts, search) ? [{ node, action }] : [];
      });
      const { totalCount, edges } = pageOf(rows, page);
      // pageOf puts the whole row under node. Spreading it turns { cursor, node: { node, action }
      // } into { cursor, node, action }, with the action beside the profile.
      return { totalCount, edges: edges.map(({ cursor, node }) => ({ cursor, ...node })) };
    },
  },

  UserIntegrationProfileUser: {
    // Skipped and failed profiles have no linked user and give null.
    user: ({ linkedUserId }: ProfileRecord, _args, { db }) => db.users.get(linkedUserId) ?? null,
  },

  User: {
    // A user may have a profile for each connector, so this is a list. It is limited to the
    // company asked for.
    userIntegrationProfiles: (
      { id }: UserRecord,
      { companyId }: { companyId: string },
      { db }: Context,
    ) =>
      db.connectorProfiles
        .where((profile) => profile.linkedUserId === id && profile.companyId === companyId)
        .map((profile) => ({
          id: profile.id,
          providerName: db.connectors.get(profile.connectorId)?.providerName,
        })),
  },
};
