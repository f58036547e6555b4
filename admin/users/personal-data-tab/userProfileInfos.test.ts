/*
 * Pins down what a save sends and what the schema lets through. The first table checks that
 * `toMembershipInput` passes on just the changed parts, the second that gaps already stored are
 * tolerated until someone touches them, and the third how a phone number is cleaned. The schema
 * gets `(key) => key` as its translator, so no texts are loaded.
 */
import { expect, test } from "vitest";
import { toMembershipInput } from "./userProfileInfos";
import { userProfileInfosSchema, type UserProfileInfos } from "./userProfileInfosSchema";

/**
 * Complete on purpose: rows spread it and blank single parts, so each missing part they expect
 * comes from the row itself.
 */
const home = { address1: "3 rue des Lilas", zip: "38000", city: "Grenoble", country: "FR" };
const infos: UserProfileInfos = {
  role: "MEMBER",
  firstName: "Inès",
  lastName: "Rousseau",
  email: "ines@lumen.example",
  contactEmail: "ines@home.example",
  birthdate: new Date(1990, 4, 2),
  nationality: "FR",
  phone: "+33612345678",
  billingAddress: home,
  shippingAddress: home,
};

// An address with one new part is expected whole, emptied optional texts as null, and a role on
// its own without any `user` key.
test.each<[object, unknown]>([
  [
    { billingAddress: { ...home, zip: "38100" } },
    { user: { update: { billingAddress: { ...home, zip: "38100" } } } },
  ],
  [{ lastName: "Roussel" }, { user: { update: { lastName: "Roussel" } } }],
  [{ role: "ADMIN" }, { role: "ADMIN" }],
  [
    { phone: "", contactEmail: "", shippingAddress: null },
    { user: { update: { phone: null, contactEmail: null, shippingAddress: null } } },
  ],
])("of what is changed to %j, only that is sent", (changed, input) => {
  expect(toMembershipInput({ ...infos, ...changed }, changed)).toEqual(input);
});

const nowhere = { address1: "", zip: "", city: "", country: "" };
const unknown = { birthdate: null, nationality: "", billingAddress: nowhere };

// Each row gives what is stored differently from `infos`, what is then changed, and the parts that
// are refused. In the first, a zip of one space and an empty country are both missing; in the
// last, the stored billing address lacks its zip too, but it is untouched and passes.
test.each<[Partial<UserProfileInfos>, Partial<UserProfileInfos>, string[]]>([
  [{}, { shippingAddress: { ...home, zip: " ", country: "" } }, ["zip", "country"]],
  [unknown, { billingAddress: { ...nowhere, city: "Grenoble" } }, ["address1", "zip", "country"]],
  [{}, { billingAddress: nowhere }, ["address1", "zip", "city", "country"]],
  [{ shippingAddress: null }, { shippingAddress: nowhere }, ["address1", "zip", "city", "country"]],
  [{}, unknown, ["birthdate", "nationality", "address1", "zip", "city", "country"]],
  [unknown, { lastName: "Roussel" }, []],
  [{ billingAddress: { ...home, zip: "" } }, { lastName: "Roussel" }, []],
])("of what was %j, %j still lacks %j", async (before, changes, missing) => {
  const stored = { ...infos, ...before };
  const schema = userProfileInfosSchema((key) => key, stored);
  const { error } = await schema.safeParseAsync({ ...stored, ...changes });
  // Takes the last step of each path, so `billingAddress.zip` and `shippingAddress.zip` both read
  // as `zip`. The order matters to `toEqual` and follows the schema's keys, then the order of the
  // address parts.
  expect(error?.issues.map(({ path }) => path.at(-1)) ?? []).toEqual(missing);
});

// An undefined result stands for a refusal, because a failed parse has no data. A lone space is
// trimmed to an empty phone, which is allowed.
test.each([
  ["06 12 34 56 78", "06 12 34 56 78"],
  [" ", ""],
  ["12", undefined],
])("the phone %j is taken as %j", async (phone, taken) => {
  const schema = userProfileInfosSchema((key) => key, infos);
  const { data } = await schema.safeParseAsync({ ...infos, phone });
  expect(data?.phone).toBe(taken);
});
