import { expect, test } from "vitest";
import { toMembershipInput } from "./userProfileInfos";
import { userProfileInfosSchema, type UserProfileInfos } from "./userProfileInfosSchema";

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

test("what was emptied is cleared, or left as it was", () => {
  const update = (changes: Partial<UserProfileInfos>) =>
    toMembershipInput({ ...infos, ...changes }, infos).user?.update;
  expect(update({})).toEqual({ ...infos, role: undefined });
  expect(update({ phone: "", contactEmail: "" })).toMatchObject({
    phone: null,
    contactEmail: null,
  });
  const kept = update({
    birthdate: null,
    nationality: "",
    billingAddress: { ...home, address1: "3" },
    shippingAddress: { ...home, address1: "" },
  });
  for (const field of ["birthdate", "nationality", "billingAddress", "shippingAddress"])
    expect(kept).not.toHaveProperty(field);
  expect(update({ shippingAddress: null })).toMatchObject({ shippingAddress: null });
});

test("what the person has corrected meanwhile is not sent back", () => {
  expect(toMembershipInput(infos, { lastName: "Rousseau" })).toEqual({
    user: { update: { lastName: "Rousseau" } },
  });
});

test.each([
  [{ ...home, zip: " ", country: "" }, ["zip", "country"]],
  [{ address1: "", zip: "", city: "", country: "" }, []],
])("an address is given whole or not at all: %j lacks %j", async (shippingAddress, missing) => {
  const schema = userProfileInfosSchema((key) => key);
  const { error } = await schema.safeParseAsync({ ...infos, shippingAddress });
  expect(error?.issues.map(({ path }) => path) ?? []).toEqual(
    missing.map((part) => ["shippingAddress", part]),
  );
});

test.each([
  ["06 12 34 56 78", "06 12 34 56 78"],
  [" ", ""],
  ["12", undefined],
])("the phone %j is taken as %j", async (phone, taken) => {
  const { data } = await userProfileInfosSchema((key) => key).safeParseAsync({ ...infos, phone });
  expect(data?.phone).toBe(taken);
});
