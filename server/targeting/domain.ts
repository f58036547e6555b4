import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { audienceResolvers } from "./resolvers";
import { segmentResolvers } from "./segments/resolvers";
import { seedSegments } from "./segments/seed";

/** Audiences and the segments that companies keep. */
export const targeting: Domain = {
  resolvers: [audienceResolvers, segmentResolvers],
  owners: { userSegmentId: ofCompany((db, id) => db.userSegments.get(id)) },
  rules: {
    CohortUser: { default: "admin", fields: {} },
    UserSegment: { default: "admin", fields: {} },
    UserCompanyRecord: { default: "admin", fields: {} },
  },
  seed: seedSegments,
};
