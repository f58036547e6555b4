import type { Domain } from "../domain";
import { audienceResolvers } from "./resolvers";

/** Audiences and the segments that companies keep. */
export const targeting: Domain = {
  resolvers: [audienceResolvers],
  rules: { CohortUser: { default: "admin", fields: {} } },
};
