/*
 * Checks the three ticket rules together on the same counts, so that a change to one shows its
 * effect beside the others.
 */
import { expect, test } from "vitest";
import { isFull, isTicketDisabled, ticketMaximum } from "./ticketRows";

// The counts are all places, places taken, quota and tickets held. The first row gives min(50 -
// 47, 4 - 2) = 2, and a null limit leaves only the quota to count.
test.each([
  ["the person's own limit", [50, 47, 4, 2], 2, false, false],
  ["the places left", [50, 49, 4, 0], 1, false, false],
  ["no limit of places", [null, 47, 3, 0], 3, false, false],
  ["sold out", [50, 50, 4, 0], 0, true, true],
  ["as many held as allowed", [50, 47, 2, 2], 0, false, true],
  ["more held than allowed by now", [50, 47, 1, 2], -1, false, false],
] as const)("how many more tickets one may take: %s", (_what, counts, maximum, full, disabled) => {
  const [maxTicketCount, currentTicketCount, quotaMax, ownedCount] = counts;
  const ticket = { maxTicketCount, currentTicketCount, quotaMax, ownedCount };
  expect([ticketMaximum(ticket), isFull(ticket), isTicketDisabled(ticket)]).toEqual([
    maximum,
    full,
    disabled,
  ]);
});
