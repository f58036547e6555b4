import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";

type Visitor = Awaited<ReturnType<typeof visit>>;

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

const texts = { title: " Une fête ", contentHTML: "<p>Bientôt !</p>" };

const add = async (input: object) => {
  const { data, errors } = await admin.ask(
    `mutation ($input: ArticleAddInput!) { articleAdd(input: $input) { article { id category { id } } } }`,
    { input: { ...texts, ...input } },
  );
  const added = data?.articleAdd as { article: { id: string } } | null;
  return { id: added?.article.id ?? "", code: errors?.[0]?.extensions.code };
};

const listed = `{ articlesPagination { edges { node { id title archivedAt } } } }`;
const seen = async ({ ask }: Visitor, id: string) => {
  const { data } = await ask(
    `query ($id: ID!) {
      article(articleId: $id) { id }
      articlesPagination { edges { node { id } } }
      viewer { notificationsPagination { nodes { target { ... on Article { id } } } } }
    }`,
    { id },
  );
  const { article, articlesPagination, viewer } = data as {
    article: object | null;
    articlesPagination: { edges: { node: { id: string } }[] };
    viewer: { notificationsPagination: { nodes: { target: { id?: string } | null }[] } };
  };
  return {
    page: article !== null,
    list: articlesPagination.edges.some(({ node }) => node.id === id),
    news: viewer.notificationsPagination.nodes.filter(({ target }) => target?.id === id).length,
  };
};
const all = { page: true, list: true, news: 1 };
const nothing = { page: false, list: false, news: 0 };

test("an article reaches its audience and nobody else, as the audience changes", async () => {
  const { id } = await add(only("employee@demo.example"));
  const [colleague, stranger] = [await visit(app, "new"), await visit(app, "other-company")];
  expect(await seen(employee, id)).toEqual(all);
  expect(await seen(colleague, id)).toEqual(nothing);
  expect(await seen(stranger, id)).toEqual(nothing);

  const { data } = await admin.ask('{ article(articleId: "article-canteen") { cover { id } } }');
  const { article } = data as { article: { cover: { id: string } } };
  const edit = (audience: object) =>
    admin.ask(
      `mutation ($id: ID!, $input: ArticleEditInput!) {
        articleEdit(articleId: $id, input: $input) { article { title cohort { metadata { selectionMode } } } } }`,
      { id, input: { ...texts, coverId: article.cover.id, ...audience } },
    );
  const answer = await edit(only("new@demo.example"));
  expect(answer.data?.articleEdit).toEqual({
    article: { title: "Une fête", cohort: { metadata: { selectionMode: "MANUAL" } } },
  });
  expect(await seen(employee, id)).toEqual(nothing);
  expect(await seen(colleague, id)).toEqual(all);
  await edit({ selectionMode: "ALL", usersArgsFilter: {} });
  expect(await seen(employee, id)).toEqual(all);
  expect(await seen(colleague, id)).toEqual(all);
});

test("an archived article is gone for employees, its pin too, and comes back", async () => {
  const { id } = await add({});
  const pins = `{ highlightPagination { nodes { target { ... on Article { id } } } } }`;
  const pinned = async () => JSON.stringify((await employee.ask(pins)).data).includes(id);
  await admin.ask(
    `mutation ($id: ID!) { highlightCreate(input: { targetId: $id, targetType: ARTICLE }) { highlight { id } } }`,
    { id },
  );
  expect(await pinned()).toBe(true);

  const move = (field: string) =>
    admin.ask(`mutation ($id: ID!) { ${field}(articleId: $id) { article { archivedAt } } }`, {
      id,
    });
  await move("articleArchive");
  expect(await pinned()).toBe(false);
  expect(await seen(employee, id)).toEqual(nothing);
  expect((await seen(admin, id)).list).toBe(false);
  const archive = `{ articlesPagination(filter: {
    archivedAt: { isNot: null }, category: { company: { id: { is: "company-lumen" } } }
  }) { edges { node { id } } } }`;
  expect(JSON.stringify((await admin.ask(archive)).data)).toContain(id);
  expect((await employee.ask(archive)).data).toEqual({ articlesPagination: { edges: [] } });

  await move("articleUnarchive");
  expect(await seen(employee, id)).toEqual(all);
  await move("articleDelete");
  expect(await seen(employee, id)).toEqual(nothing);
});

test("likes count once, and only what one may read is liked", async () => {
  const change = (field: string, targetId: string) =>
    employee.ask(`mutation ($id: String!) { ${field}(targetId: $id, targetType: ARTICLE) }`, {
      id: targetId,
    });
  const { id } = await add({});
  const likes = async () =>
    (
      await employee.ask(
        `query ($id: ID!) { article(articleId: $id) { isLikedByViewer likeCount } }`,
        {
          id,
        },
      )
    ).data?.article;
  await change("likeTarget", id);
  await change("likeTarget", id);
  expect(await likes()).toEqual({ isLikedByViewer: true, likeCount: 1 });
  await change("unlikeTarget", id);
  expect(await likes()).toEqual({ isLikedByViewer: false, likeCount: 0 });

  const hidden = await add(only("new@demo.example"));
  expect((await change("likeTarget", hidden.id)).errors).toHaveLength(1);
});

test("what is wrong is refused", async () => {
  expect((await add({ title: "  " })).code).toBe("validation-error");
  expect((await add({ coverId: "nowhere" })).code).toBe("picture/not-found");
  expect((await add({ attachmentIds: ["nowhere"] })).code).toBe("file/not-found");
  // An audience that was chosen but got lost would be everybody.
  expect((await add({ selectionMode: "FILTER" })).code).toBe("validation-error");
  expect((await add({ categoryId: "nowhere" })).code).toBe("article-category/not-found");
  const stranger = await visit(app, "other-company");
  const { errors } = await stranger.ask(
    `mutation { articleDelete(articleId: "article-canteen") { article { id } } }`,
  );
  expect(errors?.[0]?.extensions.code).toBe("article/not-found");
  expect(JSON.stringify((await employee.ask(listed)).data)).toContain("article-canteen");
});
