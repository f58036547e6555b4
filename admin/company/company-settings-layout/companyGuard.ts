import type { RouterContext, ViewerCompany } from "../../../frame/session/routerContext";
import { AdminCompanyRouteDocument } from "./CompanySettingsLayout.generated";

interface GuardInput {
  context: Pick<RouterContext, "graphqlClient"> & { company: ViewerCompany };
}

/** The company's settings also depend on how its people are kept in step with its HR software. */
export const companyGuard = async ({ context: { company, graphqlClient } }: GuardInput) => {
  const { data } = await graphqlClient.query({ query: AdminCompanyRouteDocument });
  const featureConfig = { ...company.featureConfig, ...data?.viewer?.company?.featureConfig };
  return { company: { ...company, featureConfig } };
};
