/*
 * Holds the mutations that connect a company to HR software, change its credentials, disconnect it
 * and start a synchronisation. Each one first passes checkEnabled, directly or through
 * connectorAt, so a company without the feature is turned away before anything is read or written.
 * The two providers share add and update, and differ in the provider name and in the login
 * function that turns their input into a credentials record.
 */
import { randomUUID } from "node:crypto";
import type {
  UserIntegrationConnectorProvider,
  UserIntegrationLuccaCredentialsAddInput,
  UserIntegrationSalesforceQmxCredentialsAddInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError } from "../errors";
import type { Resolvers } from "../resolvers";
import { luccaCredentials, salesforceCredentials } from "./credentials";
import type { ConnectorRecord, CredentialsRecord } from "./records";
import { nextWeek, synchronise } from "./synchronise";

interface Place {
  companyId: string;
  connectorId: string;
}
interface Input<Fields> {
  input: Fields;
}

/**
 * An unknown company fails here as well, with the same error as one whose feature is off.
 */
const checkEnabled = ({ db }: Context, companyId: string) => {
  if (!db.companies.get(companyId)?.featureConfig.userIntegration.isEnabled)
    throw new ApiError("feature/feature-disabled", "This company has no integrations");
};

/**
 * Finds a connector by id and makes sure it belongs to the company named beside it. An unknown id
 * and another company's connector give the same error.
 */
const connectorAt = (context: Context, { companyId, connectorId }: Place): ConnectorRecord => {
  checkEnabled(context, companyId);
  const connector = context.db.connectors.get(connectorId);
  if (connector?.companyId !== companyId) throw new ApiError("connector/not-found");
  return connector;
};

/**
 * A company has at most one connector for each provider. The login comes as a function so that the
 * input is not read before the feature and duplicate checks have passed: a second connection is
 * reported as such even when its credentials are bad.
 */
const add = (
  context: Context,
  companyId: string,
  providerName: UserIntegrationConnectorProvider,
  login: () => CredentialsRecord,
) => {
  const { db, now } = context;
  checkEnabled(context, companyId);
  if (db.connectors.find((one) => one.companyId === companyId && one.providerName === providerName))
    throw new ApiError("user-integration/connector-already-exists", "It is connected already");
  const at = now().toISOString();
  // login() runs while this record is being built, so when it throws, nothing is inserted. Adding
  // starts no synchronisation: the first one is due a week from now, unless somebody asks for it
  // sooner.
  const connector = db.connectors.insert({
    __typename: "UserIntegrationConnector",
    id: randomUUID(),
    companyId,
    providerName,
    credentials: login(),
    createdAt: at,
    updatedAt: at,
    synchronisationFrequency: "WEEKLY",
    nextSynchronisationDate: nextWeek(now()),
  });
  return { connector };
};

const update = (
  context: Context,
  place: Place,
  providerName: UserIntegrationConnectorProvider,
  login: (id: string) => CredentialsRecord,
) => {
  const connector = connectorAt(context, place);
  // Without this, Lucca credentials could be written into a Salesforce connector, since the place
  // alone says nothing of the provider.
  if (connector.providerName !== providerName) throw new ApiError("connector/not-found");
  // The new credentials keep the id of the old ones. A login that throws leaves the connector as
  // it was, and the date of the next synchronisation doesn't move.
  return {
    connector: context.db.connectors.update(connector.id, {
      credentials: login(connector.credentials.id),
      updatedAt: context.now().toISOString(),
    }),
  };
};

export const integrationChanges: Resolvers = {
  Mutation: {
    userIntegrationConnectorLuccaAdd: (
      _source,
      { companyId, input }: { companyId: string } & Input<UserIntegrationLuccaCredentialsAddInput>,
      context,
    ) => add(context, companyId, "LUCCA", () => luccaCredentials(input)),
    userIntegrationConnectorSalesforceQmxAdd: (
      _source,
      {
        companyId,
        input,
      }: { companyId: string } & Input<UserIntegrationSalesforceQmxCredentialsAddInput>,
      context,
    ) => add(context, companyId, "SALESFORCE_QMX", () => salesforceCredentials(input)),

    userIntegrationConnectorLuccaUpdate: (
      _source,
      { input, ...place }: Place & Input<UserIntegrationLuccaCredentialsAddInput>,
      context,
    ) => update(context, place, "LUCCA", (id) => luccaCredentials(input, id)),
    userIntegrationConnectorSalesforceQmxUpdate: (
      _source,
      { input, ...place }: Place & Input<UserIntegrationSalesforceQmxCredentialsAddInput>,
      context,
    ) => update(context, place, "SALESFORCE_QMX", (id) => salesforceCredentials(input, id)),

    userIntegrationConnectorDelete: (_source, place: Place, context) => {
      const { db } = context;
      const connector = connectorAt(context, place);
      // Synchronisations and profiles go before their connector, so none is left pointing at a
      // missing one. A synchronisation still waiting or active then finds its record gone and
      // stops. The users themselves stay.
      for (const table of [db.synchronisations, db.connectorProfiles])
        for (const { id, connectorId } of table.all())
          if (connectorId === connector.id) table.remove(id);
      db.connectors.remove(connector.id);
      return { connector };
    },
    userIntegrationSynchronisationCreate: (_source, place: Place, context) => ({
      synchronisation: synchronise(context, connectorAt(context, place)),
    }),
  },
};
