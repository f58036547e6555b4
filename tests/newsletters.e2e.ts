/*
 * Follows a newsletter through the administration from first draft to delivery, breaking the
 * exchange with the server at chosen points and counting what reaches one reader's outbox. The
 * tests act on the page as an administrator and, through direct GraphQL calls, play a colleague
 * who changes the same draft or its article meanwhile. Before each test comes a reset and then the
 * choice of English, one awaited after the other, since the interface texts looked for are the
 * English ones.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, loseAnswer } from "./answers";
import { ask, askingAs } from "./ask";
import { control, origin, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

/**
 * The name must match in full, or Send would also find Send a test and Send to recipients. If
 * several buttons bear it, the last in the document is clicked, which avoids Playwright's error
 * for more than one match.
 */
const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).last().click();

/**
 * Counts by cutting the outbox page at the heading: two mails give three pieces, and less one that
 * is 2. The heading has to hold the whole subject, so Winter market doesn't count Winter market on
 * Saturday. The page is read once, without waiting, so a mail must have gone out before the call.
 */
const mailsToReader = async (subject: string) => {
  const answer = await fetch(`${origin}/dev/outbox?to=employee@demo.example`);
  return (await answer.text()).split(`<h2>${subject}</h2>`).length - 1;
};

const write = async (page: Page) => {
  await page.getByRole("link", { name: "New email" }).click();
  await press(page, "Send to recipients");
  await page.getByText("The subject of the email is required.").waitFor();
  await expectAccessible(page);
  await page.getByLabel("Sender’s name").fill("The committee");
  await page.getByLabel("Email subject").fill("Winter market");
  await page.locator(".wysiwyg__text").fill("Come on Saturday");

  // Each added content has its own delete button, so waiting for the one at index, 0 and then 1,
  // keeps the next round from starting before the content is in the form.
  const contents = page.getByRole("button", { name: /^Delete the content/ });
  for (const [index, article] of ["Du nouveau au restaurant", "Cinéma : les coups"].entries()) {
    await press(page, "Add content");
    await page.getByLabel("Content Type").selectOption("Article");
    await press(page, "Add");
    await page.getByText("Content is required").waitFor();
    await page.getByRole("combobox", { name: "Content", exact: true }).fill(article);
    await page.getByRole("option", { name: article }).click();
    await expectAccessible(page);
    await press(page, "Add");
    await contents.nth(index).waitFor();
  }
};

test("a newsletter is written, survives failures and is sent once", async () => {
  await visit(
    "/admin/relation/mail",
    async (page) => {
      await page.getByRole("link", { name: "Enquête sur la cantine" }).waitFor();
      await expectAccessible(page);
      await write(page);
      // Listening starts before the first save, as the final count of 1 has to cover both saves.
      // The quotes belong to the search: they find the operation's name as a JSON string in the
      // request.
      const created: string[] = [];
      page.on("request", (request) => {
        if (request.postData()?.includes('"NewsletterFormCreate"')) created.push(request.url());
      });

      // Stored, but not sent: trying again goes on from there.
      await control({ fail: { operation: "NewsletterSendModal", code: "default" } });
      await press(page, "Send to recipients");
      await press(page, "Send");
      await page.getByText("An error occurred while sending the email.").first().waitFor();
      await press(page, "Cancel");

      // Nothing can be typed that its own page, which comes after this save, wouldn't have.
      const subject = page.getByLabel("Email subject");
      await subject.fill("Winter market on Saturday");
      const answer = await holdAnswer(page, "NewsletterFormUpdate");
      await press(page, "Save as draft");
      await answer.done;
      await press(page, "Send to recipients");
      await press(page, "Cancel");
      await subject.focus();
      // The keys are sent without fill, which would wait for a field that can be edited. Here the
      // field must refuse them while the save's answer is held, even after a dialog was opened and
      // cancelled.
      await page.keyboard.type("!");
      expect(await subject.inputValue()).toBe("Winter market on Saturday");
      answer.letGo();
      await page.waitForURL(/mail\/[\da-f-]{36}$/);
      await page.getByText("The email has been saved successfully").waitFor();
      await expect.poll(() => subject.inputValue()).toBe("Winter market on Saturday");
      expect(created).toHaveLength(1);

      await press(page, "Send a test");
      await page.getByLabel("Email address").fill("employee@demo.example");
      await press(page, "Send");
      await page.getByText("The test email has been sent successfully.").waitFor();
      expect(await mailsToReader("Winter market on Saturday")).toBe(1);

      // A colleague archives the article that it presents.
      const change = (field: string) =>
        ask(page, `mutation { ${field}(articleId: "article-canteen") { article { id } } }`);
      await change("articleArchive");
      await press(page, "Send to recipients");
      await press(page, "Send");
      await page.getByText("has been archived, and the email would arrive without it").waitFor();
      expect(await mailsToReader("Winter market on Saturday")).toBe(1);
      await change("articleUnarchive");

      await press(page, "Send to recipients");
      // It is sent, and only the answer is lost.
      await page.route("**/graphql", async (route) => {
        if (!route.request().postData()?.includes('"NewsletterSendModal"')) return route.fallback();
        // fetch lets the server do the sending, and abort then hides the answer from the page.
        // Without the fetch nothing would go out, and this would test a failed send instead of a
        // lost answer.
        await route.fetch();
        return route.abort();
      });
      await press(page, "Send");
      await page.getByRole("heading", { name: "Summary" }).waitFor();
      await page.getByText("The email has been sent successfully.").waitFor();
      await page.getByText("Come on Saturday").waitFor();
      await expectAccessible(page);
      // One test mail and one real one make 2. A repeated send after the lost answer would make 3.
      expect(await mailsToReader("Winter market on Saturday")).toBe(2);

      const download = page.waitForEvent("download");
      await press(page, "Download the list of recipients");
      expect((await download).suggestedFilename()).toBe("plenvo_cohort_user_export.csv");
      await press(page, "Duplicate");
      await page.getByLabel("Email subject").waitFor();

      await page.goto(`${origin}/admin/relation/mail`);
      await press(page, "Actions on the email Winter market on Saturday");
      await page.getByRole("menuitem", { name: "Delete" }).click();
      await press(page, "Delete");
      await page.getByText("Your draft has been deleted.").waitFor();
      await page
        .getByRole("link", { name: "Winter market on Saturday" })
        .waitFor({ state: "hidden" });
      // The deleted draft was the duplicate, with the same subject, so the sent email must still
      // stand in its own list.
      await page.getByRole("link", { name: "Sent", exact: true }).click();
      await page.getByRole("link", { name: "Winter market on Saturday" }).waitFor();
    },
    await signedInAs("admin"),
  );
});

test("Enter takes the content that was typed, and none of those listed before", async () => {
  await visit(
    "/admin/relation/mail/create",
    async (page) => {
      await press(page, "Add content");
      await page.getByLabel("Content Type").selectOption("Publication");
      const content = page.getByRole("combobox", { name: "Content", exact: true });
      await content.click();
      await page.getByRole("option", { name: /^Permanence/ }).waitFor();
      // With nothing to take yet it doesn't send the form either.
      await page.keyboard.press("Enter");
      expect(await page.locator("[role=combobox][aria-expanded=true]").count()).toBe(1);
      // Too old for the first page.
      await page.keyboard.type("petanque");
      // The letters were typed just now, so the list may still show earlier entries. This Enter
      // must take none of those; the next one, once the match is shown, takes it. The search has
      // to find pétanque without its accent.
      await page.keyboard.press("Enter");
      await page.getByRole("option", { name: "Résultats du tournoi de pétanque" }).waitFor();
      await page.keyboard.press("Enter");
      await expect.poll(() => content.inputValue()).toBe("Résultats du tournoi de pétanque");
      await press(page, "Add");
      await page.getByRole("button", { name: /^Delete the content/ }).waitFor();

      // What was added isn't chosen a second time.
      await press(page, "Add content");
      await press(page, "Add");
      await page.getByText("Content type is required").waitFor();
    },
    await signedInAs("admin"),
  );
});

/**
 * A base input for the calls made as a colleague. It is spread first, so keys written after it,
 * such as another senderName, replace its values.
 */
const letter = {
  senderName: "The committee",
  subject: "Winter market",
  headlineHTML: "<p>Come on Saturday</p>",
  contents: [],
};
const edit = `mutation ($id: ID!, $input: NewsletterEditInput!) {
  newsletterEdit(newsletterId: $id, input: $input) { newsletter { id } } }`;

test("a draft that is corrected after a lost answer is there once, as corrected", async () =>
  visit(
    "/admin/relation/mail/create",
    async (page) => {
      await page.getByLabel("Sender’s name").fill("The committee");
      await page.locator(".wysiwyg__text").fill("Come on Saturday");
      const subject = page.getByLabel("Email subject");
      await subject.fill("Winter markt");
      await loseAnswer(page, "NewsletterFormCreate");
      await press(page, "Save as draft");
      await page.getByText("An error has occurred").waitFor();
      await subject.fill("Winter market");
      // A second creation would leave Winter markt beside Winter market, which the count of links
      // at the end would show as 2.
      await press(page, "Save as draft");
      await page.waitForURL(/mail\/[\da-f-]{36}$/);
      await page.reload();
      await expect.poll(() => subject.inputValue()).toBe("Winter market");

      // Another administrator signs it meanwhile.
      const id = page.url().split("/").at(-1);
      await ask(page, edit, {
        id,
        input: {
          ...letter,
          senderName: "The board",
          replyToEmail: "board@demo.example",
          selectionMode: "ALL",
          usersArgsFilter: {},
        },
      });
      // The page was loaded before that edit and is changed in the subject alone. The save must
      // therefore bring in the new subject and leave the sender and reply address as the colleague
      // set them.
      await subject.fill("Winter market on Saturday");
      await press(page, "Save as draft");
      const query =
        "query ($id: ID!) { newsletter(newsletterId: $id) { senderName subject replyToEmail } }";
      await expect
        .poll(() => ask(page, query, { id }))
        .toEqual({
          newsletter: {
            senderName: "The board",
            subject: "Winter market on Saturday",
            replyToEmail: "board@demo.example",
          },
        });
      await page.goto(`${origin}/admin/relation/mail`);
      await page.getByRole("link", { name: "Winter market on Saturday" }).waitFor();
      expect(await page.getByRole("link", { name: /^Winter/ }).count()).toBe(1);
    },
    await signedInAs("admin"),
  ));

test("what a colleague has made of a draft is shown before anybody gets it", async () => {
  const admin = await askingAs("admin");
  const { viewer } = await admin.ask<{ viewer: { id: string; company: { id: string } } }>(
    "{ viewer { id company { id } } }",
  );
  const { newsletterAdd } = await admin.ask<{ newsletterAdd: { newsletter: { id: string } } }>(
    `mutation ($companyId: ID!, $input: NewsletterAddInput!) {
      newsletterAdd(companyId: $companyId, input: $input) { newsletter { id } } }`,
    {
      companyId: viewer.company.id,
      input: {
        ...letter,
        selectionMode: "MANUAL",
        usersArgsFilter: { id: { in: [viewer.id, "user-1"] } },
      },
    },
  );
  const { id } = newsletterAdd.newsletter;
  await visit(
    `/admin/relation/mail/${id}`,
    async (page) => {
      const everybody = page.getByRole("button", { name: "All beneficiaries" });
      await everybody.waitFor();
      const recipients = page.locator("output").filter({ hasText: "Targeted user" });
      // The pattern wants the digit 2 at the start with a space after it, so 12 or 20 can't pass
      // for it.
      await expect.poll(() => recipients.innerText()).toMatch(/^2\s/);
      // One is added here, while a colleague takes another out.
      await page
        .getByRole("main")
        .getByPlaceholder(/^Search/)
        .fill("wu li");
      await page.getByRole("row", { name: /Wu Li/i }).getByRole("checkbox").check();
      await expect.poll(() => recipients.innerText()).toMatch(/^3\s/);
      const chosen = { selectionMode: "MANUAL", usersArgsFilter: { id: { in: [viewer.id] } } };
      await admin.ask(edit, { id, input: { ...letter, ...chosen } });
      await press(page, "Send to recipients");
      await press(page, "Send");
      await page.getByText("Nothing has been sent").waitFor();
      // The page had 3 and the colleague removed user-1, while the one ticked here stays: 3 - 1 =
      // 2. The refused send must merge both changes and not take over one side.
      await expect.poll(() => recipients.innerText()).toMatch(/^2\s/);
      expect(await mailsToReader("Winter market")).toBe(0);

      // One is exchanged for another, and then it is for everybody.
      const other = { ...chosen, usersArgsFilter: { id: { in: [viewer.id, "user-1"] } } };
      const everyone = { selectionMode: "ALL", usersArgsFilter: { status: { is: "ACTIVATED" } } };
      for (const audience of [other, everyone]) {
        // In both rounds the colleague's edit comes between what the page shows and the press on
        // Send, so neither may deliver.
        await admin.ask(edit, { id, input: { ...letter, subject: "Winter fair", ...audience } });
        await press(page, "Send to recipients");
        await press(page, "Send");
        await page.getByRole("alertdialog").waitFor({ state: "hidden" });
      }
      await expect.poll(() => everybody.getAttribute("aria-pressed")).toBe("true");
      expect(await mailsToReader("Winter fair")).toBe(0);

      // Nothing has changed since the page took over the audience for everybody, so this send goes
      // through, and the reader gets exactly one.
      await press(page, "Send to recipients");
      await press(page, "Send");
      await page.getByText("The email has been sent successfully.").waitFor();
      await page.getByText("Winter fair").first().waitFor();
      expect(await mailsToReader("Winter fair")).toBe(1);
    },
    admin.options,
  );
});
