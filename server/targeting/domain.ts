import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { audienceExports } from "./exports";
import { membershipResolvers } from "./memberships";
import { audienceResolvers } from "./resolvers";
import { storedAudienceExport } from "./storedAudienceExport";
import { segmentResolvers } from "./segments/resolvers";
import { seedSegments } from "./segments/seed";

/** Audiences and the segments that companies keep. */
export const targeting: Domain = {
  resolvers: [audienceResolvers, membershipResolvers, segmentResolvers],
  owners: { userSegmentId: ofCompany((db, id) => db.userSegments.get(id)) },
  rules: {
    CohortUser: { default: "admin", fields: {} },
    CompanyAdmin: { default: "admin", fields: {} },
    UserSegment: { default: "admin", fields: {} },
    UserCompanyRecord: { default: "admin", fields: {} },
  },
  routes: { "/v1/cohort/users": audienceExports, "/v1/cohort/user": storedAudienceExport },
  seed: seedSegments,
};
