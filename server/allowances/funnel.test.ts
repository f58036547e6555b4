/*
 * Drives an allowance through the app's own operations, from creation over update and confirmation
 * to validation, and checks states, budgets, audiences and refusals on the way. The tests share
 * one backend, so what one of them writes is still there for the next. Most start from a fresh
 * draft for that reason, and go on with the id that they were given. Some also read or change
 * records in the backend's database directly, beside the requests.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { post, visit } from "../testing";
import { operation } from "../testingOperations";

const backend = new Backend({ instant: true });
const app = createApp(backend);
const admin = await visit(app, "admin");
const company = "company-lumen";
const day = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

type Allowance = Record<string, unknown> & {
  id: string;
  granteesCount: { users: number; partners: number; children: number };
};

/**
 * Takes the first field of the answer, whatever the mutation is called, so one helper serves them
 * all. When a request is refused without data, `allowance` is undefined despite its type, and only
 * `code` can be read; on success `code` is undefined.
 */
const run = async (name: string, variables: object, by = admin) => {
  const { data, errors } = await by.ask(operation(name), variables);
  const output = data && (Object.values(data)[0] as { subvention: Allowance } | null);
  return { allowance: output?.subvention as Allowance, code: errors?.[0]?.extensions.code };
};
const update = (subventionId: string, input: object) =>
  run("SubventionFunnelUpdate", { subventionId, input });

const employees = { companyMembership: { state: { exclude: ["DEACTIVATED"] } } };
/**
 * 17 × 365 is 6205 days, some days short of seventeen calendar years because leap days are left
 * out. Cut to ten characters, it is a plain date that can be compared as text with a birth date.
 */
const bornSince = inDays(-17 * 365).slice(0, 10);
const parents = {
  ...employees,
  beneficiaries: {
    SOME: {
      relationship: { is: "CHILD" },
      status: { is: "ACCEPTED" },
      birthDate: { gte: bornSince },
    },
  },
};

/** A draft on which only the amounts are missing. */
const draftOf = async (type: string, input: object = {}) => {
  const { allowance } = await run("SubventionCreationStepCreate", {
    companyId: company,
    input: { name: "  Sport  ", isCustom: true },
  });
  // What a test passes comes last and so replaces these defaults, as the parents' filter does with
  // `usersArgsFilter`.
  const answer = await update(allowance.id, {
    type,
    spendingModes: ["APP"],
    granteesTypes: ["USER"],
    usersArgsFilter: employees,
    selectionMode: "ALL",
    ...input,
  });
  // A refused update fails here, and not later in a test that would then work on half a draft.
  expect(answer.code).toBeUndefined();
  return answer.allowance;
};
/**
 * The start lies 8 days ahead and the end 40. A test may override either, since its input is
 * spread last.
 */
const confirm = (subventionId: string, input: object) =>
  run("SubventionConfirm", {
    subventionId,
    input: { startsAt: inDays(8), endsAt: inDays(40), ...input },
  });

test("an allowance for parents of children is made, validated, and reaches them alone on its first day", async () => {
  // With both types, an employee counts for one share and so does each child who passes the
  // filter.
  const draft = await draftOf("FUND", {
    usersArgsFilter: parents,
    selectionMode: "FILTER",
    granteesTypes: ["USER", "CHILD"],
  });
  expect(draft).toMatchObject({ name: "Sport", state: "DRAFT", __typename: "SubventionDraft" });
  const { users, children, partners } = draft.granteesCount;
  expect(users).toBeGreaterThan(0);
  // The filter lets in only people with at least one such child, so there cannot be fewer children
  // than employees. Partners stay at 0 because their type is not asked for.
  expect(children).toBeGreaterThanOrEqual(users);
  expect(partners).toBe(0);
  // The allowance falls back on these three statuses when its own filter names none. The preview
  // is given them outright, so that both count the same people.
  const filter = { ...parents, status: { in: ["ACTIVATED", "CREATED", "INVITED"] } };
  const preview = await admin.ask(
    "query ($filter: UsersArgsFilter!) { previewGranteeCount(filter: $filter) { userCount childrenCount } }",
    { filter },
  );
  expect(preview.data?.previewGranteeCount).toEqual({ userCount: users, childrenCount: children });
  const path = "/api/v1/cohort/users/export-with-beneficiaries-count";
  const file = await post(app, path, { filter, beneficiaryType: ["USER", "CHILD"] }, admin.headers);
  // Each row of the export ends in a semicolon and its number of children; the `m` flag lets `$`
  // match at every line end. Rows ending in 2 and 1 add 3 to the sum, and a heading without a
  // final number adds nothing.
  const counts = (await file.text()).matchAll(/;(\d+)$/gm);
  expect([...counts].reduce((sum, [, count]) => sum + Number(count), 0)).toBe(children);
  // Their elder brothers and sisters have no share.
  const births = backend.db.subventionGrants
    .by("subventionId", draft.id)
    .flatMap(({ granteeIds }) => granteeIds)
    .flatMap((id) => backend.db.beneficiaries.get(id)?.birthDate ?? []);
  expect(births.filter((birthDate) => birthDate < bornSince)).toEqual([]);

  const { allowance: confirmed } = await confirm(draft.id, { amountByGrantee: 5000 });
  // Every share is worth 5000 cents: 2 employees with 3 children between them would make 5 shares
  // and a budget of 25,000.
  expect(confirmed).toMatchObject({
    __typename: "SubventionFund",
    state: "CONFIRMED",
    budgetTotalBigInt: 5000 * (users + children),
  });
  const own = async (account: string) =>
    JSON.stringify(
      (await (await visit(app, account)).ask("{ viewer { subventions { id } } }")).data,
    );
  // The employee has a share by now, but `isGiven` holds back whatever is still CONFIRMED.
  expect(await own("employee")).not.toContain(draft.id);

  const validate = () => run("SubventionValidate", { subventionId: draft.id, input: {} });
  // The first call moves the allowance on to READY, so the second no longer finds it CONFIRMED and
  // is refused.
  expect((await validate()).allowance.state).toBe("READY");
  expect((await validate()).code).toBe("subvention/not-confirmed");
  expect((await update(draft.id, { type: "FIXED_PRICE" })).code).toBe(
    "subvention/already-validated",
  );
  expect(await own("employee")).toContain(draft.id);
  expect(await own("new")).not.toContain(draft.id);
});

// The last column is the worth of one share in cents: 1250 × 3 articles gives 3750, and a
// percentage counts with its cap of 4000. It is null for a fixed price, whose budget is
// `maxBudget` however many grantees there are.
test.each([
  ["FUND", { amountByGrantee: 5000 }, 5000],
  ["DISCOUNT_AMOUNT", { amountDiscounted: 1250, productQuantity: 3 }, 3750],
  ["DISCOUNT_PERCENTAGE", { percentageDiscounted: 20, maxAmountDiscountedByGrantee: 4000 }, 4000],
  ["FIXED_PRICE", { priceValue: 500, maxBudget: 90_000, productQuantity: 2 }, null],
])("%s: its budget, its bad input, and back to a draft", async (type, amounts, each) => {
  const draft = await draftOf(type);
  const grantees = draft.granteesCount.users;
  expect((await confirm(draft.id, {})).code).toBe("validation-error");
  // Day 7 lies before the start on day 8, so the amounts are good and the dates alone are wrong.
  expect((await confirm(draft.id, { ...amounts, endsAt: inDays(7) })).code).toBe(
    "validation-error",
  );
  const { allowance } = await confirm(draft.id, amounts);
  // With 10 grantees, 3750 a share makes 37,500, while the fixed price stays at 90,000.
  expect(allowance.budgetTotalBigInt).toBe(each === null ? 90_000 : each * grantees);
  // Clearing the dates of a confirmed allowance makes it a draft again, and its type is kept.
  const { allowance: again } = await update(draft.id, { startsAt: null, endsAt: null });
  expect(again).toMatchObject({ __typename: "SubventionDraft", state: "DRAFT", type });
});

test("a wallet that is too low starts nothing", async () => {
  const draft = await draftOf("FUND");
  // Confirming does not look at the wallet; validating does. A fund needs half its budget there,
  // which is 50,000,000 cents for each share.
  await confirm(draft.id, { amountByGrantee: 100_000_000 });
  expect((await run("SubventionValidate", { subventionId: draft.id, input: {} })).code).toBe(
    "company/wallet-not-provisionned",
  );
});

test("a copy is a draft of its own; what has begun cannot be deleted", async () => {
  const { data } = await admin.ask(operation("SubventionsList"), {
    companyId: company,
    filter: { state: { is: "PUBLISHED" } },
    take: 1,
  });
  const { edges } = (
    data as { company: { subventionPagination: { edges: { node: Allowance }[] } } }
  ).company.subventionPagination;
  const subventionId = edges[0]?.node.id ?? "";
  const { allowance: copy } = await run("SubventionsListDuplicate", { subventionId });
  expect(copy).toMatchObject({ startsAt: null, duplicatedFrom: subventionId });
  // The published original must stay, while its copy, a draft without a start, can go.
  expect((await run("SubventionsListDelete", { subventionId })).code).toBe(
    "subvention/already-started",
  );
  expect((await run("SubventionsListDelete", { subventionId: copy.id })).code).toBeUndefined();
});

test("sub-categories narrow a category down, for purchases and the picker of campaigns alike", async () => {
  const { data } = await admin.ask("{ categoriesPagination { nodes { id parent { id } } } }");
  const { nodes } = (
    data as { categoriesPagination: { nodes: { id: string; parent: { id: string } | null }[] } }
  ).categoriesPagination;
  const sub = nodes.find(({ parent }) => parent);
  // The parent stands first and its sub-category second; the indexes 0 and 1 below rely on this
  // order.
  const categoryIds = [sub?.parent?.id, sub?.id];
  const allowance = await draftOf("FUND", { categoryIds });
  const answer = await admin.ask(
    "query ($id: ID!) { subvention(subventionId: $id) { facetAttributes } }",
    { id: allowance.id },
  );
  const { facetAttributes } = (answer.data as { subvention: { facetAttributes: string } })
    .subvention;
  // With both chosen, only the sub-category may remain, since the parent would let in all its
  // other articles again.
  expect(facetAttributes).toContain(sub?.id);
  expect(facetAttributes).not.toContain(sub?.parent?.id);

  // One campaign is fetched, but `totalCount` counts all that match, so the totals can be
  // compared.
  const found = async (ids: unknown[]) => {
    const { data: campaigns } = await admin.ask(operation("CampaignsAsyncSelect"), {
      filter: { offers: { SOME: { categories: { SOME: { id: { in: ids } } } } } },
      skip: 0,
      take: 1,
    });
    return (campaigns as { campaignPagination: { totalCount: number } }).campaignPagination
      .totalCount;
  };
  expect(await found([categoryIds[1]])).toBeGreaterThan(0);
  expect(await found([categoryIds[0]])).toBeGreaterThan(await found([categoryIds[1]]));
});

test("only the company's administrators make allowances", async () => {
  const input = { name: "Sport", isCustom: true };
  const create = async (account: string) =>
    (
      await run(
        "SubventionCreationStepCreate",
        { companyId: company, input },
        await visit(app, account),
      )
    ).code;
  // A member without the role learns that it is missing; an outsider is told that the company does
  // not exist.
  expect(await create("employee")).toBe("company/role-admin-required");
  expect(await create("new-company")).toBe("company/not-found");
});

test("a refused change leaves the audience as it was", async () => {
  const { id } = await draftOf("FUND");
  await confirm(id, { amountByGrantee: 5000 });
  // The empty list of spending modes gets the whole change refused. The new filter beside it is
  // one that the first test uses with success.
  const change = { usersArgsFilter: parents, selectionMode: "FILTER", spendingModes: [] };
  expect((await update(id, change)).code).toBe("validation-error");
  // Renaming serves to read the allowance back: its audience must still be the "ALL" of the draft.
  const { allowance } = await run("SubventionRename", {
    subventionId: id,
    input: { name: "Same" },
  });
  expect(allowance.cohort).toMatchObject({ metadata: { selectionMode: "ALL" } });
});

test("everybody who is counted is given a share, also in the companies below, and can use it", async () => {
  const below = backend.db.users.find(({ email }) => email === "suspended@demo.example")!;
  // Someone with a deactivated membership is never meant by an allowance, so it is lifted before
  // the person moves to the company below. Both changes stay in the shared backend for any test
  // added after this one.
  backend.db.memberships.update(below.membershipId!, { deactivatedAt: null });
  below.companyId = "company-lumen-energies";
  const filter = { ...employees, status: { in: ["ACTIVATED", "CREATED", "INVITED"] } };
  const { data } = await admin.ask(
    "query ($filter: UsersArgsFilter!) { previewGranteeCount(filter: $filter) { userCount } }",
    { filter },
  );
  const { id, granteesCount } = await draftOf("FUND");
  expect(data?.previewGranteeCount).toEqual({ userCount: granteesCount.users });

  await confirm(id, { amountByGrantee: 500 });
  await run("SubventionValidate", { subventionId: id, input: {} });
  const read = async (account: string) =>
    (await (await visit(app, account)).ask(`{ subvention(subventionId: "${id}") { id } }`)).data;
  expect(await read("suspended")).toEqual({ subvention: { id } });
  expect(await read("other-company")).toEqual({ subvention: null });
});
