/*
 * Tests the wallet through the app's own requests: bank accounts, identity papers, treasury
 * accounts and the partner card, then who may see them. One app serves nearly all tests and is
 * reset before each, when the employee signs in again and gives the personal data that the
 * provider asks for. The helpers act as that employee unless another ask is passed.
 */
import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { post, visit } from "../testing";
import { operation } from "../testingOperations";

/**
 * With instant on, papers are already decided when a test next looks; the test about slow checks
 * makes its own app without it.
 */
const app = createApp({ instant: true });
const iban = "FR7630006000011234567890189";
const otherIban = "DE89370400440532013000";

const address = { address1: "3 quai Rambaud", zip: "69002", city: "Lyon", country: "FR" };

type Ask = Awaited<ReturnType<typeof visit>>["ask"];
const idPattern = /"id":"([\w-]+)"/;
let ask: Ask;
let userId: string;

/**
 * The error codes of an answer, or an empty list when it has no errors, so equality with [] means
 * success.
 */
const codes = ({ errors = [] }: Awaited<ReturnType<Ask>>) =>
  errors.map(({ extensions }) => extensions.code);
/**
 * The default for by is read at each call, so it is the ask of the latest beforeEach.
 */
const run = (name: string, variables?: object, by = ask) => by(operation(name), variables);

/**
 * Changes are spread last and replace the defaults, so a null takes a value away.
 */
const giveData = (changes = {}) =>
  run("UserAccountMissingDataUpdate", {
    userId,
    userData: {
      birthdate: "1990-04-12",
      nationality: "FR",
      billingAddress: address,
      ...changes,
    },
  });

const addAccount = (IBAN = iban, by = ask) =>
  run("CreateMangopayIban", { userId, input: { ownerName: "Camille", IBAN, type: "IBAN" } }, by);

/**
 * A file of exactly size bytes: the start, then zeros. latin1 keeps one byte for each character,
 * so the PNG signature takes 8 and the default paper has 39,992 zeros after it.
 */
const paper = (size = 40_000, start = "\x89PNG\r\n\x1A\n") => ({
  file: Buffer.concat([Buffer.from(start, "latin1"), Buffer.alloc(size - start.length)]).toString(
    "base64",
  ),
});
const addPapers = (pages = [paper()], by = ask) =>
  run("UserIdConfirmation", { userId, input: { type: "IDENTITY_PROOF", pages } }, by);

const accounts = async () => JSON.stringify((await run("UserBankAccount")).data);
const status = async () => JSON.stringify((await run("userIdConfirmation")).data);
const control = (body: object) => post(app, "/dev/control", body);

// The reset comes first, since it would undo the visit and the data. The userId is then read from
// the viewer's answer.
beforeEach(async () => {
  await control({ reset: true });
  ({ ask } = await visit(app, "employee"));
  const { data } = await ask("{ viewer { id } }");
  userId = idPattern.exec(JSON.stringify(data))?.[1] ?? "";
  await giveData();
});

// An account and papers are added first, so that the nested lists have records whose fields can be
// resolved.
test.each([
  "UserBankAccount",
  "userIdConfirmation",
  "userKycErrors",
  "BankAccountPage",
  "BankAccountRoute",
  "SorewardsOnboardingModal",
])("%s answers every field that its screen selects", async (name) => {
  await addAccount();
  await addPapers();
  const answer = await run(name);
  expect(answer.errors).toBeUndefined();
});

// The account alone must not pay the expense. The papers are accepted at once, and settle then
// calls payOutApproved.
test("an expense accepted before is paid once there are an account and an identity", async () => {
  const paid = async () => {
    // Gives work that goes on after the answer a moment to finish.
    await new Promise((resolve) => setTimeout(resolve, 5));
    const { data } = await run("ReimbursementDetailStatus", { id: "reimbursement-gym" });
    return JSON.stringify(data).includes("pay-out-");
  };
  await addAccount();
  expect(await paid()).toBe(false);
  await addPapers();
  expect(await paid()).toBe(true);
  expect(await status()).toContain("VALIDATED");
});

// The papers were accepted already, so the refusal takes the identity back and the account becomes
// REPEALED rather than INVALID. Refusing the same papers again is a conflict.
test("papers can be refused, with the reason, and an identity taken back", async () => {
  await addPapers();
  const refuse = { decide: { id: userId, accept: false, reason: "Out of date" } };
  expect((await control(refuse)).status).toBe(200);
  expect(await status()).toContain("REPEALED");
  expect(JSON.stringify((await run("userKycErrors")).data)).toContain("Out of date");
  expect((await control(refuse)).status).toBe(409);
});

// The refusal is made while the papers are PENDING. The clock then moves on 60 seconds, past the 8
// of the check, and the status must still be INVALID. The userId comes from the other app, so both
// must seed the employee under the same id.
test("papers that are still being checked are refused, and the provider's own answer comes too late", async () => {
  const slow = createApp({ instant: false });
  const { ask: slowAsk } = await visit(slow, "employee");
  const data = { birthdate: "1990-04-12", nationality: "FR", billingAddress: address };
  await run("UserAccountMissingDataUpdate", { userId, userData: data }, slowAsk);
  const read = async () => JSON.stringify((await run("userIdConfirmation", {}, slowAsk)).data);
  await addPapers([paper()], slowAsk);
  expect(await read()).toContain("PENDING");
  await post(slow, "/dev/control", { decide: { id: userId, accept: false } });
  await post(slow, "/dev/control", { now: new Date(Date.now() + 60_000).toISOString() });
  expect(await read()).toContain("INVALID");
});

// The second sending has the same IBAN with spaces and a small first pair of letters, which must
// count as the same account.
test("one account is in use: sent twice it stays one, and another takes its place", async () => {
  await addAccount();
  await addAccount("fr76 3000 6000 0112 3456 7890 189");
  expect(await accounts()).toContain('"totalCount":1');
  await addAccount(otherIban);
  expect(await accounts()).toContain(otherIban);
  expect(await accounts()).not.toContain(iban);
});

// Each case breaks one rule only. The sizes lie one byte outside the bounds, and the renamed
// program has an allowed size, so its content is what fails. The null mangopayUser shows that the
// check ran before a provider account was opened.
test.each<[string, () => ReturnType<Ask>, string]>([
  ["a wrong check digit", () => addAccount("FR7730006000011234567890189"), "validation-error"],
  ["a small paper", () => addPapers([paper(), paper(31_999)]), "validation-error"],
  ["a large paper", () => addPapers([paper(7_000_001)]), "validation-error"],
  ["a renamed program", () => addPapers([paper(40_000, "MZ")]), "validation-error"],
  ["six papers", () => addPapers(Array.from({ length: 6 }, () => paper())), "validation-error"],
])("%s is refused and leaves nothing behind", async (_what, send, code) => {
  expect(codes(await send())).toEqual([code]);
  expect(await accounts()).toContain('"mangopayUser":null');
});

// The birth date can be removed only as long as there is no provider account; the successful
// addAccount opens one.
test("the payment provider names what it refuses, and needs the birth date from then on", async () => {
  await giveData({ nationality: null });
  const { errors } = await addAccount();
  expect(errors?.[0]?.extensions).toMatchObject({
    code: "mangopay/param-error",
    errors: { Nationality: expect.any(String) },
  });
  await giveData();
  await addAccount();
  expect(codes(await giveData({ birthdate: null }))).toEqual(["mangopay-user/birthdate-required"]);
});

// The first IBAN is typed in lower case with spaces around it, yet its plain form is then refused
// as known. The blank label comes back as null and the owner's name trimmed.
test("a treasury account is kept once, the newest first", async () => {
  const add = (typed: string) =>
    run("UserIbanCreate", { input: { ownerName: " Camille ", iban: typed, label: " " } });
  await add(` ${iban.toLowerCase()} `);
  await add(otherIban);
  expect(codes(await add(iban))).toEqual(["treasury/user-iban/already-exists"]);
  expect(codes(await add("FR00"))).toEqual(["validation-error"]);
  const { data } = await run("BankAccountRoute");
  expect(data?.viewer).toMatchObject({
    ibans: [{ iban: otherIban }, { iban, ownerName: "Camille", label: null }],
  });
});

// The seeded record isn't completed, hence the first refusal. Refused terms must not complete it
// either. The address then answers 200 once and 410 the second time.
test("the way to the card opens once, for a person whom the partner knows", async () => {
  const generate = () => run("SorewardsCardBannerConnectedGenerateLogin", { userId });
  expect(codes(await generate())).toEqual(["sorewards-user/onboarding-required"]);
  const input = {
    username: "employee@demo.example",
    firstName: "Camille",
    lastName: "Rousseau",
    birthDate: "1990-04-12",
    address1: "3 quai Rambaud",
    zip: "69002",
    city: "Lyon",
    country: "FR",
    phoneNumber: "+33612345678",
    tos: true,
  };
  const submit = (changes = {}) =>
    run("SorewardsOnboardingFormSubmit", { userId, input: { ...input, ...changes } });
  expect(codes(await submit({ tos: false }))).toEqual(["validation-error"]);
  expect(codes(await submit())).toEqual([]);
  const url = /"url":"([^"]+)"/.exec(JSON.stringify(await generate()))?.[1] ?? "";
  expect((await app.request(url)).status).toBe(200);
  expect((await app.request(url)).status).toBe(410);
});

/**
 * The bank account must stay first in the list: the last test expects administrators to be refused
 * everything after it.
 */
const bankAccount = "mangopayUser { bankAccountsPagination { nodes { ownerName IBAN } } }";
const secrets = [
  bankAccount,
  "mangopayUser { mangopayKycDocumentPagination { nodes { id errors { message } } } }",
  "ibans { iban }",
  "sorewardsUser { id }",
];

// The owner reads each secret without an error first, so a refusal for the others can't come from
// a broken query.
test("nobody else reads or changes a person's bank details and identity check", async () => {
  await addAccount();
  await addPapers();
  await run("UserIbanCreate", { input: { ownerName: "Camille", iban: otherIban } });
  const read = (field: string, by = ask) =>
    by(`query ($userId: ID!) { user(userId: $userId) { id ${field} } }`, { userId });
  for (const secret of secrets) expect(codes(await read(secret))).toEqual([]);
  // Asks for an id of exactly 36 characters, the length of a UUID, where idPattern would take the
  // first id of any length.
  const accountId = /"id":"([\w-]{36})"/.exec(await accounts())?.[1];

  for (const account of ["new", "admin", "other-company", null]) {
    const { ask: other } = await visit(app, account);
    const refused = [];
    // A secret counts as refused when its answer has an error; each is asked for separately, so
    // one refusal can't hide another.
    for (const secret of secrets) if (codes(await read(secret, other)).length) refused.push(secret);
    // Administrators see which account an expense goes to.
    expect(refused).toEqual(account === "admin" ? secrets.slice(1) : secrets);
    expect(codes(await addAccount(otherIban, other))).toHaveLength(1);
    expect(codes(await addPapers([paper()], other))).toHaveLength(1);
    const update = {
      mangopayBankAccountId: accountId,
      input: { ownerName: "Ana", IBAN: otherIban },
    };
    expect(codes(await run("UpdateMangopayIban", update, other))).toHaveLength(1);
    const login = await run("SorewardsCardBannerConnectedGenerateLogin", { userId }, other);
    expect(codes(login)).toHaveLength(1);
  }
  // The attempts of the others must have left the employee's own IBAN in place.
  expect(await accounts()).toContain(iban);
});
