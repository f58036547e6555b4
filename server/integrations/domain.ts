import { ofCompany } from "../access/owner";
import type { TypeRules } from "../access/rules";
import type { Domain } from "../domain";
import { integrationChanges } from "./changes";
import { paymentAccountResolvers } from "./paymentAccount";
import { integrationResolvers } from "./resolvers";
import { seedIntegrations } from "./seed";
import { breakOff } from "./synchronise";

const forAdmins: TypeRules = { default: "admin", fields: {} };

/** HR software and its synchronisations. */
export const integrations: Domain = {
  resolvers: [integrationResolvers, integrationChanges, paymentAccountResolvers],
  owners: { connectorId: ofCompany((db, id) => db.connectors.get(id)) },
  rules: {
    UserIntegrationConfig: { default: "admin", fields: { id: "member", isEnabled: "member" } },
    UserIntegrationConnector: forAdmins,
    UserIntegrationSynchronisation: forAdmins,
    UserIntegrationProfileUser: forAdmins,
  },
  decide: breakOff,
  seed: seedIntegrations,
};
