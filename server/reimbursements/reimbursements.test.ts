/*
 * Tests requests from claim to payout on two levels. Some tests call the functions directly on a
 * backend that is made anew for each of them; the others send operations through one app, as a
 * signed-in account. What a test changes in that app stays for those after it, so their order and
 * their choice of seeded requests matter.
 */
import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import type { Decision } from "../decisions";
import { post, visit } from "../testing";
import { operation } from "../testingOperations";
import { createReimbursement, type ReimbursementInput } from "./create";
import { decideReimbursement } from "./decide";
import { payOutApproved } from "./payOut";

let backend: Backend;
beforeEach(() => {
  // With an instant clock the two delays of a payout, 3000 and 6000, pass within the short wait of
  // the settled helper.
  backend = new Backend({ instant: true });
});

/**
 * Returns the stored row itself, so a change made to it, such as a new birth date, is seen by the
 * code under test. An address is filled in only where there is none.
 */
const employee = () => {
  const user = backend.db.users.find(({ email }) => email === "employee@demo.example");
  if (!user) throw new Error("no employee");
  user.billingAddress ??= {
    __typename: "Address",
    id: "billing",
    address1: "3 quai Rambaud",
    address2: null,
    zip: "69002",
    city: "Lyon",
    province: null,
    country: "FR",
    formattedAddress: "3 quai Rambaud, 69002 Lyon",
  };
  return user;
};

/**
 * Built at each call, since the backend is replaced before every test.
 */
const desk = () => ({
  db: backend.db,
  now: backend.clock.now,
  later: backend.clock.later,
  outbox: backend.outbox,
});
const fund = (name: string) => backend.db.subventions.find((row) => row.name === name)?.id ?? "";
/**
 * Grants are found under the allowance's id and the person's id, joined by a hyphen.
 */
const used = (id: string) =>
  backend.db.subventionGrants.get(`${id}-${employee().id}`)?.amountConsumed ?? Number.NaN;

/**
 * Stores a blank file as a PDF invoice and returns its id. The id comes from the number of files
 * kept so far, which gives successive proofs different ids. Size and owner can be varied to break
 * one rule at a time.
 */
const proof = (size = 2000, userId = employee().id) => {
  const id = `proof-${backend.db.files.all().length}`;
  backend.uploads.keep(
    {
      id,
      originalName: "facture.pdf",
      mimetype: "application/pdf",
      type: "SUBVENTION_REIMBURSEMENT_PROOF",
      createdAt: backend.clock.now().toISOString(),
      companyId: employee().companyId,
      userId,
    },
    new Uint8Array(size),
  );
  return id;
};

/**
 * Makes a valid claim of 50 euros, paid back in full, on which a test changes only what it is
 * about. A default proof is stored even when the changes bring their own list.
 */
const claim = (changes: Partial<ReimbursementInput> = {}, name = "Mobilité durable") => {
  const input = {
    subventions: [{ id: fund(name) }],
    customMerchant: "Atelier",
    invoiceDate: "2026-01-05",
    totalAmount: 5000,
    reimbursementAmount: 5000,
    proofIds: [proof()],
    ...changes,
  };
  // The cast lets this small object stand in for a whole context.
  const context = { ...desk(), viewer: employee() } as never;
  return createReimbursement(context, employee(), input);
};

/**
 * Gives the planned steps of a payout, one timer started from within another, time to run.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
const decide = (id: string, decision: Decision) => decideReimbursement(desk(), id, decision);

test("a request lowers its allowance when it is accepted, and is paid once somebody can be paid", async () => {
  const before = used(fund("Mobilité durable"));
  const request = claim();
  // A waiting request has not touched the allowance yet.
  expect(used(fund("Mobilité durable"))).toBe(before);
  decide(request.id, { accept: true });
  await settled();
  expect(used(fund("Mobilité durable"))).toBe(before + 5000);
  // Approved is as far as it gets: there is no bank account to pay to, so the planned transfer
  // gave up without changing the request.
  expect(request.status).toBe("APPROVED");
  expect(() => decide(request.id, { accept: false })).toThrow(/no longer/);

  const { id: userId, companyId } = employee();
  const owner = { companyId, userId };
  // The person now gets both a validated identity and an active account, after which the approved
  // request can be paid.
  backend.db.mangopayUsers.insert({
    __typename: "MangopayUser",
    id: "payee",
    ...owner,
    kycStatus: "VALIDATED",
  });
  backend.db.mangopayBankAccounts.insert({
    __typename: "MangopayBankAccount",
    id: "account",
    ...owner,
    active: true,
    ownerName: "Camille Rousseau",
    IBAN: "FR7630006000011234567890189",
  });
  // Both calls find the request approved and each plans a transfer. The first to run moves the
  // status on, and the second then sees that and stops, which leaves one payout.
  payOutApproved(desk(), userId);
  payOutApproved(desk(), userId);
  await settled();
  expect(request.status).toBe("PAY_OUT_SUCCEEDED");
  expect(request.payOuts).toHaveLength(1);
});

test("two waiting requests can't both take the same money", () => {
  // The fund grants 40,000 cents a person; both claims ask for everything that remains of it.
  const left = 40_000 - used(fund("Mobilité durable"));
  const amounts = { totalAmount: left, reimbursementAmount: left };
  // Both are taken in, because the amounts are checked against what is left but not reserved.
  const [first, second] = [claim(amounts), claim(amounts)];
  decide(first.id, { accept: true });
  // The first acceptance has used up the money, so the second must fail and leave its request
  // waiting.
  expect(() => decide(second.id, { accept: true })).toThrow(/left/);
  expect(second.status).toBe("WAITING_FOR_APPROVAL");
});

// Each row breaks one rule of an otherwise valid claim. The changes are functions because the
// table is built before any backend exists, and a proof needs one. Amounts sit just past their
// limit where they can: 5001 on an invoice of 5000, or 2501 where half of it, 2500, is paid back.
test.each<[what: string, changes: () => Partial<ReimbursementInput>, fund?: string]>([
  ["nothing", () => ({ reimbursementAmount: 0 })],
  ["more than was spent", () => ({ reimbursementAmount: 5001 })],
  ["more than is left", () => ({ totalAmount: 900_000, reimbursementAmount: 400_000 })],
  ["more than the percentage", () => ({ reimbursementAmount: 2501 }), "Sport pour tous"],
  ["tomorrow's invoice", () => ({ invoiceDate: "2099-01-01" })],
  ["no merchant", () => ({ customMerchant: "  " })],
  ["no proof", () => ({ proofIds: [] })],
  ["another's proof", () => ({ proofIds: [proof(2000, "user-2")] })],
  ["a proof that is too large", () => ({ proofIds: [proof(5 * 1024 * 1024 + 1)] })],
  ["an allowance for purchases alone", () => ({}), "Cadeau de fin d’année"],
])("a request for %s is refused and leaves nothing behind", (_what, changes, name) => {
  // Counting the requests before and after shows that the refusal came ahead of the insert.
  const count = backend.db.reimbursementRequests.all().length;
  expect(() => claim(changes(), name)).toThrow();
  expect(backend.db.reimbursementRequests.all()).toHaveLength(count);
});

test("an invoice is paid back once, and may be handed in again after a refusal", () => {
  const proofIds = [proof()];
  const first = claim({ proofIds });
  // Another total doesn't make it another invoice: the id of the proof is what counts.
  expect(() => claim({ proofIds, totalAmount: 6000 })).toThrow();
  decide(first.id, { accept: false, reason: "Unreadable" });
  // The rejected request no longer holds the proof, so a second request with its own id is made.
  expect(claim({ proofIds }).id).not.toBe(first.id);
});

test("the provider's refusal names its fields", () => {
  // The birth date alone causes the refusal. The error names the field as the provider does,
  // Birthday, and not as the user record does.
  employee().birthdate = "2020-01-01";
  expect(() => claim()).toThrow(
    expect.objectContaining({
      code: "mangopay/param-error",
      details: { errors: { Birthday: expect.any(String) } },
    }),
  );
});

/**
 * Shared by all the tests below that go through HTTP operations.
 */
const app = createApp({ instant: true });
/**
 * A seeded request of the demo employee that still waits for a decision.
 */
const id = "reimbursement-books";

// Operations without an entry for variables are sent with none.
test.each<[string, object?]>([
  ["AdvantageDetailReimbursement", { filter: { status: { isNot: "CANCELLED" } } }],
  ["AdvantageReimbursementFunnel"],
  ["RefundAdvantageStep", { filter: { spendingMode: "REIMBURSEMENT" } }],
  ["UserReimbursementCapacity"],
  ["reimbursementDetail", { id }],
  ["ReimbursementDetailStatus", { id }],
  ["ReimbursementDetailViewerStatus"],
  ["GetSubventionReimbProofs", { subventionReimbursementRequestId: id }],
  ["UserAdvantagesRefunds", { take: 2 }],
  ["UserPaymentsStatus"],
  ["UserPendingReimbursementsList"],
  ["UserReimbursementsList", { filter: { status: { notIn: ["CANCELLED"] } } }],
])("%s answers every field that its screen selects", async (name, variables) => {
  // An error on any selected field would show up in the errors, even where the rest of the data
  // came back.
  const { data, errors } = await (await visit(app, "employee")).ask(operation(name), variables);
  expect(errors).toBeUndefined();
  expect(JSON.stringify(data)).toContain("id");
});

test("a request is its employee's: colleagues can neither read nor withdraw it", async () => {
  const codes = async (account: string) => {
    const { ask } = await visit(app, account);
    const read = await ask(operation("reimbursementDetail"), { id });
    const cancelled = await ask(operation("cancelReimbursement"), { id });
    return [read, cancelled].map(({ errors }) => errors?.[0]?.extensions.code);
  };
  const unknown = "subvention-reimbursement-request/not-found";
  // A colleague gets the same code for reading and for withdrawing, and it doesn't reveal that the
  // request exists.
  expect(await codes("new")).toEqual([unknown, unknown]);
  // The employee's first visit withdraws the request, so this line has to come before the next
  // one, where a second withdrawal is too late.
  expect(await codes("employee")).toEqual([undefined, undefined]);
  expect((await codes("employee"))[1]).toBe("subvention-reimbursement-request/already-processed");
});

test("a decision made from outside reaches the person", async () => {
  const { ask } = await visit(app, "employee");
  const unread = async () =>
    JSON.stringify((await ask("{ viewer { unreadNotificationsCount } }")).data);
  // The whole answer is compared as text; only a change matters here, not the number itself.
  const before = await unread();
  const decision = { decide: { id: "reimbursement-repair", accept: false, reason: "Illisible" } };
  expect((await post(app, "/dev/control", decision)).status).toBe(200);
  // The same decision sent again meets a request that is already rejected, which is answered as a
  // conflict.
  expect((await post(app, "/dev/control", decision)).status).toBe(409);
  expect(await unread()).not.toBe(before);
});

const waitingId = "reimbursement-pass";
/**
 * In cents, and less than the invoice, so that the tests can tell the amount paid back from the
 * total.
 */
const approval = { totalAmount: 18_240, reimbursementAmount: 15_000 };
const wallet = `{ company(companyId: "company-lumen") {
  mangopayUser { defaultWallet { balance } }
  subventionPagination(filter: { name: { search: "Mobilité durable" } }) { budgetConsumedBigInt }
} }`;

/** What the company holds, and what the allowance has cost it. */
const figures = async () => {
  // The numbers are picked out of the answer's text, in the order in which the query asks for
  // them: the balance first, the consumed budget second. Swapping the two parts of the query would
  // swap the figures.
  const { data } = await (await visit(app, "admin")).ask(wallet);
  const [balance, consumed] = JSON.stringify(data).match(/\d+(?=[,}])/g) ?? [];
  return { balance: Number(balance), consumed: Number(consumed) };
};

/**
 * Signs in anew at each call, so several approvals can run side by side like those of separate
 * administrators.
 */
const approve = async (input: object = approval, requestId = waitingId, account = "admin") => {
  const { ask } = await visit(app, account);
  const query = operation("CompanyReimbursementValidationApprove");
  return ask(query, { id: requestId, input });
};

test("administrators who decide at once pay once, and all figures move by the same cents", async () => {
  const before = await figures();
  // The three requests overlap, but a decision runs without a pause once it has begun: one gets
  // through and two come late.
  const answers = await Promise.all([approve(), approve(), approve()]);
  const late = "subvention-reimbursement-request/already-processed";
  const refused = answers.filter(({ errors }) => errors?.[0]?.extensions.code === late);
  expect(refused).toHaveLength(2);
  expect(JSON.stringify(answers)).toContain('"reimbursementAmount":15000');
  // The wallet falls and the consumed budget rises by the 15,000 approved, once and not three
  // times.
  expect(await figures()).toEqual({
    balance: before.balance - 15_000,
    consumed: before.consumed + 15_000,
  });
});

// Paying 15,000 on an invoice of 100 breaks a field rule, whereas 99,999 on an equal invoice fails
// earlier, on the budget. Rows without an account are sent by the administrator.
test.each<[what: string, input: object, code: string, account?: string]>([
  ["more than the invoice", { ...approval, totalAmount: 100 }, "validation-error"],
  ["nothing", { ...approval, reimbursementAmount: 0 }, "validation-error"],
  [
    "more than is left",
    { totalAmount: 99_999, reimbursementAmount: 99_999 },
    "subvention/total-budget-exceeded",
  ],
  ["an employee's own", approval, "company/role-admin-required", "employee"],
  ["another company's", approval, "subvention-reimbursement-request/not-found", "other-company"],
])("an approval of %s changes nothing", async (_what, input, code, account) => {
  const before = await figures();
  const { errors } = await approve(input, "reimbursement-lock", account);
  expect(errors?.[0]?.extensions.code).toBe(code);
  expect(await figures()).toEqual(before);
});

test("a wallet that is too low pays nothing", () => {
  const request = claim();
  // One cent short of the 5000 claimed.
  backend.db.companyBalances.update(request.companyId, { amount: 4999 });
  expect(() => decide(request.id, { accept: true })).toThrow(/wallet/);
  expect(request.status).toBe("WAITING_FOR_APPROVAL");
  // The failed approval left the request waiting, so it can be accepted now. A balance of exactly
  // the amount is enough and ends at 0.
  backend.db.companyBalances.update(request.companyId, { amount: 5000 });
  decide(request.id, { accept: true });
  expect(backend.db.companyBalances.get(request.companyId)?.amount).toBe(0);
});

test("administrators find the requests of all; as employees they see their own", async () => {
  const { ask, headers } = await visit(app, "admin");
  const count = async (filter: object, as = ask) => {
    const { data } = await as(operation("SubventionReimbursementsList"), { filter });
    return Object(data).subventionReimbursementRequestPagination.totalCount;
  };
  // Sends the same operation as the count above, but with the header that turns on admin mode.
  const asked = async (filter: object) => {
    const answer = await post(
      app,
      "/api/graphql",
      { query: operation("SubventionReimbursementsList"), variables: { filter } },
      { ...headers, "admin-mode-enabled": "true" },
    );
    const { data } = await answer.json();
    return data.subventionReimbursementRequestPagination.totalCount;
  };
  // One text is looked for in the email, the person's names and the allowance's name; a match in
  // any of them is enough.
  const found = (text: string) =>
    asked({
      status: { in: ["WAITING_FOR_APPROVAL"] },
      OR: [
        { user: { email: { contains: text } } },
        { user: { search: text } },
        { subventions: { name: { contains: text } } },
      ],
    });
  // Without admin mode the administrator is an ordinary employee, who has claimed nothing.
  expect(await count({})).toBe(0);
  expect(await asked({})).toBeGreaterThan(15);
  expect(await found("rousseau")).toBeGreaterThan(0);
  // Matches by the name of the allowance, whatever the case, and counts only waiting requests: the
  // approved one for the gym is left out.
  expect(await found("sport")).toBe(3);
  expect(await found("nobody at all")).toBe(0);
});
