/*
 * Drives newsletters through the GraphQL API, the development outbox and the recipients' export,
 * as an administrator, an employee and a stranger would. Each test gets a new app and a new
 * administrator session, which the helpers read when they are called, not when they are defined.
 * The helpers fold a mutation's answer and its error code into one object, so that a test can
 * check either. What was sent is judged by the outbox, and who received it by the export and the
 * figures of the newsletter.
 */
import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { demoCompanyId } from "../people/companies";
import { visit } from "../testing";

type Visitor = Awaited<ReturnType<typeof visit>>;

let app: ReturnType<typeof createApp>;
let admin: Visitor;

beforeEach(async () => {
  app = createApp();
  admin = await visit(app, "admin");
});

const reader = "employee@demo.example";
/**
 * Matches the reader only while they agree to mails of their company, so a test can empty the
 * audience by withdrawing that consent.
 */
const agreed = {
  search: reader,
  preferences: { customFields: { newsletters: { company: { is: true } } } },
};
/**
 * The valid input that additions and edits start from; a test overrides just the fields it is
 * about. It has no reply address, on which the test of that field relies.
 */
const letter = {
  senderName: "CSE",
  subject: "Noël",
  headlineHTML: "<p>Bonjour</p>",
  contents: [],
  usersArgsFilter: agreed,
  selectionMode: "ALL",
};

/**
 * Takes the first field of the answer, whatever the mutation is called, and puts the first error's
 * code beside the newsletter's fields. On success the code is undefined; on a refusal it may be
 * the only value. The default session is read from admin at each call, so it belongs to the
 * current test.
 */
const run = async (mutation: string, variables: object = {}, { ask } = admin) => {
  const { data, errors } = await ask(mutation, variables);
  const answer = Object.values(data ?? {})[0] as {
    newsletter: Record<string, unknown>;
  } | null;
  const code = errors?.[0]?.extensions.code;
  return { ...answer?.newsletter, code } as Record<string, unknown>;
};
const add = (input: object) =>
  run(
    `mutation ($company: ID!, $input: NewsletterAddInput!) {
      newsletterAdd(companyId: $company, input: $input) { newsletter { id cohort { id } } } }`,
    { company: demoCompanyId, input: { ...letter, ...input } },
  ) as Promise<{ id: string; cohort: { id: string }; code?: string }>;
/**
 * The mutation's name is written into the text because GraphQL variables can't stand for a field.
 * Without a visitor, run falls back to the administrator.
 */
const on = (field: string, id: string, visitor?: Visitor) =>
  run(
    `mutation ($id: ID!) { ${field}(newsletterId: $id) { newsletter { id status } } }`,
    { id },
    visitor,
  );
/**
 * Sends the whole letter again with the changes on top. A field that the letter lacks, such as the
 * reply address, stays out of the input unless the test gives it.
 */
const edit = (id: string, input: object) =>
  run(
    `mutation ($id: ID!, $input: NewsletterEditInput!) {
      newsletterEdit(newsletterId: $id, input: $input) { newsletter { subject replyToEmail } } }`,
    { id, input: { ...letter, ...input } },
  );
/**
 * Counts headings with the letter's subject. Splitting gives one piece more than there are
 * headings, so one mail makes two pieces and a result of 1. Mails with another subject don't
 * count.
 */
const mailsTo = async (to: string) => {
  const text = await (await app.request(`/dev/outbox?to=${to}`)).text();
  return text.split("<h2>Noël</h2>").length - 1;
};
/**
 * Global mails stay on in both cases, so only the company's flag, which the filter looks at,
 * changes.
 */
const agree = async (company: boolean) => {
  const { ask } = await visit(app, "employee");
  await ask(
    `mutation ($yes: Boolean!) { userPreferencesUpdate(
      userId: "user-1", input: { newsletters: { global: true, company: $yes } }) { user { id } } }`,
    { yes: company },
  );
};
/**
 * Gives the lines of the export without its header, or the bare HTTP status when it is refused.
 * Tests can so compare either with a single expectation.
 */
const recipients = async (cohortId: string, { headers } = admin) => {
  const answer = await app.request(`/api/v1/cohort/user/${cohortId}`, { headers });
  return answer.ok ? (await answer.text()).split("\r\n").slice(1) : answer.status;
};

test("a newsletter is sent once, and its figures stay those of that day", async () => {
  await agree(true);
  const { id, cohort } = await add({});
  expect(await on("newsletterSend", id)).toMatchObject({ status: "SENT" });
  // A repeated send answers like the first one instead of failing; the count below shows that it
  // added no mail.
  expect(await on("newsletterSend", id)).toMatchObject({ status: "SENT" });
  expect(await mailsTo(reader)).toBe(1);

  // From here on the filter no longer matches the reader. The totals of 1 below can only come from
  // the recipients kept at sending.
  await agree(false);
  const { data } = await admin.ask(
    `query ($id: ID!) { newsletter(newsletterId: $id) {
      recipientsPagination { totalCount } cohort { userPagination { totalCount } } } }`,
    { id },
  );
  expect(data?.newsletter).toEqual({
    recipientsPagination: { totalCount: 1 },
    cohort: { userPagination: { totalCount: 1 } },
  });
  expect(await recipients(cohort.id)).toEqual([expect.stringContaining(reader)]);
  expect((await edit(id, { subject: "Trop tard" })).code).toBe("newsletter/already-sent");
  expect((await on("newsletterDelete", id)).code).toBe("newsletter/already-sent");

  // The copy is for those who would receive it now.
  const copy = await on("newsletterDuplicate", id);
  expect(copy).toMatchObject({ status: "DRAFT" });
  // The copy's audience is worked out anew, and the reader has withdrawn consent, so nobody is
  // left to send to.
  expect((await on("newsletterSend", String(copy.id))).code).toBe("newsletter/cohort-missing");
});

test("a mail presents what its reader may open, and nothing else", async () => {
  const article = async (title: string, search: string) => {
    const { data } = await admin.ask(
      `mutation ($input: ArticleAddInput!) { articleAdd(input: $input) { article { id } } }`,
      {
        input: {
          title,
          contentHTML: "<p>Bonjour</p>",
          selectionMode: "MANUAL",
          usersArgsFilter: { search },
        },
      },
    );
    const { articleAdd } = data as { articleAdd: { article: { id: string } } };
    return { contentType: "ARTICLE", contentId: articleAdd.article.id };
  };
  // Only created here, and not published, so the mail must leave it out although the newsletter
  // lists it.
  await admin.ask(
    `mutation ($company: ID!) {
      subventionCreate(companyId: $company, input: { name: "Pas encore décidé", isCustom: true }) { subvention { __typename } } }`,
    { company: demoCompanyId },
  );
  // Looks the allowance up by name among the first hundred of the company. An unknown name makes
  // the test fail here, at the missing node.
  const allowance = async (name: string) => {
    const { data } = await admin.ask(
      `query ($company: ID!) { company(companyId: $company) {
        subventionPagination(take: 100) { edges { node { id name } } } } }`,
      { company: demoCompanyId },
    );
    const { company } = data as {
      company: {
        subventionPagination: { edges: { node: { id: string; name: string } }[] };
      };
    };
    const found = company.subventionPagination.edges.find(({ node }) => node.name === name);
    return { contentType: "SUBVENTION", contentId: found!.node.id };
  };
  // One content that the reader may open and one that they may not, for each of the two kinds.
  const contents = [
    await article("Pour Camille", reader),
    await article("Pour les autres", "new@demo.example"),
    await allowance("Chèque culture"),
    await allowance("Pas encore décidé"),
  ];
  // Searches by address alone, so this audience doesn't depend on consent.
  const { id } = await add({ contents, usersArgsFilter: { search: reader } });
  await on("newsletterSend", id);
  const mails = await (await app.request(`/dev/outbox?to=${reader}`)).text();
  expect(mails).toContain("Pour Camille");
  expect(mails).not.toContain("Pour les autres");
  expect(mails).toContain("Chèque culture");
  expect(mails).not.toContain("Pas encore décidé");
});

test("a reply address stays when an edit leaves it out, until it is cleared", async () => {
  const replyToEmail = "cse@demo.example";
  const { id } = await add({ replyToEmail });
  expect(await edit(id, { subject: "Mars" })).toMatchObject({ subject: "Mars", replyToEmail });
  expect(await edit(id, { replyToEmail: null })).toMatchObject({ replyToEmail: null });
});

test("what is wrong or another's is refused", async () => {
  expect((await add({ subject: "x".repeat(76) })).code).toBe("validation-error");
  expect((await add({ replyToEmail: "nobody" })).code).toBe("validation-error");
  const { id, cohort } = await add({});
  const [employee, stranger] = [await visit(app, "employee"), await visit(app, "other-company")];
  expect((await on("newsletterSend", id, employee)).code).toBe("company/role-admin-required");
  // Either code will do for a stranger; what counts is that the send is refused.
  expect((await on("newsletterSend", id, stranger)).code).toMatch(/not-found|admin-required/);
  expect(await recipients(cohort.id, employee)).toBe(403);
  expect(await recipients("nowhere")).toBe(404);
  // Neither of the refused sends above may have left a mail behind.
  expect(await mailsTo(reader)).toBe(0);
});
