/*
 * Creates three empty collections for integration records; each call gives new ones, so callers
 * share nothing.
 */
import { Collection } from "../collection";
import type { ConnectorRecord, ProfileRecord, SynchronisationRecord } from "./records";

export const createIntegrationsTables = () => ({
  connectors: new Collection<ConnectorRecord>(),
  connectorProfiles: new Collection<ProfileRecord>(),
  synchronisations: new Collection<SynchronisationRecord>(),
});
