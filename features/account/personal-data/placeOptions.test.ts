/*
 * Guards the lists behind the country and nationality selects against gaps and ambiguous labels.
 */
import { expect, test } from "vitest";
import { CountryCode } from "../../../core/graphql/types.generated";
import { countryCodes } from "../../../core/places/countryCodes";
import { getNationalityOptions } from "./placeOptions";

test("places are the API's, and nationalities can be told apart", () => {
  // The order counts too, as arrays are compared item by item.
  expect(countryCodes).toEqual(Object.values(CountryCode));
  const labels = getNationalityOptions("fr").map(({ label }) => label);
  // A set drops duplicates, so equal sizes mean that no label occurs twice.
  expect(new Set(labels).size).toBe(labels.length);
  expect(labels).toContain("Congolaise (Congo-Kinshasa)");
});
