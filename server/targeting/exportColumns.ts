/*
 * Defines the columns of the audience exports: who a person is, how many household members they
 * bring, and the full set that a company edits. Each column pairs a title with a function that
 * reads one user, and the spreadsheet writers call it for every cell. Values may be missing here,
 * because cellOf turns null and undefined into an empty text.
 */
import type { BeneficiaryRelationship, UsersArgsFilter } from "../../core/graphql/types.generated";
import type { Database } from "../database";
import type { AddressRecord, CompanyRecord, MembershipRecord, UserRecord } from "../people/records";
import type { Column } from "../spreadsheets/cells";
import { householdTest } from "./household";

export const identityColumns: Column<UserRecord>[] = [
  { title: "Prénom", value: ({ firstName }) => firstName },
  { title: "Nom", value: ({ lastName }) => lastName },
  { title: "E-mail professionnel", value: ({ email }) => email },
];

const householdTitles: Record<BeneficiaryRelationship, string> = {
  PARTNER: "Conjoints",
  CHILD: "Enfants",
};

/** How many members of their households the people of an audience bring along. */
export const householdColumns = (
  db: Database,
  filter: UsersArgsFilter,
  relationships: BeneficiaryRelationship[],
): Column<UserRecord>[] => {
  // Counted once, when the columns are made, so that a cell is a lookup and not another search
  // through all beneficiaries. Two children of user u1 that pass the filter give "CHILD u1" the
  // count 2.
  const counts = new Map<string, number>();
  for (const { userId, relationship } of db.beneficiaries.where(householdTest(filter))) {
    const key = `${relationship} ${userId}`;
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  return relationships.map((relationship) => ({
    title: householdTitles[relationship],
    // People without an entry get 0, not an empty cell.
    value: ({ id }) => counts.get(`${relationship} ${id}`) ?? 0,
  }));
};

/**
 * Four columns for one kind of address. A person without that address still fills all four, with
 * empty cells, so the columns stay in line.
 */
const address = (
  of: string,
  read: (user: UserRecord) => AddressRecord | null,
): Column<UserRecord>[] => [
  { title: `Adresse de ${of}`, value: (user) => read(user)?.address1 },
  { title: `Code postal de ${of}`, value: (user) => read(user)?.zip },
  { title: `Ville de ${of}`, value: (user) => read(user)?.city },
  { title: `Pays de ${of}`, value: (user) => read(user)?.country },
];

/** All that a company may edit in a file, under the titles by which the import knows the fields. */
export const fullColumns = (db: Database, company: CompanyRecord): Column<UserRecord>[] => {
  // Wraps a reader of memberships as a column of users. The membership is fetched for each cell,
  // and a user without one gets an empty cell instead of an error.
  const membership = (
    title: string,
    read: (membership: MembershipRecord) => unknown,
  ): Column<UserRecord> => ({
    title,
    value: ({ membershipId }) => {
      const found = db.memberships.get(membershipId);
      return found && read(found);
    },
  });
  // The company's own fields come last, in the order of its settings. A field that a person never
  // filled in gives an empty cell.
  return [
    { title: "Id", value: ({ id }) => id },
    ...identityColumns,
    { title: "E-mail personnel", value: ({ contactEmail }) => contactEmail },
    { title: "Date de naissance", value: ({ birthdate }) => birthdate },
    { title: "Nationalité", value: ({ nationality }) => nationality },
    { title: "Téléphone", value: ({ phone }) => phone },
    ...address("facturation", ({ billingAddress }) => billingAddress),
    ...address("livraison", ({ shippingAddress }) => shippingAddress),
    membership("Type d’accès", ({ role }) => role),
    membership("Date d’arrivée", ({ joinedAt }) => joinedAt),
    membership("Date de départ", ({ leftAt }) => leftAt),
    membership("Localisation", ({ worksite }) => worksite),
    membership("Poste", ({ jobTitle }) => jobTitle),
    membership("Contrat", ({ contract }) => contract),
    ...company.customFields.map(({ key, label }) =>
      membership(label, ({ customFields }) => customFields[key]),
    ),
  ];
};
