/*
 * Turns a person's user and membership records into one flat set of named values, and writes
 * changes in that form back to the records. User fields and custom fields keep their own names,
 * while membership fields carry the prefix companyMembership_ and address parts the name of their
 * address, as in billingAddress_zip. The planner compares a row with the flat form and judges
 * addresses on it before anything is stored. Both directions depend on the same field lists and
 * prefixes, so a change to one of these must hold for reading and writing alike.
 */
import type { Context } from "../context";
import { notifyNewEmail } from "../notifications/notify";
import { addressOf } from "../people/addresses";
import { roleIdsOf } from "../people/newMember";
import type { AddressRecord, MembershipRecord, UserRecord } from "../people/records";
import type { FieldValue, Values } from "./recap";

const addresses = ["billingAddress", "shippingAddress"] as const;
const addressParts = ["address1", "zip", "city", "country"] as const;
const userFields = [
  "email",
  "firstName",
  "lastName",
  "contactEmail",
  "birthdate",
  "nationality",
  "phone",
] as const;
const memberFields = ["role", "joinedAt", "leftAt", "worksite", "jobTitle", "contract"] as const;

/** All that a file may say of a person, as it stands now. */
export const valuesOf = (user: UserRecord, membership: MembershipRecord): Values => {
  // Custom fields go in first, so one whose key equals a built-in name is overwritten by the
  // record's own field.
  const values: Values = { ...(membership.customFields as Values) };
  for (const name of userFields) values[name] = user[name];
  for (const name of memberFields) values[`companyMembership_${name}`] = membership[name];
  for (const address of addresses)
    for (const part of addressParts) values[`${address}_${part}`] = user[address]?.[part] ?? null;
  return values;
};

/**
 * An address with nothing in it is not half, and a missing city doesn't count. A city alone is
 * half, because street, postcode and country are absent.
 */
const isHalf = (address: Record<(typeof addressParts)[number], FieldValue>) =>
  Object.values(address).some(Boolean) && !(address.address1 && address.zip && address.country);

const partsOf = (values: Values, address: string) => ({
  address1: values[`${address}_address1`] ?? null,
  zip: values[`${address}_zip`] ?? null,
  city: values[`${address}_city`] ?? null,
  country: values[`${address}_country`] ?? null,
});

/** The addresses that would lack something without which no parcel arrives. */
export const halfAddresses = (values: Values): string[] =>
  addresses.filter((address) => isHalf(partsOf(values, address)));

/**
 * Without a street the whole address becomes null. The caller must not pass a half address: String
 * would turn a null zip into the text "null".
 */
const toAddress = (id: string, values: Values, address: string): AddressRecord | null => {
  const { address1, zip, city, country } = partsOf(values, address);
  return address1
    ? addressOf(id, {
        address1: String(address1),
        address2: null,
        zip: String(zip),
        city: String(city ?? ""),
        country: String(country),
      })
    : null;
};

/**
 * Takes only names present in the changes, so fields the file leaves out are not overwritten. With
 * the prefix, companyMembership_role comes out as role.
 */
const pick = (changes: Values, names: readonly string[], prefix = "") =>
  Object.fromEntries(
    names.flatMap((name) => (prefix + name in changes ? [[name, changes[prefix + name]]] : [])),
  );

/** Keeps what a file says of a person; all of it has been checked. */
export const keepValues = (
  { db, now }: Pick<Context, "db" | "now">,
  user: UserRecord,
  membership: MembershipRecord,
  changes: Values,
): void => {
  // An address is rebuilt whole, so a change of the zip alone still needs the stored street and
  // country from here.
  const all = { ...valuesOf(user, membership), ...changes };
  const changed = Object.keys(changes);
  // Whatever is neither a user field nor prefixed like billingAddress_zip or
  // companyMembership_role counts as a custom field.
  const customFields = Object.fromEntries(
    Object.entries(changes).filter(
      ([key]) => !userFields.some((name) => name === key) && !/^\w+(Address|Membership)_/.test(key),
    ),
  );
  const moved = addresses.filter((address) => changed.some((key) => key.startsWith(`${address}_`)));
  if ("email" in changes && changes.email !== user.email) notifyNewEmail({ db, now }, user);
  db.users.update(user.id, {
    ...pick(changes, userFields),
    ...Object.fromEntries(
      moved.map((address) => [address, toAddress(`${address}-${user.id}`, all, address)]),
    ),
    updatedAt: now().toISOString(),
  });
  // The prefix is taken off again for the record. A new role brings its roleIds along, and
  // customFields is handed over whole, with the new keys laid over the present ones.
  const employment: Partial<MembershipRecord> = pick(changes, memberFields, "companyMembership_");
  db.memberships.update(membership.id, {
    ...employment,
    ...(employment.role && { roleIds: roleIdsOf(employment.role) }),
    customFields: { ...membership.customFields, ...customFields },
  });
};
