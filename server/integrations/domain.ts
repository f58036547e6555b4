import type { Domain } from "../domain";

/** HR software and its synchronisations. */
export const integrations: Domain = {
  // No such software is connected yet, so none knows anybody.
  resolvers: [{ User: { userIntegrationProfiles: () => [] } }],
};
