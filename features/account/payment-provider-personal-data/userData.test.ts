/*
 * Checks the two halves of the personal data form: `missingUserData`, which decides what to ask
 * for, and the schema, which decides what to accept. Both parts start from a complete, valid
 * person and change one thing or a few per row, so a failing row points at the rule it names.
 */
import { expect, test } from "vitest";
import { subtractYears } from "../../../core/dates/dates";
import { CountryCode } from "../../../core/graphql/types.generated";
import { missingUserData } from "./missingUserData";
import { userDataFormSchema } from "./userDataFormSchema";

/**
 * The parts that `person` completes with a country and a literal `__typename`.
 */
const address = { __typename: "Address", id: "1", address1: "1 rue", zip: "69002", city: "Lyon" };
/**
 * Complete data, for which nothing is asked. Months count from zero, so 3 is April.
 */
const person = {
  billingAddress: { ...address, __typename: "Address" as const, country: CountryCode.Fr },
  birthdate: new Date(1990, 3, 12),
  nationality: "FR",
};

// Each row holds its name, the changes to `person`, the provider's refused names and the flags
// expected to be true, separated by blanks in the order that `missingUserData` returns them.
// "Unknown" shows that a foreign name does no harm.
test.each([
  ["nothing", {}, [], ""],
  ["what is missing", { nationality: null, birthdate: null }, [], "birthdate nationality"],
  ["half an address", { billingAddress: { ...person.billingAddress, zip: null } }, [], "address"],
  [
    "a city with a number",
    { billingAddress: { ...person.billingAddress, city: "Paris 15" } },
    [],
    "address",
  ],
  ["a minor's day of birth", { birthdate: subtractYears(new Date(), 15) }, [], "birthdate"],
  ["what the provider refuses", {}, ["OwnerAddress.City", "Unknown"], "address"],
])("asks for %s", (_case, changes, refused, expected) => {
  // The true flags are collected by name. Splitting "" gives one empty string, which
  // `filter(Boolean)` removes, so the first row expects an empty list.
  const asked = missingUserData({ ...person, ...changes }, refused);
  expect(Object.entries(asked).flatMap(([name, isAsked]) => (isAsked ? name : []))).toEqual(
    expected.split(" ").filter(Boolean),
  );
});

/**
 * The translation function gives back its key, so the messages can be compared as keys.
 */
const schema = userDataFormSchema(
  ((key: string) => key) as Parameters<typeof userDataFormSchema>[0],
);
/**
 * Passes the schema as it is; the blanks around `address1` are there for the last test.
 */
const valid = {
  birthdate: "1990-04-12",
  nationality: "FR",
  address1: " 1 rue des Lilas ",
  zip: "69002",
  city: "Saint-Étienne",
  country: "FR",
};
// The whole list of messages is compared, so a second message for the same value fails the row.
// "12/2" must not reach the age check, nor blanks the city pattern. January 1st fifteen years back
// is under the minimum age of 16 on whatever day the test runs.
test.each([
  ["birthdate", "1899-12-31", "birthdate.rules.invalid"],
  ["birthdate", "", "birthdate.rules.invalid"],
  ["birthdate", "12/2", "birthdate.rules.invalid"],
  ["birthdate", `${new Date().getFullYear() - 15}-01-01`, "birthdate.rules.minAge"],
  ["city", "Paris 15", "city.rules.invalid"],
  ["city", "  ", "city.rules.required"],
  ["country", "", "country.rules.required"],
  ["country", "XX", "country.rules.required"],
  ["address1", " ", "address1.rules.required"],
])("%s %j is refused once", (field, value, message) => {
  // One field is replaced in otherwise valid values, so any issue comes from that field.
  const { error } = schema.safeParse({ ...valid, [field]: value });
  expect(error?.issues.map((issue) => issue.message)).toEqual([message]);
});

// Trimming happens in the schema itself, so it is the parsed result that must be used, not the raw
// input.
test("values are sent without the blanks around them", () => {
  expect(schema.parse(valid).address1).toBe("1 rue des Lilas");
});
