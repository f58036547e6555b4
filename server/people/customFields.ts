import type {
  CustomFieldCreateInput,
  CustomFieldDeleteInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";
import type { Resolvers } from "../resolvers";
import type { CompanyRecord } from "./records";

/** A company's own fields and those of the companies above it, whose administrators fill them in, too. */
const fieldsOf = (db: Database, companyId: string | null): CompanyRecord["customFields"] => {
  const company = db.companies.get(companyId);
  return company ? [...company.customFields, ...fieldsOf(db, company.parentId)] : [];
};

/** New values over those that a member has, by the fields of their company. */
export const mergeCustomFields = (
  db: Database,
  companyId: string | null,
  before: Record<string, unknown>,
  changes: Record<string, unknown>,
): Record<string, unknown> => {
  const fields = fieldsOf(db, companyId);
  const isWrong = ([key, value]: [string, unknown]) => {
    const type = fields.find((field) => field.key === key)?.type;
    if (!type) return true;
    if (value === null) return false;
    return type === "INTEGER" ? !Number.isSafeInteger(value) : typeof value !== "string";
  };
  const wrong = Object.entries(changes).filter(isWrong);
  if (wrong.length)
    throw validationError(Object.fromEntries(wrong.map(([key]) => [key, "isCustomField"])));
  return { ...before, ...changes };
};

const companyOf = ({ db }: Context, id: string) => {
  const company = db.companies.get(id);
  if (!company) throw new ApiError("company/not-found");
  return company;
};

export const customFieldResolvers: Resolvers = {
  Mutation: {
    // A field that another administrator has added meanwhile is what was asked for.
    customFieldCreate: (
      _source,
      { companyId, input }: { companyId: string; input: CustomFieldCreateInput },
      context,
    ) => {
      const company = companyOf(context, companyId);
      const { key, label, type } = input;
      if (!/^\w{1,50}$/.test(key)) throw validationError({ key: "isKey" });
      if (!label.trim()) throw validationError({ label: "isNotEmpty" });
      if (!company.customFields.some((field) => field.key === key))
        company.customFields = [...company.customFields, { key, label: label.trim(), type }];
      return { company };
    },
    // What members have stays with them, for the day the field comes back.
    customFieldDelete: (
      _source,
      { companyId, input }: { companyId: string; input: CustomFieldDeleteInput },
      context,
    ) => {
      const company = companyOf(context, companyId);
      company.customFields = company.customFields.filter(({ key }) => key !== input.key);
      return { company };
    },
  },
};
