/*
 * Follows articles through browser pages and checks the outcome against the API: written, liked,
 * edited, pinned, archived, filled with hostile HTML, changed by two sides at once, and saved
 * while answers get lost. The screens are worked inside `visit` with the session of one account,
 * while `askingAs` goes past them to prepare data, to act as somebody else would, or to read what
 * the server holds. Each test begins with the reset in `beforeEach`. A route that loses or holds
 * an answer must be set up before the click whose request it is to catch.
 */
import type { Locator, Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, loseAnswer } from "./answers";
import { askingAs } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  // Buttons and messages are found by their English words, so the accounts whose pages are opened
  // need that language. The account `new` is only asked through the API and needs none.
  for (const account of ["admin", "employee"]) await chooseEnglish(account);
});

/**
 * A file that exists in memory only, in the form `setInputFiles` takes. The name is part of the
 * content, so two files with different names also differ in their bytes.
 */
const pdf = (name: string) => ({
  name,
  mimeType: "application/pdf",
  buffer: Buffer.from(`%PDF-1.4 ${name}`),
});
/**
 * This is a locator and not a result: it looks the items up again at each use, so a poll sees the
 * list as it is by then.
 */
const attachmentsOf = (page: Page) => page.locator("#attachments").getByRole("listitem");
/** In the order of their names: that in which they come says nothing. */
const attachedTo = async (page: Page) => (await attachmentsOf(page).allInnerTexts()).toSorted();
const editorOf = (page: Page) => page.locator(".wysiwyg__text");

/**
 * The browser gives a computed colour as `rgb(…)`, however it was written: `#C00000` below is read
 * back as `rgb(192, 0, 0)`, since hexadecimal C0 is 192.
 */
const colourOf = (text: Locator) => text.evaluate((it) => getComputedStyle(it).color);

/**
 * Word's bullet is plain text between conditional marks, in a paragraph instead of a list item.
 * The first test expects a real `li` that reads `Hot wine` without the `·`, and `Saturday` still
 * in its colour. The picture points to a file on the writer's own disk.
 */
const fromWord = `<p class=MsoNormal style='text-align:center'><b><span style='color:#C00000'>Saturday</span></b></p>
<p class=MsoListParagraph style='mso-list:l0 level1 lfo1'><![if !supportLists]>·<![endif]>Hot wine</p>
<img src="file:///C:/a.png"><script>alert(1)</script>`;

/**
 * Hands the HTML to the editor without touching the system's clipboard. The browser inserts
 * nothing by itself for an event made by a script, so the text gets in only if the editor handles
 * the event. It bubbles, so that a handler on a parent element hears it too.
 */
const paste = (page: Page, html: string) =>
  editorOf(page).evaluate((editor, text) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData("text/html", text);
    editor.dispatchEvent(new ClipboardEvent("paste", { clipboardData, bubbles: true }));
  }, html);

/**
 * Leaves the form filled in but not sent; the caller creates the article. The empty form is sent
 * first, to meet the message about the missing cover and to check accessibility while errors are
 * shown.
 */
const write = async (page: Page) => {
  await page.getByRole("link", { name: "New article" }).click();
  await page.getByRole("button", { name: "Create article" }).click();
  await page.getByText("You must add a cover picture to your article.").waitFor();
  await expectAccessible(page);

  await page.getByLabel("Title").fill("  Winter market ");
  await paste(page, fromWord);
  await page.locator("input#attachments").setInputFiles([pdf("Stalls.pdf"), pdf("Way.pdf")]);
  await page.locator("#cover label").nth(1).click();
  await page.getByRole("button", { name: "Manual selection" }).click();
  // One person is picked by hand and is the whole audience. That is why `meets` can later find the
  // article for `employee` and not for `new`.
  await page
    .getByRole("main")
    .getByPlaceholder(/^Search/)
    .fill("rousseau camille");
  await page
    .getByRole("row", { name: /ROUSSEAU Camille/i })
    .getByRole("checkbox")
    .check();
};

/** Whether somebody meets the article in the lists, in the news and at its address. */
const meets = async (account: string, id: string) => {
  // All three are asked in one query, so they describe the same moment. `ask` expects an answer
  // without errors, so an article that somebody may not read has to come back as `null`, not as a
  // GraphQL error.
  const { ask } = await askingAs(account);
  const { articlesPagination, viewer, article } = await ask<{
    articlesPagination: { edges: { node: { id: string } }[] };
    viewer: { notificationsPagination: { nodes: { target: { id?: string } | null }[] } };
    article: object | null;
  }>(
    `query ($id: ID!) {
      articlesPagination { edges { node { id } } }
      viewer { notificationsPagination { nodes { target { ... on Article { id } } } } }
      article(articleId: $id) { id }
    }`,
    { id },
  );
  // The order is lists, news, address, and the tests compare by position. A notification can have
  // no target, or one that isn't an article and comes without an `id`; neither matches.
  return [
    articlesPagination.edges.some(({ node }) => node.id === id),
    viewer.notificationsPagination.nodes.some(({ target }) => target?.id === id),
    article !== null,
  ];
};

test("an article is written for some, liked, changed, pinned and archived", async () => {
  // Set during the first visit and needed by the later ones, which run as other people or open the
  // article directly.
  let path = "";
  await visit(
    "/admin/relation/articles",
    async (page) => {
      await write(page);
      // Set only now, as the form is complete: the next click gets as far as the request and meets
      // the cut connection. What was typed must still be there afterwards, or the second attempt
      // would have nothing to send.
      await control({ fail: { operation: "ArticleCreateViewCreateArticle", network: true } });
      await page.getByRole("button", { name: "Create article" }).click();
      await page.getByText("An error occurred while creating the article").waitFor();
      expect(await page.getByLabel("Title").inputValue()).toContain("Winter market");

      await page.getByRole("button", { name: "Create article" }).dblclick();
      await page.getByRole("heading", { name: "Winter market" }).waitFor();
      // Files attached by both the failed and the repeated attempt, or by both clicks, would make
      // this more than 2.
      await expect.poll(() => attachmentsOf(page).count()).toBe(2);
      await expectAccessible(page);
      path = new URL(page.url()).pathname;
    },
    await signedInAs("admin"),
  );

  // The last part of the path is the id: `/admin/relation/articles/abc` gives `abc`.
  const id = path.split("/").at(-1) ?? "";
  expect(await meets("employee", id)).toEqual([true, true, true]);
  expect(await meets("new", id)).toEqual([false, false, false]);

  await visit(
    "/home/articles",
    async (page) => {
      await page.getByRole("link", { name: "Winter market" }).click();
      expect(await colourOf(page.getByText("Saturday"))).toBe("rgb(192, 0, 0)");
      expect(await page.locator("article li").first().innerText()).toBe("Hot wine");
      await page.getByRole("button", { name: "Like" }).last().click();
      await page.getByRole("button", { name: "Liked" }).waitFor();
      await expectAccessible(page);
      // After a reload the page has to get the like from the server; before it, the button could
      // be showing only what the click had changed on the page.
      await page.reload();
      await page.getByRole("button", { name: "Liked" }).waitFor();
    },
    await signedInAs("employee"),
  );

  await visit(
    path,
    async (page) => {
      const menu = page.getByRole("button", { name: "Actions on the article Winter market" });
      await menu.click();
      await page.getByRole("menuitem", { name: "Edit" }).click();
      await page.getByRole("button", { name: "Remove Way.pdf" }).click();
      await page.locator("input#attachments").setInputFiles(pdf("Map.pdf"));
      await page.getByRole("button", { name: "Open Map.pdf" }).waitFor();
      // The click puts the caret into the list item, so that the `!` is typed by way of the
      // editor. The content then really changes, and the colour checked after saving has been
      // through the editor once more.
      await editorOf(page).getByText("Hot wine").click();
      await page.keyboard.type("!");
      await page.getByLabel("Title").fill("Spring market");
      // Listening starts after the new file has been taken in, so only the requests of the save
      // are noted. The common start of the names is cut off:
      // `ArticleUpdateViewUpdateArticleAddAttachments` becomes `ArticleAddAttachments`, and
      // `ArticleUpdateViewUpdateArticle` becomes `Article`.
      const sent: string[] = [];
      page.on("request", (request) => {
        const name = /"operationName":"ArticleUpdateViewUpdate(\w+)"/.exec(
          request.postData() ?? "",
        );
        if (name?.[1]) sent.push(name[1]);
      });
      await page.getByRole("button", { name: "Update article" }).click();
      await page.getByRole("heading", { name: "Spring market" }).waitFor();
      expect(await colourOf(page.getByText("Saturday"))).toBe("rgb(192, 0, 0)");
      // The order is part of what is tested: files are added, then removed, and the article itself
      // comes last.
      expect(sent).toEqual(["ArticleAddAttachments", "ArticleRemoveAttachments", "Article"]);
      // `Way.pdf` was removed and `Map.pdf` added, so Map and Stalls remain. It is polled because
      // the heading may be there before the list is up to date.
      await expect
        .poll(() => attachedTo(page))
        .toEqual([expect.stringContaining("Map"), expect.stringContaining("Stalls")]);

      const pin = page.getByRole("button", { name: "HIGHLIGHTED" });
      await control({ fail: { operation: "ArticleItemHighlightCreate", code: "default" } });
      await pin.click();
      await page.getByText("Your post hasn’t been highlighted successfully").waitFor();
      // The button must fall back to its former state when the server refuses, or the next click
      // would ask for the opposite.
      await expect.poll(() => pin.getAttribute("aria-pressed")).toBe("false");
      await pin.click();
      await page.getByText("Your article has been successfully highlighted!").waitFor();
      // The server does end the highlighting, but the page doesn't hear of it. The message of
      // success must come all the same, without another click.
      await loseAnswer(page, "ArticleItemHighlightDelete");
      await pin.click();
      await page.getByText("Your article will no longer be shown on the front page").waitFor();

      await page.goto(new URL("/admin/relation/articles", page.url()).href);
      // The same locator serves for both lists: the row has to vanish from the current articles
      // and then turn up among the archived ones.
      const row = page.getByRole("listitem").filter({ hasText: "Spring market" });
      await row.getByRole("button", { name: /^Actions/ }).click();
      await expectAccessible(page);
      await page.getByRole("menuitem", { name: "Archive" }).click();
      // Without `exact`, the name would also match the button `Archives`, as names are otherwise
      // compared by part.
      await page.getByRole("button", { name: "Archive", exact: true }).click();
      await page.getByText("Article archived").waitFor();
      await row.waitFor({ state: "hidden" });
      await page.getByRole("button", { name: "Archives" }).click();
      await row.waitFor();
    },
    await signedInAs("admin"),
  );
  // Archiving takes the article away from its former reader in all three places, the address
  // included.
  expect(await meets("employee", id)).toEqual([false, false, false]);
});

test("a hostile article shows its text and runs nothing, neither read nor edited", async () => {
  const { ask, options } = await askingAs("admin");
  // Four ways to run a script: a script element, an image that fails to load, a frame that reaches
  // for its parent, and a link to be clicked. Each would leave `ran` on the window. The API is
  // given this text directly, so no editor has changed it beforehand.
  const contentHTML = `<p>Before</p><script>window.ran = 1</script><img src=x onerror="window.ran = 1">
    <iframe srcdoc="<script>parent.ran = 1</script>"></iframe><a href="javascript:window.ran = 1">After</a>`;
  const { articleAdd } = await ask<{ articleAdd: { article: { id: string } } }>(
    `mutation ($input: ArticleAddInput!) { articleAdd(input: $input) { article { id } } }`,
    { input: { title: "Hostile", contentHTML } },
  );
  // The page's content security policy is bypassed for this visit. Otherwise the policy alone
  // could stop the scripts, and the test would pass even if the hostile markup had reached the
  // page.
  await visit(
    `/admin/relation/articles/${articleAdd.article.id}`,
    async (page) => {
      const hasRun = () => page.evaluate(() => "ran" in window);
      await page.getByText("After").click();
      expect(await hasRun()).toBe(false);
      // Opening the address anew gives a new `window`, so the second check speaks for the editor
      // alone.
      await page.goto(page.url().replace("articles/", "articles/edit/"));
      // Waits until the editor holds the text; asked earlier, `hasRun` would say nothing about it.
      // `[^]` also matches line breaks, which may stand between the two words.
      await expect.poll(() => editorOf(page).innerText()).toMatch(/Before[^]*After/);
      expect(await hasRun()).toBe(false);
    },
    { ...options, bypassCSP: true },
  );
});

test("what another has changed meanwhile stays, and a text isn't replaced unasked", async () => {
  const { ask, options } = await askingAs("admin");
  const id = "article-canteen";
  const { article } = await ask<{
    article: {
      cover: { id: string };
      attachmentsPagination: { nodes: { id: string; originalName: string }[] };
    };
  }>(
    `query ($id: ID!) { article(articleId: $id) {
      cover { id } attachmentsPagination { nodes { id originalName } } } }`,
    { id },
  );
  const menus = article.attachmentsPagination.nodes.find(({ originalName }) =>
    originalName.startsWith("Menus"),
  );
  // Changes the article past the screens, with the same admin session that the page uses. The
  // cover read before is sent back as it was, and the audience becomes a single person, which the
  // last lines of the test rely on.
  const editAsThomas = (title: string, contentHTML: string) =>
    ask(
      `mutation ($id: ID!, $input: ArticleEditInput!) {
        articleEdit(articleId: $id, input: $input) { article { id } } }`,
      {
        id,
        input: {
          title,
          contentHTML,
          coverId: article.cover.id,
          selectionMode: "MANUAL",
          usersArgsFilter: { search: "employee@demo.example" },
        },
      },
    );
  await visit(
    `/admin/relation/articles/edit/${id}`,
    async (page) => {
      // The form must have loaded the old version first. If the change came sooner, the page would
      // start from the new text and there would be nothing to reconcile.
      await editorOf(page).waitFor();
      await editAsThomas("Canteen", "<p>Written by Thomas</p>");
      await ask(
        `mutation ($id: ID!, $input: ArticleRemoveAttachmentInput!) {
          articleRemoveAttachment(articleId: $id, input: $input) { article { id } } }`,
        { id, input: { attachmentIds: [menus?.id] } },
      );
      const update = page.getByRole("button", { name: "Update article" });
      // Only the attachments are touched on this page. Title and text still show the old version
      // there, and saving must not send them back over the other's.
      await page.locator("input#attachments").setInputFiles(pdf("Map.pdf"));
      await page.getByRole("button", { name: "Open Map.pdf" }).waitFor();
      await update.click();
      await page.getByRole("heading", { name: "Canteen" }).waitFor();
      await page.getByText("Written by Thomas").waitFor();
      // `Menus` stays removed though the page had loaded it, and the file added here joins what is
      // left.
      await expect
        .poll(() => attachedTo(page))
        .toEqual([expect.stringContaining("Allergènes"), expect.stringContaining("Map")]);

      await page.goto(page.url().replace("articles/", "articles/edit/"));
      // Now both sides change the text, which can't be reconciled, while the title is changed by
      // the other side only.
      await editorOf(page).fill("Written by Nadia");
      await editAsThomas("The canteen", "<p>Corrected by Thomas</p>");
      await update.click();
      await page.getByText("changed meanwhile: Content of the article.").waitFor();
      // Read from the server and not from the page: the first click must have warned without
      // writing anything.
      const reader = await askingAs("employee");
      expect(
        await reader.ask("query ($id: ID!) { article(articleId: $id) { contentHTML } }", { id }),
      ).toEqual({ article: { contentHTML: "<p>Corrected by Thomas</p>" } });
      // Clicking again after the warning is the consent to replace the text. The title wasn't
      // edited here, so the other's `The canteen` has to survive this save.
      await update.click();
      await page.getByRole("heading", { name: "The canteen" }).waitFor();
      await page.getByText("Written by Nadia").waitFor();
    },
    options,
  );
  // Position 2 is the article at its address. The saves from the page must have left the audience
  // as it was set through the API.
  expect((await meets("employee", id))[2]).toBe(true);
  expect((await meets("new", id))[2]).toBe(false);
});

test("an article and its post are there once, however often answers get lost", async () => {
  const { ask, options } = await askingAs("admin");
  await visit(
    "/admin/relation/articles/add",
    async (page) => {
      const title = page.getByLabel("Title");
      const create = page.getByRole("button", { name: "Create article" });
      await title.fill("Wintr market");
      await editorOf(page).fill("On Saturday.");
      await page.locator("#cover label").nth(1).click();
      // The server creates the article as `Wintr market`, yet the page reports an error. The next
      // click therefore has to change that article to the corrected title, not create a second
      // one.
      await loseAnswer(page, "ArticleCreateViewCreateArticle");
      await create.click();
      await page.getByText("An error occurred while creating the article").waitFor();
      await title.fill("Winter market");
      // The same for the post: it exists on the server, while the page can only say that it may be
      // missing.
      await loseAnswer(page, "ArticleCreateViewCreatePublication");
      await create.click();
      await page.getByText("it may be missing from the feed").waitFor();

      // What is typed while the answer is on its way stays, and is saved next.
      await title.fill("Winter market!");
      const answer = await holdAnswer(page, "PublicationUpdateViewQueryUpdatePublication");
      await create.click();
      // From here on the server has finished with `Winter market!`, and the page is still waiting.
      // What is typed now can't be part of that save, which makes the moment the same in every
      // run.
      await answer.done;
      await title.fill("The winter market");
      answer.letGo();
      await page.getByText("What you typed while saving isn’t saved yet.").waitFor();
      await create.click();
      await page.getByRole("heading", { name: "The winter market" }).waitFor();
    },
    options,
  );
  type Titled = { edges: { node: { title: string } }[] };
  const { articlesPagination, viewer } = await ask<{
    articlesPagination: Titled;
    viewer: { company: { publicationsPagination: Titled } };
  }>(`{ articlesPagination(take: 50) { edges { node { title } } }
    viewer { company { publicationsPagination(take: 50) { edges { node { title } } } } } }`);
  // The pattern fits every title used on the way, from `Wintr market` to `The winter market`. A
  // copy left behind under an older title would thus show up as a second entry, among the articles
  // or among the posts.
  for (const { edges } of [articlesPagination, viewer.company.publicationsPagination])
    expect(edges.filter(({ node }) => /wint/i.test(node.title))).toEqual([
      { node: { title: "The winter market" } },
    ]);
});

test("a title put back after a save whose answer got lost is saved too", async () =>
  visit(
    "/admin/relation/articles/edit/article-canteen",
    async (page) => {
      await editorOf(page).waitFor();
      const title = page.getByLabel("Title");
      const before = await title.inputValue();
      const update = page.getByRole("button", { name: "Update article" });
      // The server now has `The canteen`, but the page has no confirmation of it. Once the old
      // title is typed again, the form equals what it had loaded; a save that compared only with
      // that would send nothing and leave the wrong title.
      await loseAnswer(page, "ArticleUpdateViewUpdateArticle");
      await title.fill("The canteen");
      await update.click();
      await page.getByText("An error occurred while updating").waitFor();
      await title.fill(before);
      await update.click();
      await page.waitForURL("**/articles/article-canteen");
      // Makes the heading come from the server's data instead of from what the page remembers.
      await page.reload();
      await page.getByRole("heading", { name: before }).waitFor();
    },
    await signedInAs("admin"),
  ));

test("a category that was read before shows what has been deleted and added since", async () => {
  const admin = await askingAs("admin");
  const { articlesPagination } = await admin.ask<{
    articlesPagination: {
      edges: { node: { id: string; title: string; category: { id: string } | null } }[];
    };
  }>("{ articlesPagination(take: 20) { edges { node { id title category { id } } } } }");
  // Needs an article that has a category among the first 20; if there is none, the test stops here
  // with a type error.
  const old = articlesPagination.edges.find(({ node }) => node.category)!.node;
  await visit(
    `/home/articles/category/${old.category!.id}`,
    async (page) => {
      await page.getByRole("link", { name: old.title }).click();
      // The list has been read and left by now. The two changes that follow are made outside the
      // page, which isn't told of them.
      await page.getByRole("heading", { level: 1, name: old.title }).waitFor();
      await admin.ask("mutation ($id: ID!) { articleDelete(articleId: $id) { article { id } } }", {
        id: old.id,
      });
      await admin.ask(
        "mutation ($input: ArticleAddInput!) { articleAdd(input: $input) { article { id } } }",
        { input: { title: "Just in", contentHTML: "<p>…</p>", categoryId: old.category!.id } },
      );
      await page.goBack();
      await page.getByRole("link", { name: "Just in" }).waitFor();
      // Asked only once the new article is shown, as a count doesn't wait: right after going back,
      // the list read earlier might still be there.
      expect(await page.getByRole("link", { name: old.title }).count()).toBe(0);
    },
    await signedInAs("employee"),
  );
});
