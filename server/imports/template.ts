/*
 * Builds the columns of the spreadsheet templates for adding or deactivating people. Each column
 * pairs a French title with a key, and its value function takes no notice of the row and returns
 * that key, so a null row is enough to print the keys under the titles.
 */
import type { CompanyRecord } from "../people/records";
import type { Column } from "../spreadsheets/cells";

const identity = [
  ["Prénom (obligatoire)", "firstname"],
  ["Nom (obligatoire)", "lastname"],
  ["E-mail professionnel (obligatoire)", "email"],
] as const;

/** Under titles by which the import knows the fields. */
const details = [
  ["E-mail personnel", "contactEmail"],
  ["Date de naissance", "birthdate"],
  ["Nationalité", "nationality"],
  ["Téléphone", "phone"],
  ...(["facturation", "livraison"] as const).flatMap((of) => {
    // The key's prefix follows the French word: "Code postal de livraison" is paired with
    // shippingAddress_zip.
    const address = of === "facturation" ? "billingAddress" : "shippingAddress";
    return [
      [`Adresse de ${of}`, `${address}_address1`],
      [`Code postal de ${of}`, `${address}_zip`],
      [`Ville de ${of}`, `${address}_city`],
      [`Pays de ${of}`, `${address}_country`],
    ] as const;
  }),
  ["Type d’accès", "role"],
  ["Date d’arrivée", "joinedAt"],
  ["Date de départ", "leftAt"],
  ["Localisation", "worksite"],
  ["Poste", "jobTitle"],
  ["Contrat", "contract"],
] as const;

/** The second row of a template names its columns for machines: the import knows it by them. */
export const templateColumns = (
  { customFields }: CompanyRecord,
  importType: "users-add" | "users-deactivate",
): Column<null>[] => {
  // Adding puts the company's own fields after the fixed ones. Deactivating asks for nothing but
  // the address.
  const columns =
    importType === "users-add"
      ? [...identity, ...details, ...customFields.map(({ key, label }) => [label, key] as const)]
      : [["E-mail professionnel (obligatoire)", "email"] as const];
  return columns.map(([title, key]) => ({ title, value: () => key }));
};
