/*
 * Checks who may give places back and how places are counted, against a fixed time and two prices,
 * one paid and one free.
 */
import { expect, test } from "vitest";
import { canWithdraw, placesByPrice, type HeldSession } from "./participation";

const now = new Date("2027-03-10T12:00:00Z");
const adult = { id: "adult", name: "Adult", price: 1000 };
const child = { id: "child", name: "Child", price: 0 };
/**
 * Puts one ticket per price id into a single registration. An id outside the two prices, such as
 * "gone", stands for a price that no longer exists.
 */
const session = (priceIds: string[], registrationEnd: string): HeldSession => ({
  id: registrationEnd,
  viewerTicketCount: priceIds.length,
  registrationEnd: new Date(registrationEnd),
  prices: [adult, child],
  viewerRegistrations: [{ tickets: priceIds.map((priceId) => ({ priceId })) }],
});
/**
 * Dates without a time mean midnight UTC, so these lie 12 hours after and 36 hours before now.
 */
const [open, closed] = ["2027-03-11", "2027-03-09"] as const;

test.each([
  ["a free place while registrations are open", [session(["child"], open)], true],
  ["a paid place", [session(["adult"], open)], false],
  [
    "a free place after registrations closed",
    [session(["child"], closed), session(["adult"], open)],
    false,
  ],
  ["a place at a price that is gone", [session(["gone"], open)], false],
])("people give back by themselves: %s", (_what, sessions, may) =>
  expect(canWithdraw(sessions, now)).toBe(may),
);

test("places are counted by price, in the order in which they were taken", () => {
  expect(placesByPrice(session(["adult", "child", "adult", "gone"], open))).toEqual([
    { priceId: "adult", count: 2, price: adult },
    { priceId: "child", count: 1, price: child },
    { priceId: "gone", count: 1, price: undefined },
  ]);
});
