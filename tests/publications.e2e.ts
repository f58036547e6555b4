/*
 * Follows posts through the feed, from the administrator's drafts to what an employee sees,
 * including failed, held and lost answers. Data that must exist beforehand, or that a colleague
 * changes meanwhile, goes in through `ask`, while `visit` drives the page. Posts are found by
 * title, and names match as substrings, so a short pattern such as "Lunch on" also catches a
 * duplicate left under a former title. Several checks depend on order: the draft list must be seen
 * to be showing before the absence of a post means anything.
 */
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, loseAnswer } from "./answers";
import { askingAs } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  // The tests find buttons and messages by their English wording. The language is chosen after the
  // reset, which might otherwise undo it.
  for (const account of ["admin", "employee"]) await chooseEnglish(account);
});

/**
 * The name is part of the content, so two files made here differ in their bytes as well as in
 * their names.
 */
const pdf = (name: string) => ({
  name,
  mimeType: "application/pdf",
  buffer: Buffer.from(`%PDF-1.4 ${name}`),
});

const png = {
  name: "Roof.png",
  mimeType: "image/png",
  buffer: Buffer.from(
    "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
    "base64",
  ),
};

test("a draft that a colleague goes on writing is shown again before it is published", async () => {
  const { ask, options } = await askingAs("admin");
  const { article } = await ask<{
    article: { attachmentsPagination: { nodes: { id: string }[] } };
  }>('{ article(articleId: "article-canteen") { attachmentsPagination { nodes { id } } } }');
  // The draft takes over the attachments of an existing article, so nothing has to be uploaded for
  // it.
  const files = article.attachmentsPagination.nodes.map(({ id }) => id);
  // `autoPublish` is left out, and the post is then found among the drafts.
  const { publicationAdd } = await ask<{ publicationAdd: { publication: { id: string } } }>(
    `mutation ($files: [ID!]) { publicationAdd(companyId: "company-lumen", input: {
      title: "Summer", descriptionHTML: "<p>We close in July.</p>", attachmentIds: $files
    }) { publication { id } } }`,
    { files },
  );
  await visit(
    "/admin/feed",
    async (page) => {
      await page.getByRole("switch", { name: "Draft mode" }).click();
      const draft = page.getByRole("article", { name: "Summer" });
      const publish = async () => {
        await draft.getByRole("button", { name: /^Actions/ }).click();
        await page.getByRole("menuitem", { name: "Publish" }).click();
      };
      await draft.getByText("We close in July.").waitFor();
      // Twice the text changes behind the open page, so Publish is pressed on a text that is out
      // of date. In the first round the page still shows "We close in July." while "We close in
      // July, or in" is stored. The second round shows that being refused once doesn't let later
      // changes through unseen.
      for (const text of ["We close in July, or in", "We close in August."]) {
        await ask(
          `mutation ($id: ID!, $input: PublicationEditInput!) {
            publicationEdit(publicationId: $id, input: $input) { publication { id } } }`,
          {
            ...publicationAdd.publication,
            input: { title: "Summer", descriptionHTML: `<p>${text}</p>` },
          },
        );
        await publish();
        await page.getByText("Nothing has been published").waitFor();
        // The notice of the first round may still be on screen in the second, so the new text in
        // the draft is the surer sign.
        await draft.getByText(text).waitFor();
      }
      // Nothing has changed since the draft was last shown, so this time it goes through.
      await publish();
      await page.getByText("Publication has been correctly published").waitFor();
      await draft.waitFor({ state: "detached" });
    },
    options,
  );
});

test("a post is written, published after a failure, changed, pinned and deleted", async () => {
  await visit(
    "/admin/relation",
    async (page) => {
      await expectAccessible(page);
      await page.getByRole("main").getByRole("link", { name: "Feed" }).click();
      await page.getByRole("link", { name: "Create a publication..." }).click();
      const create = page.getByRole("button", { name: "Create publication" });
      await create.click();
      await page.getByText("You must add content to your publication.").waitFor();
      await expectAccessible(page);
      await page.getByLabel("Title").fill("  Lunch on the roof ");
      await page.locator(".wysiwyg__text").fill("Bring a chair.");
      await page.locator("input#attachments").setInputFiles([pdf("Menu.pdf"), pdf("Way.pdf")]);
      // Both files were handed over together; the button of the second one shows that it has been
      // taken in.
      await page.getByRole("button", { name: "Open Way.pdf" }).waitFor();
      await page.getByRole("button", { name: "Targeting by criteria" }).click();
      await page.getByRole("button", { name: "Contract" }).click();
      for (const contract of ["CDD", "CDI"]) await page.getByLabel(contract).check();
      await page.keyboard.press("Escape");

      // Publishing fails here, not creating, which is an operation of its own. A draft may
      // therefore be stored already when the error shows, and the next attempt has to go on with
      // it, under the new title and without Way.pdf, instead of adding another post.
      await control({
        fail: { operation: "PublicationCreateViewPublishPublication", network: true },
      });
      await create.click();
      await page.getByText("An error occurred while publishing the publication").waitFor();
      await page.getByLabel("Title").fill("Lunch on the terrace");
      await page.getByRole("button", { name: "Remove Way.pdf" }).click();
      // Two quick presses must still give one post.
      await create.dblclick();

      // Matches the roof title as well as the terrace one, so a post left over from the failed
      // attempt would be counted.
      const posts = page.getByRole("article", { name: /Lunch on/ });
      const post = page.getByRole("article", { name: "Lunch on the terrace" });
      await post.waitFor();
      expect(await posts.count()).toBe(1);
      expect(await post.getByRole("listitem").allInnerTexts()).toEqual([
        expect.stringContaining("Menu.pdf"),
      ]);
      await page.getByRole("switch", { name: "Draft mode" }).click();
      // A list that is still loading has no matching post either. Seeing a draft first makes the
      // zero below count.
      await page.getByText("draft", { exact: true }).first().waitFor();
      await expect.poll(() => posts.count()).toBe(0);
      await page.getByRole("switch", { name: "Draft mode" }).click();

      const choose = async (action: string) => {
        await post.getByRole("button", { name: /^Actions/ }).click();
        await page.getByRole("menuitem", { name: action, exact: true }).click();
      };
      await choose("Edit");
      await page.getByLabel("Title").fill("Lunch on the terrace, at noon");
      await page.getByRole("button", { name: "Contract" }).click();
      await page.getByLabel("Stage").check();
      await page.keyboard.press("Escape");
      // Saving waits for a picture on its way.
      const stored = await holdAnswer(page, "PictureSelectCreate");
      const covers = page.getByRole("group", { name: /^Cover picture/ });
      await covers.locator("input[type=file]").setInputFiles(png);
      const update = page.getByRole("button", { name: "Update publication" });
      await stored.done;
      // `isDisabled` looks once and doesn't retry. Holding the answer until `letGo` keeps the
      // button from changing before it is read.
      expect(await update.isDisabled()).toBe(true);
      stored.letGo();
      // `click` itself waits for the button to be enabled, so no separate wait is needed after
      // letting go.
      await update.click();
      await page.getByRole("heading", { name: "at noon" }).waitFor();

      // A locator of its own, since `post` would match the old title and the new one alike.
      const changed = page.getByRole("article", { name: "at noon" });
      // Being in the page with the right source is enough; the picture needn't be visible.
      await changed.locator("img[src*='Roof.png']").waitFor({ state: "attached" });
      await changed.getByRole("button", { name: /^Actions/ }).click();
      await page.getByRole("menuitem", { name: "Pin" }).click();
      await changed.getByText("in the spotlight").waitFor();
      await expectAccessible(page);

      await changed.getByRole("button", { name: /^Actions/ }).click();
      await page.getByRole("menuitem", { name: "Delete" }).click();
      const confirm = page.getByRole("alertdialog").getByRole("button", { name: "Delete" });
      await control({ fail: { operation: "PublicationCardDelete", code: "default" } });
      await confirm.click();
      await page.getByText("An unexpected error occurred").waitFor();
      // The same button is pressed again, so the dialog has to stay open after the failure.
      await confirm.click();
      await page.getByText("The publication has been deleted").waitFor();
      await changed.waitFor({ state: "detached" });

      await page.getByRole("button", { name: "Articles" }).click();
      const article = page.getByRole("article").filter({ hasText: "published an article" }).first();
      await article.getByRole("button", { name: /^Actions/ }).click();
      await page.getByRole("menuitem", { name: "Edit" }).waitFor();
      await page.keyboard.press("Escape");
      // Opening and closing the menu must not have followed the card to its article.
      expect(new URL(page.url()).pathname).toBe("/admin/feed");
    },
    await signedInAs("admin"),
  );
});

test("hearts and menus never open a card, and nothing in a stored post runs", async () => {
  const { ask } = await askingAs("admin");
  // Stored directly, without passing through the editor. The title and the body try several ways
  // to set `window.ran`: a script, event handlers and a link.
  await ask(
    `mutation ($input: PublicationAddInput!) {
      publicationAdd(companyId: "company-lumen", input: $input) { publication { id } } }`,
    {
      input: {
        title: `<img src=x onerror="window.ran=1">`,
        descriptionHTML: `<p>Harmless</p><script>window.ran = 1</script>
          <img src="x" onerror="window.ran = 1"><svg onload="window.ran = 1"></svg>
          <a href="javascript:window.ran = 1">press</a>`,
        autoPublish: true,
      },
    },
  );

  await visit(
    "/feed",
    async (page) => {
      await page.getByText("Harmless").waitFor();
      // The link could act only when pressed, unlike the other attempts, which need no help.
      await page.getByText("press", { exact: true }).click();
      // Asks whether `ran` exists at all, so a single attempt that got through is enough to fail.
      expect(await page.evaluate(() => "ran" in window)).toBe(false);
      await expectAccessible(page);

      await page.getByRole("button", { name: "Articles" }).click();
      const cards = page.getByRole("article");
      const card = cards.first();
      const heart = card.getByRole("button", { name: "Like" });
      // Zero other cards is also true of an empty list, hence the wait for a card right after.
      await expect.poll(() => cards.filter({ hasNotText: "published an article" }).count()).toBe(0);
      await card.waitFor();
      // Read before the first press, so that the failed one can't be counted: from 4, one failure
      // and one success must give 5.
      const before = Number(await heart.innerText());

      await control({ fail: { operation: "likePublicationTarget", network: true } });
      await heart.click();
      await page.getByText("An unexpected error occurred").waitFor();
      // The failed press must leave the heart unpressed, or the next one would take the like away
      // instead of giving it.
      await expect.poll(() => heart.getAttribute("aria-pressed")).toBe("false");
      await heart.click();
      await expect.poll(() => heart.innerText()).toBe(String(before + 1));
      await page.reload();
      await page.getByRole("button", { name: "Articles" }).click();
      await expect.poll(() => heart.getAttribute("aria-pressed")).toBe("true");
      // Neither press on the heart may have opened the card around it.
      expect(new URL(page.url()).pathname).toBe("/feed");

      // Anywhere else the card opens its article.
      await card.click({ position: { x: 300, y: 12 } });
      await page.waitForURL("**/home/articles/*");
      await page.getByRole("button", { name: "Liked" }).waitFor();
    },
    // The sanitiser alone has to hold.
    { ...(await signedInAs("employee")), bypassCSP: true },
  );
});

test("a failed feed says so, and comes back", async () => {
  await control({ fail: { operation: "PublicationList", network: true } });
  await visit(
    "/feed",
    async (page) => {
      await page.getByRole("button", { name: "Try again" }).click();
      await page.getByRole("article").first().waitFor();
    },
    await signedInAs("employee"),
  );
});

test("the post about a new document stays in sight until it is published", async () => {
  await visit(
    "/admin/relation/documents",
    async (page) => {
      await page.getByRole("button", { name: "Add", exact: true }).click();
      await page.getByRole("menuitem", { name: "Import documents" }).click();
      await page.getByRole("dialog").locator("input[type=file]").setInputFiles(pdf("Rules.pdf"));
      await page.getByRole("button", { name: "Import", exact: true }).click();
      await page.locator(".wysiwyg__text").fill("Signed on Monday.");
      await page.getByRole("button", { name: "Update publication" }).click();
      const post = page.getByRole("article", { name: "Rules.pdf" });
      await post.getByText("draft", { exact: true }).waitFor();
      // With the answer to Pin held back, Publish is chosen while pinning is still under way. Both
      // have to take effect: the post leaves the drafts, then shows up pinned among the published
      // ones.
      const pinned = await holdAnswer(page, "PublicationHighlightCreate");
      for (const action of ["Pin", "Publish"]) {
        await post.getByRole("button", { name: /^Actions/ }).click();
        await page.getByRole("menuitem", { name: action, exact: true }).click();
      }
      pinned.letGo();
      await post.waitFor({ state: "detached" });
      await page.getByRole("switch", { name: "Draft mode" }).click();
      await post.getByText("in the spotlight").waitFor();
    },
    await signedInAs("admin"),
  );
});

test("a post that is corrected after a lost answer is there once, as corrected", async () =>
  visit(
    "/admin/feed/create",
    async (page) => {
      const create = page.getByRole("button", { name: "Create publication" });
      await page.getByLabel("Title").fill("Lunch on the rof");
      await page.locator(".wysiwyg__text").fill("Bring a chair.");
      // Here only the answer is lost, so the post may already be stored under its misspelt title.
      // The second press has to correct that one.
      await loseAnswer(page, "PublicationCreateViewCreatePublication");
      await create.click();
      await page.getByText("An error occurred while creating the publication").waitFor();
      await page.getByLabel("Title").fill("Lunch on the roof");
      await create.click();
      await page.getByRole("article", { name: "Lunch on the roof" }).waitFor();
      await page.getByRole("switch", { name: "Draft mode" }).click();
      await page.getByText("draft", { exact: true }).first().waitFor();
      // "Lunch on" fits both spellings, so a misspelt draft left behind would be found here.
      expect(await page.getByRole("article", { name: "Lunch on" }).count()).toBe(0);
    },
    await signedInAs("admin"),
  ));
