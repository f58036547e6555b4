/*
 * Holds the two readers of phone numbers to each other: where frenchPhoneLink knows the form,
 * findPhoneLink must give the same link, and where it doesn't, it must answer undefined and leave
 * the text to findPhoneLink.
 */
import { expect, test } from "vitest";
import { findPhoneLink, frenchPhoneLink } from "./phoneLink";

test.each(["04 78 00 12 34", "06.39.98.45.12", "+33 6 39 98 45 12", "0033 (0)6 39-98-45-12"])(
  "%s reads the same without the numbering plans",
  async (phone) => {
    // Without this check, two undefined results would be equal and the comparison below would pass
    // with nothing read.
    expect(frenchPhoneLink(phone)).toBeDefined();
    expect(frenchPhoneLink(phone)).toEqual(await findPhoneLink(phone));
  },
);

test.each([
  ["+32 470 12 34 56", { href: "tel:+32470123456", text: "+32 470 12 34 56" }],
  ["poste 12 à l'accueil", undefined],
])("%s is left to them", async (phone, link) => {
  expect(frenchPhoneLink(phone)).toBeUndefined();
  expect(await findPhoneLink(phone)).toEqual(link);
});
