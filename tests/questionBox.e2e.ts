/*
 * Tries out the question box from both sides, the employee who asks and the administrator who
 * keeps the categories, and then the framed survey and idea box. `ask` acts as a second person who
 * changes data while a page is open; `control` and `loseAnswer` disturb single operations. After
 * such a disturbance the same button is pressed again, and the tests check that the typed text is
 * kept and that the result exists once.
 */
import { beforeEach, expect, test } from "vitest";
import { loseAnswer } from "./answers";
import { askingAs } from "./ask";
import { control, origin, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * Keeps the mouse button down for 80 ms per click, closer to a person's press than an instant one.
 */
const press = { delay: 80 };
/**
 * `as const` keeps the literal type; as a plain string, the state wouldn't be accepted by
 * `waitFor`.
 */
const gone = { state: "detached" } as const;
const phone = { viewport: { width: 390, height: 844 } };

beforeEach(() => control({ reset: true }));

test("an employee finds whom to ask, and asks without a name", async () => {
  await chooseEnglish("employee");
  await visit(
    "/home/contact",
    async (page) => {
      await page.getByRole("heading", { name: "Useful Contacts (5)" }).waitFor();
      await expectAccessible(page);
      await page.getByRole("link", { name: "Ask a question" }).click(press);
      const send = page.getByRole("button", { name: "Send", exact: true });
      const choose = (label: string) =>
        page.getByLabel("1. Choose a category").selectOption({ label });
      const anonymity = page.getByRole("switch", { name: "Keep anonymity" });

      await send.click(press);
      await page.getByText("Please specify a category").waitFor();
      await choose("Conditions de travail");
      // Anonymity depends on the category: turned on under the first, the switch has to disappear
      // with the second, which doesn't offer it.
      await anonymity.press("Space");
      await choose("Activités et sorties");
      await anonymity.waitFor(gone);
      await choose("Conditions de travail");
      await expectAccessible(page);
      const question = page.getByLabel("2. Ask a question");
      await question.fill("  Peut-on avoir des écrans réglables ?  ");

      // Its administrator closes the category while the question is being written.
      const { ask } = await askingAs("admin");
      // The value of the chosen option is the category's id, so the mutation closes exactly the
      // one in use.
      const id = await page.getByLabel("1. Choose a category").inputValue();
      await ask(
        `mutation ($id: ID!) { questionCategoryUpdate(questionCategoryId: $id,
          input: { isActive: false }) { questionCategory { id } } }`,
        { id },
      );
      // The page still offers the closed category at this press, which has to make the option go
      // away. The press after it must then ask for a category, not quietly send the question under
      // another.
      await send.click(press);
      await page.getByRole("option", { name: "Conditions de travail" }).waitFor(gone);
      await send.click(press);
      await page.getByText("Please specify a category").waitFor();
      await choose("Avantages et subventions");

      await control({ fail: { operation: "FaqQuestionCreate", network: true } });
      await send.click(press);
      await page.getByText("An unexpected error occurred").waitFor();
      // The failed sending must not empty the box. `toContain` leaves the typed outer blanks out
      // of the comparison.
      expect(await question.inputValue()).toContain("écrans réglables");
      await send.click(press);
      await page.getByRole("heading", { name: "Question sent!" }).waitFor();
    },
    { ...phone, ...(await signedInAs("employee")) },
  );
  const mails = await (await fetch(`${origin}/dev/outbox`)).text();
  // Splitting gives one piece more than there are matches, so 2 pieces mean the question was
  // mailed once, although Send was pressed five times. A second mail would make 3.
  expect(mails.split("écrans réglables")).toHaveLength(2);
});

test("an administrator adds, changes, closes and deletes categories", async () => {
  await chooseEnglish("admin");
  await visit(
    "/admin/relation/faq",
    async (page) => {
      const row = (name: string) => page.getByRole("listitem").filter({ hasText: name });
      const act = async (name: string, action: string) => {
        await page.getByRole("button", { name: `Actions for ${name}` }).click(press);
        await page.getByRole("menuitem", { name: action }).click(press);
      };
      await page.getByRole("button", { name: "Add a category" }).click(press);
      const create = page.getByRole("button", { name: "Create" });
      await create.click(press);
      await page.getByText("You must choose a name").waitFor();
      // The tags have to stay plain text: the menu button is found below by this name, tags
      // included.
      await page.getByLabel("Category name").fill("<b>Cantine</b>");
      // An address without a domain must be refused before anything is created.
      await page.getByLabel("Recipient Email Address").fill("cantine@");
      await create.click(press);
      await page.getByText("You must enter a valid email address.").waitFor();
      await page.getByLabel("Recipient Email Address").fill("cantine@lumen.example");
      await expectAccessible(page);
      await control({ fail: { operation: "AdminFaqPageCreate", network: true } });
      await create.click(press);
      await page.getByText("An error occurred while adding the category.").waitFor();
      await create.click(press);
      // The failed attempt left the form filled in, so pressing again is enough. The row is
      // recognised by its recipient.
      await row("Sent to cantine@lumen.example").waitFor();

      await act("<b>Cantine</b>", "Edit");
      await page.getByLabel("Category name").fill("Cantine");
      await page.getByRole("button", { name: "Update" }).click(press);
      await page.getByText("Updated category").waitFor();

      const isOpen = page.getByRole("switch", { name: "Cantine" });
      await control({ fail: { operation: "QuestionCategoryItemUpdate", network: true } });
      await isOpen.press("Space");
      await page.getByText("An error occurred. Please try again.").waitFor();
      // The switch must return to on after the failure, or the next press would open the category
      // instead of closing it.
      await expect.poll(() => isOpen.isChecked()).toBe(true);
      await isOpen.press("Space");
      await page.getByText("Category deactivated").waitFor();
      await expect.poll(() => isOpen.isChecked()).toBe(false);

      await act("Cantine", "Delete");
      await page.getByText("You are about to delete the question category Cantine.").waitFor();
      await page.getByRole("button", { name: "Confirm" }).click(press);
      await page.getByText("Category deleted").waitFor();
      // `hasText` ignores case and matches parts, so a row that only showed the recipient's
      // address would count too.
      await row("Cantine").waitFor(gone);
      await expectAccessible(page);
    },
    await signedInAs("admin"),
  );
});

test("a category is made once though it is corrected, and keeps what another has changed", async () => {
  await chooseEnglish("admin");
  const { ask, options } = await askingAs("admin");
  // Reads the stored state, not the page. The prefix "Cant" fits both "Cantne" and "Cantine", so a
  // second category made by the retry would be in the list.
  const categories = async () => {
    const { viewer } = await ask<{
      viewer: {
        company: { questionCategoryPagination: { nodes: { id: string; name: string }[] } };
      };
    }>(`{ viewer { company { questionCategoryPagination(take: 50) {
      nodes { id name description targetEmail anonymous } } } } }`);
    return viewer.company.questionCategoryPagination.nodes.filter(({ name }) =>
      name.startsWith("Cant"),
    );
  };
  await visit(
    "/admin/relation/faq",
    async (page) => {
      await page.getByRole("button", { name: "Add a category" }).click(press);
      await page.getByLabel("Category name").fill("Cantne");
      await loseAnswer(page, "AdminFaqPageCreate");
      await page.getByRole("button", { name: "Create" }).click(press);
      await page.getByText("An error occurred while adding the category.").waitFor();
      await page.getByLabel("Category name").fill("Cantine");
      await page.getByRole("button", { name: "Create" }).click(press);
      await page.getByText("The category has been added successfully.").waitFor();
      await page.getByText("An error occurred").waitFor(gone);
      // Only the first is kept here; the comparison at the end, with a list of one, is what rules
      // out a duplicate.
      const [category] = await categories();

      await page.getByRole("button", { name: "Actions for Cantine" }).click(press);
      await page.getByRole("menuitem", { name: "Edit" }).click(press);
      // Changed after the edit form was opened, so the form may still hold the former recipient
      // and anonymity.
      const changes = { targetEmail: "chef@lumen.example", anonymous: false };
      await ask(
        `mutation ($id: ID!, $input: QuestionCategoryUpdateInput!) {
          questionCategoryUpdate(questionCategoryId: $id, input: $input) { questionCategory { id } } }`,
        { id: category!.id, input: changes },
      );
      await page.getByLabel("Description").fill("At noon");
      await page.getByRole("button", { name: "Update" }).click(press);
      await page.getByText("Updated category").waitFor();
      // Later spreads win: the category as first read, then the other person's changes, then the
      // description typed here. A form that sent back its old fields would undo `targetEmail` and
      // fail.
      expect(await categories()).toEqual([{ ...category, ...changes, description: "At noon" }]);
    },
    options,
  );
});

test("the running survey and the idea box are framed with few rights", async () => {
  await chooseEnglish("employee");
  await visit(
    "/survey",
    async (page) => {
      const form = page.frameLocator('iframe[title="TallyForm"]');
      await form.getByText("dynamicHeight=1&company=lumen").waitFor();
      await form.getByLabel("Your answer").fill("Un opéra");
      await form.getByRole("button", { name: "Send" }).click(press);
      await form.getByText("Thank you").waitFor();
      await page.goto(`${origin}/suggestion`);
      const idea = page.locator('iframe[title="suggestion"]');
      await idea.contentFrame().getByRole("heading", { name: "idea en" }).waitFor();
      // The attribute lists what a frame may do, so these words must be absent. Longer forms such
      // as `allow-top-navigation-by-user-activation` are caught as well.
      expect(await idea.getAttribute("sandbox")).not.toMatch(/top-navigation|downloads|modals/);

      // The service's script can't be had: the form comes all the same.
      await page.route("**/tally-embed.js", (route) => route.abort());
      // A route applies to requests made after it was set, so the survey has to be loaded anew.
      await page.goto(`${origin}/survey`);
      await form.getByLabel("Your answer").waitFor();
    },
    await signedInAs("employee"),
  );
});
