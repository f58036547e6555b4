import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";
import { operation } from "../testingOperations";

type Visitor = Awaited<ReturnType<typeof visit>>;
interface Post {
  id: string;
  title: string;
  publishedAt: string | null;
  company: { id: string } | null;
  target: { __typename: string } | null;
}

const lumen = "company-lumen";
let app: ReturnType<typeof createApp>;
let admin: Visitor;
let employee: Visitor;

beforeEach(async () => {
  app = createApp();
  [admin, employee] = [await visit(app, "admin"), await visit(app, "employee")];
  // As the administration's screens ask.
  admin.headers["admin-mode-enabled"] = "true";
});

const only = (email: string) => ({ selectionMode: "MANUAL", usersArgsFilter: { search: email } });

const texts = { title: " Une fête ", descriptionHTML: "<p>Bientôt !</p>" };

const add = async (input: object, place: object = {}) => {
  const { data, errors } = await admin.ask(
    `mutation ($input: PublicationAddInput!, $targetId: ID, $targetType: PublicationTargetType) {
      publicationAdd(companyId: "${lumen}", input: $input, targetId: $targetId, targetType: $targetType) {
        publication { id } } }`,
    { input: { ...texts, ...input }, ...place },
  );
  const added = data?.publicationAdd as { publication: { id: string } } | null;
  return { id: added?.publication.id ?? "", code: errors?.[0]?.extensions.code };
};

const feed = async ({ ask }: Visitor, variables: object = {}, companyId = lumen) => {
  const { data, errors } = await ask(operation("PublicationList"), {
    companyId,
    publishedAt: { isNot: null },
    sorter: { publishedAt: "DESC" },
    ...variables,
  });
  expect(errors).toBeUndefined();
  const { company } = data as { company: { publicationsPagination: { nodes: Post[] } } };
  return company.publicationsPagination;
};
const idsIn = async (...args: Parameters<typeof feed>) =>
  (await feed(...args)).nodes.map(({ id }) => id);

const newsOf = async ({ ask }: Visitor, id: string) => {
  const { data } = await ask(
    `{ viewer { notificationsPagination { nodes { target { ... on Publication { id } } } } } }`,
  );
  const { viewer } = data as {
    viewer: {
      notificationsPagination: { nodes: { target: { id?: string } | null }[] };
    };
  };
  return viewer.notificationsPagination.nodes.filter(({ target }) => target?.id === id);
};

const change = (name: string, id: string, input?: object) =>
  admin.ask(operation(name), { publicationId: id, input });

test("a post is a draft until it is published, then reaches its audience and nobody else", async () => {
  const { id } = await add(only("employee@demo.example"));
  const [colleague, stranger] = [await visit(app, "new"), await visit(app, "other-company")];
  const drafts = { publishedAt: { is: null }, sorter: { createdAt: "DESC" } };
  expect((await idsIn(admin, drafts))[0]).toBe(id);
  expect(await idsIn(employee, drafts)).toEqual([]);
  expect(await newsOf(employee, id)).toHaveLength(0);

  await change("PublicationPublish", id);
  await change("PublicationPublish", id);
  expect((await idsIn(admin))[0]).toBe(id);
  expect((await idsIn(employee))[0]).toBe(id);
  expect(await newsOf(employee, id)).toHaveLength(1);
  expect(await idsIn(colleague)).not.toContain(id);
  expect(await newsOf(colleague, id)).toHaveLength(0);
  const page = await stranger.ask(operation("PublicationDetailsPage"), { publicationId: id });
  expect(page.data?.publication).toBeNull();

  const read = await employee.ask("mutation { publicationsRead { count } }");
  expect(read.data?.publicationsRead).toEqual({ count: 1 });
  const again = await employee.ask("mutation { publicationsRead { count } }");
  expect(again.data?.publicationsRead).toEqual({ count: 0 });

  await change("PublicationUpdateViewQueryUpdatePublication", id, {
    ...texts,
    ...only("new@demo.example"),
  });
  expect(await idsIn(employee)).not.toContain(id);
  expect(await idsIn(colleague)).toContain(id);
  expect(await newsOf(colleague, id)).toHaveLength(1);
});

test("the feed is chosen by kind; the platform's posts are in every company's", async () => {
  const kinds = async (targetType?: string | null) =>
    new Set(
      (await feed(employee, { targetType })).nodes.map(({ target }) => target?.__typename ?? null),
    );
  expect(await kinds()).toEqual(new Set([null, "Article", "CompanyDocument"]));
  expect(await kinds(null)).toEqual(new Set([null]));
  expect(await kinds("ARTICLE")).toEqual(new Set(["Article"]));
  expect((await feed(employee)).nodes).toHaveLength(12);

  const stranger = await visit(app, "other-company");
  const { nodes } = await feed(stranger, {}, "company-comptoir-boreal");
  expect(nodes.length).toBeGreaterThan(0);
  expect(nodes.every(({ company }) => company === null)).toBe(true);
  const platform = nodes[0]?.id ?? "";
  const { errors } = await change("PublicationCardDelete", platform);
  expect(errors?.[0]?.extensions.code).toBe("publication/not-found");
});

test("the post about an article follows it: changed, archived, deleted", async () => {
  const articleAdd = await admin.ask(
    `mutation { articleAdd(input: { title: "Marché", contentHTML: "<p>Samedi</p>" }) { article { id } } }`,
  );
  const { article } = (articleAdd.data as { articleAdd: { article: { id: string } } }).articleAdd;
  const { id } = await add({ autoPublish: true }, { targetId: article.id, targetType: "ARTICLE" });
  const run = (field: string, input = "") =>
    admin.ask(`mutation { ${field}(articleId: "${article.id}" ${input}) { article { id } } }`);

  const canteen = await admin.ask('{ article(articleId: "article-canteen") { cover { id } } }');
  const { cover } = (canteen.data as { article: { cover: { id: string } } }).article;
  await run(
    "articleEdit",
    `input: { title: "Marché de printemps", contentHTML: "<p>Samedi</p>", coverId: "${cover.id}",
      selectionMode: ALL, usersArgsFilter: {} }`,
  );
  const first = (await feed(employee)).nodes[0];
  expect(first).toMatchObject({ id, title: "Marché de printemps" });
  // The article told of itself.
  expect(await newsOf(employee, id)).toHaveLength(0);

  await run("articleArchive");
  expect(await idsIn(employee)).not.toContain(id);
  expect(await idsIn(admin)).not.toContain(id);
  await run("articleUnarchive");
  expect(await idsIn(employee)).toContain(id);
  await run("articleDelete");
  expect(await idsIn(admin)).not.toContain(id);
});

test("a document's post is drafted without an audience, and can be saved and liked", async () => {
  const { data } = await admin.ask(operation("CreatePublication"), {
    companyId: lumen,
    targetType: "COMPANY_DOCUMENT",
    targetId: "7d0c1f0e-5a0b-4c53-9d3e-2f6a4b8c1e57",
    input: { title: "Congés", description: { ops: [{ insert: "Les dates\n" }] } },
  });
  const { id } = (data as { publicationCreate: { publication: Post } }).publicationCreate
    .publication;
  const saved = await change("PublicationUpdateViewQueryUpdatePublication", id, {
    title: "Les congés",
    descriptionHTML: "<p>Les dates</p>",
  });
  expect(saved.data?.publicationEdit).toMatchObject({
    publication: { title: "Les congés", descriptionHTML: "<p>Les dates</p>", cohort: null },
  });
  await change("PublicationPublish", id);
  expect(await idsIn(employee)).toContain(id);

  const like = await employee.ask(operation("likePublicationTarget"), {
    targetId: id,
    targetType: "PUBLICATION",
  });
  expect(like.errors).toBeUndefined();
  const page = await employee.ask(operation("PublicationDetailsPage"), { publicationId: id });
  expect(page.data?.publication).toMatchObject({ isLikedByViewer: true, likeCount: 1 });
});

test("what is wrong is refused, and a deleted post leaves no pin and no news", async () => {
  expect((await add({ title: "  " })).code).toBe("validation-error");
  expect((await add({ coverId: "nowhere" })).code).toBe("picture/not-found");
  expect((await add({ attachmentIds: ["nowhere"] })).code).toBe("file/not-found");
  expect((await add({}, { targetId: "nowhere", targetType: "ARTICLE" })).code).toBe(
    "publication/target-not-found",
  );
  const forbidden = await employee.ask(operation("PublicationCardDelete"), {
    publicationId: "publication-run",
  });
  expect(forbidden.errors).toHaveLength(1);

  expect(await newsOf(employee, "publication-run")).toHaveLength(1);
  await change("PublicationCardDelete", "publication-run");
  expect(await newsOf(employee, "publication-run")).toHaveLength(0);
  const pins = await employee.ask(`{ highlightPagination { nodes { target { __typename } } } }`);
  expect(JSON.stringify(pins.data)).not.toContain('"Publication"');
});
