/*
 * Gives the demo company a fixed list of contacts, with pictures borrowed from its users. It reads
 * the users' table, so the users must be there before, or all contacts stay without a picture.
 */
import { stableId } from "../catalog/stableId";
import type { Database } from "../database";
import { demoCompanyId } from "../people/companies";

/**
 * The order here becomes the order of the contacts.
 */
const contacts: [firstName: string, lastName: string, jobTitle: string, phone: string | null][] = [
  ["Nadia", "Benali", "Secrétaire du CSE", "04 78 00 12 34"],
  ["Thomas", "Girard", "Trésorier du CSE", "06 39 98 45 12"],
  ["Claire", "Fontaine", "Ressources humaines", "04 78 00 12 40"],
  ["Samir", "Kaci", "Référent santé et sécurité", "06 39 98 07 61"],
  ["Marion", "Delorme", "Assistante sociale", null],
];

/** Whom to call at the demo company; the others have named nobody yet. */
export const seedContacts = (db: Database): void => {
  const portraits = db.users
    .where(({ companyId, avatarId }) => companyId === demoCompanyId && avatarId !== null)
    .map(({ avatarId }) => avatarId);
  // Places 0, 2 and 4 take the portrait with the same index and the others none. With three
  // portraits, place 4 finds nothing and gets null.
  for (const [position, [firstName, lastName, jobTitle, phone]] of contacts.entries())
    db.pointsOfContact.insert({
      __typename: "PointOfContact",
      id: stableId(`contact ${firstName} ${lastName}`),
      companyId: demoCompanyId,
      firstName,
      lastName,
      jobTitle,
      email: `${firstName}.${lastName}@lumen.example`.toLowerCase(),
      phone,
      pictureId: (position % 2 === 0 && portraits[position]) || null,
      position,
    });
};
