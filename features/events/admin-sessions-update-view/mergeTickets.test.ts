/*
 * Checks how tickets written in the form are merged with those stored meanwhile. Each case is made
 * of the list from when the form was opened, the list as written and the list as it is now. Ids
 * double as names, which lets the expected rows be read without looking anything up.
 */
import { expect, test } from "vitest";
import { gatheringSessionSchema } from "../session-form/gatheringSessionSchema";
import { priceFromRecord, type StoredPrice } from "../session-form/priceFromRecord";
import { findDeletedTicket, mergeTickets } from "./mergeTickets";

/**
 * Tickets with the same id are equal unless a change is given, so a difference found by the merge
 * comes from that change alone.
 */
const ticket = (id: string, change: Partial<StoredPrice> = {}): StoredPrice => ({
  id,
  name: id,
  price: 0,
  maxTicketCount: null,
  ticketsCount: 0,
  targets: ["USER", "CHILDREN"],
  userMaxTicketCount: 2,
  userProperties: { contract: null, minSeniorityInMonths: 3, maxSeniorityInMonths: null },
  childrenProperties: { minAge: 3, maxAge: 12 },
  ...change,
});

test("what somebody else has done to the tickets since stays", () => {
  const before = ["mine", "theirs", "gone", "removed"].map((id) => ticket(id));
  const day = (days: number) => new Date(Date.now() + days * 86_400_000);
  // As the form hands them over, checked.
  const { prices: written } = gatheringSessionSchema().parse({
    address: "Here",
    registrationStart: day(1),
    registrationEnd: day(2),
    sessionStart: day(3),
    sessionEnd: day(4),
    prices: [
      { ...priceFromRecord(ticket("mine")), maxTicketCount: 5 },
      priceFromRecord(ticket("theirs")),
      priceFromRecord(ticket("gone")),
      { name: "new", targets: { PARTNER: true } },
    ],
  });
  // Compared with the first list, "mine" and "theirs" were changed by somebody else, "gone" was
  // deleted and "added" is new. "removed" is still stored, but the form no longer has it.
  const now = [
    ticket("mine", { price: 800 }),
    ticket("theirs", { maxTicketCount: 40 }),
    ticket("removed"),
    ticket("added"),
  ];
  // "mine" takes 5 from the form and 800 from the store. "theirs" was left alone in the form, so
  // the stored 40 wins. "new" has no id and is kept, and "added" comes last.
  expect(
    mergeTickets(written, before, now).map(({ name, maxTicketCount, price }) => [
      name,
      maxTicketCount,
      price,
    ]),
  ).toEqual([
    ["mine", 5, 800],
    ["theirs", 40, undefined],
    ["new", undefined, undefined],
    ["added", undefined, undefined],
  ]);
});

test("a deleted ticket is named only to somebody who has changed it", () => {
  const before = [ticket("kept"), ticket("gone")];
  const written = before.map(priceFromRecord);
  const renamed = written.map((price) => ({ ...price, name: "new" }));
  expect(findDeletedTicket(written, before, [ticket("kept")])).toBeUndefined();
  // Renamed, but still stored, so there is nothing to tell.
  expect(findDeletedTicket(renamed, before, before)).toBeUndefined();
  expect(findDeletedTicket(renamed, before, [ticket("kept")])?.name).toBe("gone");
});
