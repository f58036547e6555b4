import type { CompanyUpdateInput } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError } from "../errors";
import type { Resolvers } from "../resolvers";
import type { CompanyRecord } from "./records";

const companyUpdate = (
  _source: unknown,
  { companyId, input }: { companyId: string; input: CompanyUpdateInput },
  { db }: Context,
) => {
  const { importMapping, ...others } = input;
  const [unknown] = Object.keys(others);
  if (unknown) throw new ApiError("not-implemented", `A company's ${unknown} can't be changed yet`);
  const company = db.companies.get(companyId);
  if (!company) throw new ApiError("company/not-found");
  if (company.features.blockUpdateCompany) throw new ApiError("company/update-blocked");
  if (importMapping !== undefined) company.importMapping = importMapping;
  return { company };
};

export const companyResolvers: Resolvers = {
  Mutation: { companyUpdate },
  Company: { importMapping: ({ importMapping }: CompanyRecord) => importMapping ?? null },
};
