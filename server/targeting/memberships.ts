/*
 * Lists the contracts, job titles and worksites found in a company and the companies within it,
 * each with its number of memberships. The company resolver only passes its id on in an admin
 * object, and each field of that object then goes through all memberships on its own.
 */
import type { Context } from "../context";
import type { CompanyRecord, MembershipRecord } from "../people/records";
import type { Resolvers } from "../resolvers";
import { companiesWithin } from "./audience";

interface CompanyAdmin {
  __typename: "CompanyAdmin";
  id: string;
  companyId: string;
}

/** The values that occur among those whom an audience can reach, and how often, by name. */
const occurrences =
  (read: (membership: MembershipRecord) => string | null) =>
  ({ companyId }: CompanyAdmin, _args: unknown, { db }: Context) => {
    const companies = companiesWithin(db, companyId);
    const counts = new Map<string | null, number>();
    for (const membership of db.memberships.all()) {
      // Memberships without a company or outside the set are left out, and so are deactivated ones
      // below.
      if (!membership.companyId || !companies.has(membership.companyId)) continue;
      if (membership.deactivatedAt) continue;
      const value = read(membership);
      // Null is counted like a value: "CDI", null, "CDI" gives 2 for "CDI" and 1 for null, which
      // sorts as an empty text.
      counts.set(value, (counts.get(value) ?? 0) + 1);
    }
    return [...counts]
      .map(([value, count]) => ({ value, count }))
      .toSorted((a, b) => (a.value ?? "").localeCompare(b.value ?? "", "fr"));
  };

export const membershipResolvers: Resolvers = {
  Company: {
    admin: ({ id }: CompanyRecord): CompanyAdmin => ({
      __typename: "CompanyAdmin",
      id: `admin-${id}`,
      companyId: id,
    }),
  },
  CompanyAdmin: {
    membershipsMetadataContracts: occurrences(({ contract }) => contract),
    membershipsMetadataJobTitles: occurrences(({ jobTitle }) => jobTitle),
    membershipsMetadataWorksites: occurrences(({ worksite }) => worksite),
  },
};
