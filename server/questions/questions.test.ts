/*
 * Runs the question box and the surveys through the whole app, as GraphQL requests from seeded
 * accounts. The helpers list categories, ask a question and read the latest mail; the tests then
 * compare error codes and the text of mails. Names, addresses and dates come from the seed, so a
 * change there can break them.
 */
import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { post, visit } from "../testing";

let app: ReturnType<typeof createApp>;
// A new app for each test, so a renamed category or a moved clock does not carry over to the next.
beforeEach(() => {
  app = createApp();
});

interface Category {
  id: string;
  name: string;
  anonymous: boolean;
}
const fields = "id name anonymous isActive";
const list = (selection: string) =>
  `{ viewer { company { questionCategoryPagination { nodes { ${selection} } } } } }`;
/**
 * Which categories come back depends on the account: administrators also get the closed ones of
 * their company.
 */
const categoriesOf = async (account: string) => {
  const { data } = await (await visit(app, account)).ask(list(fields));
  const { company } = data!.viewer as {
    company: { questionCategoryPagination: { nodes: Category[] } };
  };
  return company.questionCategoryPagination.nodes;
};

/**
 * The defaults make a valid signed question; a case overrides only what it is about. The answer is
 * the first error's code, or "ok".
 */
const ask = async (account: string, input: object) => {
  const answer = await (
    await visit(app, account)
  ).ask(
    "mutation ($input: QuestionCreateInput!) { questionCreate(input: $input) { question { id } } }",
    {
      input: { content: "Quand ouvrent les inscriptions ?", isAnonymous: false, ...input },
    },
  );
  return answer.errors?.[0]?.extensions.code ?? "ok";
};
/**
 * Takes what follows the first `<article`, so it counts on the page showing the newest mail first.
 */
const lastMail = async () => (await (await app.request("/dev/outbox")).text()).split("<article")[1];

test("a question reaches who answers for its category, and an anonymous one names nobody", async () => {
  const categories = await categoriesOf("employee");
  const named = (name: string) => categories.find((one) => one.name === name)?.id;
  const categoryId = named("Conditions de travail");
  expect(await ask("employee", { categoryId, isAnonymous: true })).toBe("ok");
  const anonymous = await lastMail();
  // This category has an address of its own in the seed; the one asked under below has none, so
  // its mail goes to the company's.
  expect(anonymous).toContain("sante.securite@lumen.example");
  expect(anonymous).not.toContain("employee@demo.example");

  expect(await ask("employee", { categoryId: named("Activités et sorties") })).toBe("ok");
  const signed = await lastMail();
  expect(signed).toContain("cse@lumen.example");
  expect(signed).toContain("employee@demo.example");
});

test("questions that don't hold are refused", async () => {
  // Asked as the administrator, since the closed category's id is needed and an employee's list
  // leaves it out, as checked below.
  const all = await categoriesOf("admin");
  const open = all.find(({ anonymous }) => anonymous)?.id;
  const signedOnly = all.find(({ name }) => name === "Activités et sorties")?.id;
  const closed = all.find(({ name }) => name === "Arbre de Noël")?.id;
  expect((await categoriesOf("employee")).map(({ id }) => id)).not.toContain(closed);
  // The limit holds after trimming: 501 letters fail, while 500 with a space on either side pass.
  // A closed category and another company's give the same code, so neither reveals that it exists.
  const cases: [account: string, input: object, code: string][] = [
    ["employee", { categoryId: open, content: "  \n " }, "validation-error"],
    ["employee", { categoryId: open, content: "x".repeat(501) }, "validation-error"],
    ["employee", { categoryId: open, content: ` ${"x".repeat(500)} ` }, "ok"],
    ["employee", { categoryId: signedOnly, isAnonymous: true }, "question-category/not-anonymous"],
    ["employee", { categoryId: closed }, "question-category/not-found"],
    ["other-company", { categoryId: open }, "question-category/not-found"],
  ];
  for (const [account, input, code] of cases) expect(await ask(account, input)).toBe(code);
});

test("only administrators see where questions go, and change categories", async () => {
  // The first one listed will do, as the cases differ only in who asks.
  const [category] = await categoriesOf("admin");
  const rename = `mutation { questionCategoryUpdate(questionCategoryId: "${category?.id}",
    input: { name: "Nouveau" }) { questionCategory { name } } }`;
  const codeOf = async (account: string, query: string) =>
    (await (await visit(app, account)).ask(query)).errors?.[0]?.extensions.code ?? "ok";
  expect(await codeOf("employee", list("targetEmail"))).toBe("company/role-admin-required");
  expect(await codeOf("employee", rename)).toBe("company/role-admin-required");
  // To an account of another company the category counts as absent, rather than as one that needs
  // a higher role.
  expect(await codeOf("new-company", rename)).toBe("question-category/not-found");
  expect(await codeOf("admin", rename)).toBe("ok");
});

test("a survey ends on its day", async () => {
  const running = async () => {
    const { ask: query } = await visit(app, "employee");
    return (await query("{ viewer { company { activeSurvey { provider } } } }")).data?.viewer;
  };
  expect(await running()).toEqual({ company: { activeSurvey: { provider: "TALLY" } } });
  // The seeded survey ends 17 days after the start, so 18 days on it is over.
  const later = new Date(Date.now() + 18 * 24 * 3600 * 1000).toISOString();
  // Moves the app's clock, not the machine's; `activeSurvey` reads the time through the context.
  await post(app, "/dev/control", { now: later });
  expect(await running()).toEqual({ company: { activeSurvey: null } });
});
