import type {
  UserIntegrationConnectorProvider,
  UserIntegrationProfileUserStatus,
  UserIntegrationSynchronisationStatus,
} from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

/** What may be shown of the way in. Keys and passwords go to the HR software once and are not kept. */
export type CredentialsRecord =
  | { __typename: "UserIntegrationLuccaCredentials"; id: string; domain: string }
  | {
      __typename: "UserIntegrationSalesforceQmxCredentials";
      id: string;
      rootUrl: string;
      clientId: string;
      login: string;
    };

export interface ConnectorRecord extends Entity {
  __typename: "UserIntegrationConnector";
  companyId: string;
  providerName: UserIntegrationConnectorProvider;
  credentials: CredentialsRecord;
  createdAt: string;
  updatedAt: string;
  synchronisationFrequency: string;
  nextSynchronisationDate: string;
}

/** Somebody as the HR software knows them, with the user they are here, if any. */
export interface ProfileRecord extends Entity {
  __typename: "UserIntegrationProfileUser";
  companyId: string;
  connectorId: string;
  providerEmail: string | null;
  linkedUserId: string | null;
}

export interface HandledProfile {
  profileId: string;
  action: UserIntegrationProfileUserStatus;
}

export interface SynchronisationRecord extends Entity {
  __typename: "UserIntegrationSynchronisation";
  companyId: string;
  connectorId: string;
  status: UserIntegrationSynchronisationStatus;
  failureCode: string | null;
  createdAt: string;
  startedAt: string | null;
  endedAt: string | null;
  handled: HandledProfile[];
}
