import * as z from "zod/mini";

/** What lists of people are filtered by: the part of the API's filter that the columns write. */
const states = ["ADMIN", "CREATED", "DEACTIVATED", "INVITED", "USER"] as const;
export type MemberState = (typeof states)[number];

const texts = z.array(z.string());
const someOf = z.optional(z.object({ in: texts }));

const customFieldFilter = z.object({
  key: z.string(),
  min: z.optional(z.int()),
  max: z.optional(z.int()),
  search: z.optional(z.string()),
});
export type CustomFieldFilter = z.infer<typeof customFieldFilter>;

const usersFilter = z.object({
  companyMembership: z.optional(
    z.object({
      state: z.optional(
        z.object({
          include: z.optional(z.array(z.enum(states))),
          exclude: z.optional(z.array(z.enum(states))),
        }),
      ),
      contract: someOf,
      worksite: someOf,
      seniority: z.optional(
        z.object({
          gte: z.optional(z.int()),
          nulls: z.optional(z.enum(["EXCLUDED", "INCLUDED", "ONLY"])),
        }),
      ),
      company: z.optional(z.object({ id: z.object({ in: texts }) })),
      customFields: z.optional(z.array(customFieldFilter)),
    }),
  ),
  beneficiaries: z.optional(
    z.object({ SOME: z.object({ status: z.object({ in: z.array(z.literal("PENDING")) }) }) }),
  ),
});
export type UsersFilter = z.infer<typeof usersFilter>;
type MembershipFilter = NonNullable<UsersFilter["companyMembership"]>;

/** The filter in the address; none there stands for the usual one. */
export const filterSearch = z.catch(z.optional(usersFilter), undefined);

/** Everybody who has access, or may get it. */
export const defaultUsersFilter: UsersFilter = {
  companyMembership: {
    state: { include: ["CREATED", "ADMIN", "INVITED", "USER"], exclude: ["DEACTIVATED"] },
  },
};

export const withMembership = (filter: UsersFilter, changes: MembershipFilter): UsersFilter => ({
  ...filter,
  companyMembership: { ...filter.companyMembership, ...changes },
});

/** Those without access show only where they are asked for, or where no state is. */
export const excludeDeactivated = (filter: UsersFilter): UsersFilter => {
  const include = filter.companyMembership?.state?.include;
  return include?.length && !include.includes("DEACTIVATED")
    ? withMembership(filter, { state: { include, exclude: ["DEACTIVATED"] } })
    : filter;
};

/** No condition but the choice of companies, which is no filter to people. */
export const resetUsersFilter = ({ companyMembership }: UsersFilter): UsersFilter =>
  companyMembership?.company ? { companyMembership: { company: companyMembership.company } } : {};

/** How many columns restrict the list. */
export const countFilters = ({ companyMembership, beneficiaries }: UsersFilter): number => {
  const { contract, worksite, state, seniority, customFields } = companyMembership ?? {};
  const isSet = [
    contract?.in.length,
    worksite?.in.length,
    state?.include?.length,
    seniority?.gte,
    beneficiaries?.SOME.status.in.length,
  ];
  return isSet.filter(Boolean).length + (customFields?.length ?? 0);
};

/** Puts the latest condition on a field in the place of the one before; an empty one takes it away. */
export const withCustomField = (filter: UsersFilter, entry: CustomFieldFilter): UsersFilter => {
  const others = (filter.companyMembership?.customFields ?? []).filter(
    ({ key }) => key !== entry.key,
  );
  const isEmpty = !entry.search && !entry.min && !entry.max;
  return withMembership(filter, { customFields: isEmpty ? others : [...others, entry] });
};
