/*
 * Runs the server on a clock that can be moved and checks, through the administrators' own
 * queries, when a month's invoice appears and what it holds. Reading is what triggers billing, so
 * the order of reads and clock moves is part of the test. It goes past the end of the month, back
 * into it to have a claim paid, and past the end again.
 */
import { expect, test } from "vitest";
import { createApp } from "../../app";
import { Backend } from "../../backend";
import { parisDay } from "../../parisDay";
import { decideReimbursement } from "../../reimbursements/decide";
import { visit } from "../../testing";
import { operation } from "../../testingOperations";

interface Invoice {
  periodStart: string;
  amount: number;
}

test("a month is billed once it has ended, with all that was used of allowances in it", async () => {
  const backend = new Backend({ instant: true });
  const { clock, db, outbox } = backend;
  const app = createApp(backend);
  // Sessions end while the clock moves.
  const ask = async (query: string, variables = {}) =>
    (await visit(app, "admin")).ask(query, variables);
  const companyId = "company-lumen";
  const latest = async () => {
    const { data } = await ask(operation("CompanySubventionInvoices"), { companyId, take: 1 });
    const { company } = data as {
      company: { subventionInvoicePagination: { nodes: [Invoice] } };
    };
    return company.subventionInvoicePagination.nodes[0];
  };
  const unread = async () => {
    const { data } = await ask("{ viewer { unreadNotificationsCount } }");
    return (data as { viewer: { unreadNotificationsCount: number } }).viewer
      .unreadNotificationsCount;
  };

  const month = parisDay(clock.now()).slice(0, 7);
  const [year, number] = month.split("-").map(Number) as [number, number];
  // Date.UTC counts months from 0 while number counts from 1, so this is the first day of the next
  // month: "2025-03" gives 1 April, 09:00 UTC, and month 12 rolls over into January.
  const afterwards = new Date(Date.UTC(year, number, 1, 9));
  const before = await unread();
  expect((await latest()).periodStart < month).toBe(true);

  clock.moveTo(afterwards);
  expect(await unread()).toBe(before + 1);
  const first = await latest();
  expect(first.periodStart.slice(0, 7)).toBe(month);
  expect(await unread()).toBe(before + 1);

  // Back in the month, a claim is paid: the invoice to come holds it too.
  clock.moveTo(null);
  // This read also drops the invoice issued a moment ago, since its month is now under way again.
  // The next one is therefore drawn afresh, with the claim in it.
  expect((await latest()).periodStart < month).toBe(true);
  const claim = db.reimbursementRequests.find(
    (one) => one.companyId === companyId && one.status === "WAITING_FOR_APPROVAL",
  )!;
  decideReimbursement({ db, outbox, now: clock.now, later: clock.later }, claim.id, {
    accept: true,
  });
  clock.moveTo(afterwards);
  expect((await latest()).amount).toBe(first.amount + claim.reimbursementAmount);
});
