/*
 * Pins down the month list and the month total of the allowance invoices. The clock is fixed,
 * because the list starts from the current date and would otherwise change with the day of the
 * run. The helpers shorten each month to its date and its number of invoices.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { formatDate } from "../../../core/dates/dates";
import { invoicesMonthTotal } from "./invoiceTotals";
import { listInvoiceMonths } from "./listInvoiceMonths";

// Noon on 31 December 2026, local time: without invoices, the list then starts at November.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 11, 31, 12) }));
afterEach(() => void vi.useRealTimers());

const invoice = (year: number, month: number) => ({ periodStart: new Date(year, month - 1, 15) });
const months = (...args: Parameters<typeof listInvoiceMonths>) =>
  listInvoiceMonths(...args).map(
    ({ month, invoices }) => `${formatDate(month, "YYYY-MM")} ${invoices.length}`,
  );

test("every month shows, from the last one back to the company's first", () => {
  // In Honolulu, the year goes on while the invoice of December is there.
  const invoices = [invoice(2026, 12), invoice(2026, 11), invoice(2026, 9), invoice(2026, 9)];
  // The December invoice moves the start past November. October and August have no invoice but
  // still show.
  expect(months(invoices, new Date(2026, 7, 31), false)).toEqual([
    "2026-12 1",
    "2026-11 1",
    "2026-10 0",
    "2026-09 2",
    "2026-08 0",
  ]);
  // From November 2026 back to March 2023, both included: 44 months apart, so 45 entries.
  expect(months([], new Date(2023, 2, 1), false)).toHaveLength(45);
  // Created in December, after the last finished month: the length is held at zero.
  expect(months([], new Date(2026, 11, 2), false)).toEqual([]);
});

test("months stop where the loaded invoices do", () => {
  const invoices = [invoice(2026, 11), invoice(2026, 10)];
  // More invoices are to be loaded, so the creation date of 2020 is not used and October, the last
  // loaded, ends the list.
  expect(months(invoices, new Date(2020, 0), true)).toEqual(["2026-11 1", "2026-10 1"]);
});

test("a month without its credit notes, whatever their sign", () => {
  // 10,000 and 5,000 less 2,000 make 13,000 for either sign.
  for (const amount of [-2000, 2000])
    expect(
      invoicesMonthTotal([
        { amount: 10_000, refunds: [{ amount }] },
        { amount: 5000, refunds: [] },
      ]),
    ).toBe(13_000);
});
