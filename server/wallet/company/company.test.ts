/*
 * Tests the money that reaches a company's wallet, through the same operations that the screens
 * use. Transfers are declared as the company's administrator, or arrive unannounced through the
 * control route, which also decides their outcome and moves the clock. The balance is read again
 * after each step to see what was credited.
 */
import { beforeEach, expect, test } from "vitest";
import { isValidIban } from "../../../core/money/isValidIban";
import { createApp } from "../../app";
import { post, visit } from "../../testing";
import { operation } from "../../testingOperations";
import { aliasOf } from "./companyWallet";

const app = createApp({ instant: false });
const companyId = "company-comptoir-boreal";

// The tests share one app, so without the reset the balance and notifications of one would carry
// over to the next.
beforeEach(() => post(app, "/dev/control", { reset: true }));

const balance = async () => {
  const { ask } = await visit(app, "other-company");
  const { data } = await ask(operation("SubventionFundingAmounts"), { companyId });
  return Object(data).company.mangopayUser.defaultWallet.balance;
};

const declare = async (amount: number, account = "other-company") => {
  const { ask } = await visit(app, account);
  return ask(operation("SubventionWalletCreditingCreateBankwire"), {
    mangopayUserId: `mangopay-${companyId}`,
    input: { amount, currency: "EUR" },
  });
};
const idOf = ({ data }: Awaited<ReturnType<typeof declare>>) =>
  Object(data).mangopayBankwireDirectPayInCreate.mangopayBankwireDirectPayIn.id;
/**
 * Moves the backend's clock ahead so that the settling scheduled by declarePayIn falls due.
 */
const minute = () =>
  post(app, "/dev/control", { now: new Date(Date.now() + 60_000).toISOString() });

test("a declared transfer credits the wallet when it arrives, and only once", async () => {
  const before = await balance();
  const id = idOf(await declare(12_345));
  // A declaration alone must not change the balance.
  expect(await balance()).toBe(before);
  await post(app, "/dev/control", { decide: { id, accept: true } });
  // The transfer is already settled by the decision, so the scheduled settling must not add the
  // amount again: 12,345 cents, not 24,690.
  await minute();
  expect(await balance()).toBe(before + 12_345);
});

test("a transfer that gets lost credits nothing", async () => {
  const before = await balance();
  const id = idOf(await declare(500));
  // Once the transfer has failed, the scheduled arrival must not revive it.
  await post(app, "/dev/control", { decide: { id, accept: false } });
  await minute();
  expect(await balance()).toBe(before);
});

test("money that arrives on a company's own account is in its wallet, and in nobody else's", async () => {
  const [own, other] = [aliasOf(companyId).IBAN, aliasOf("company-lumen").IBAN];
  expect([isValidIban(own), isValidIban(other), own === other]).toEqual([true, true, false]);
  const before = await balance();
  const news = async () => {
    const { ask } = await visit(app, "other-company");
    return Object((await ask("{ viewer { unreadNotificationsCount } }")).data).viewer
      .unreadNotificationsCount;
  };
  // Money for the other company must change neither this balance nor the count of unread
  // notifications.
  await post(app, "/dev/control", { transfer: { iban: other, amount: 700 } });
  expect([await balance(), await news()]).toEqual([before, 0]);
  await post(app, "/dev/control", { transfer: { iban: own, amount: 700 } });
  expect([await balance(), await news()]).toEqual([before + 700, 1]);
  // No company has this number, so the transfer is turned down instead of being credited
  // somewhere.
  const nobodys = await post(app, "/dev/control", { transfer: { iban: "FR00", amount: 700 } });
  expect(nobodys.status).toBe(404);
});

// Amounts must be whole cents from 1 to 1e11, so the third row is one cent too many. The last two
// use a valid amount with the wrong account: another company's administrator is told that the user
// doesn't exist, an employee that the role is missing.
test.each<[number, string, string?]>([
  [0, "validation-error"],
  [10.5, "validation-error"],
  [1e11 + 1, "validation-error"],
  [100, "user/not-found", "admin"],
  [100, "company/role-admin-required", "employee"],
])("%d cents can't be declared: %s", async (amount, code, account) => {
  expect((await declare(amount, account)).errors?.[0]?.extensions.code).toBe(code);
});

test.each([
  ["SubventionWalletTransfersListCompany", { take: 10 }],
  ["SubventionWalletNoBankingAlias", { filter: { status: { is: "CREATED" } } }],
  ["SubventionWalletBankingAlias", {}],
])("%s answers every field that its screen selects", async (name, variables) => {
  const { ask } = await visit(app, "other-company");
  const { data, errors } = await ask(operation(name), { companyId, ...variables });
  expect(errors).toBeUndefined();
  expect(data).toBeTruthy();
});
