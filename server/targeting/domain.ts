import type { Domain } from "../domain";
import { audienceExports } from "./exports";
import { membershipResolvers } from "./memberships";
import { audienceResolvers } from "./resolvers";

/** Audiences and the segments that companies keep. */
export const targeting: Domain = {
  resolvers: [audienceResolvers, membershipResolvers],
  rules: {
    CohortUser: { default: "admin", fields: {} },
    CompanyAdmin: { default: "admin", fields: {} },
  },
  routes: { "/v1/cohort/users": audienceExports },
};
