/*
 * Runs titles through matchColumns and compares the field-to-column map that comes out. Each row
 * is one file, its titles in the order of its columns, because order decides between equal scores.
 */
import { expect, test } from "vitest";
import { normalizeHeaderKey } from "../../../core/imports/normalizeHeaderKey";
import { matchColumns } from "./matchColumns";

const baseFields = [
  "email",
  "firstName",
  "lastName",
  "birthdate",
  "companyMembership_jobTitle",
].map((key) => ({ key }));
const customFields = [
  { key: "service", label: "Service" },
  { key: "mail2", label: "E-mail 2" },
];
/**
 * Titles not listed get "Lyon", which is neither an address nor a date. A birthdate or email
 * matched with that sample therefore owes it to a title that scores 1.
 */
const samples: Partial<Record<string, string>> = {
  "Adresse mail": "zoe@x.fr",
  Adresse: "3 rue du Port",
  "Né(e) le - date de naissance": "31/01/1990",
};

// "Nom" and "Nom de naissance" score the same, so whichever comes first wins, while "Prénom" beats
// an earlier "Prénom 2" by a higher score.
test.each<[titles: string[], expected: Record<string, string>]>([
  [["Adresse e-mail", "Adresse"], { email: "adresse_e-mail" }],
  [["Adresse", "Adresse mail"], { email: "adresse_mail" }],
  [["Adresse"], {}],
  [["Date de naissance", "Ville de naissance"], { birthdate: "date_de_naissance" }],
  [["Ville de naissance"], {}],
  [["Né(e) le - date de naissance"], { birthdate: "ne_e_le_-_date_de_naissance" }],
  [["Prénom 2", "Prénom"], { firstName: "prenom" }],
  [["Nom", "Nom de naissance"], { lastName: "nom" }],
  [["Nom de naissance", "Nom"], { lastName: "nom_de_naissance" }],
  [
    ["SERVICE", "E-mail 2", "Poste"],
    { service: "service", mail2: "e-mail_2", companyMembership_jobTitle: "poste" },
  ],
  [["Téléphone"], {}],
])("%j feed the fields they fit best", (titles, expected) => {
  const headers = titles.map((label) => ({
    label,
    value: normalizeHeaderKey(label),
    sampleValues: [samples[label] ?? "Lyon"],
  }));
  expect(Object.fromEntries(matchColumns(headers, baseFields, customFields))).toEqual(expected);
});
