/*
 * Checks how forms behave under quick or careless hands: presses that leave a wrong field, dates
 * and amounts typed in pieces, unsaved changes, and where the focus stands. Each test opens a page
 * in a visit and drives it mostly by labels and roles, as a person would. The data is reset once,
 * before the first test, so what one test saves, such as the company's colour, is there for those
 * after it.
 */
import { beforeAll, expect, test } from "vitest";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { filledCart } from "./filledCart";
import { signedInAs } from "./signedInAs";

beforeAll(() => control({ reset: true }));

test("one press does what it says, also when it leaves a field that is wrong", () =>
  visit(
    "/auth/login",
    async (page) => {
      await page.getByLabel("Email address").fill("new-address@demo.example");
      await page.getByLabel("Password", { exact: true }).fill("Demo-2026!");
      await page.keyboard.press("Enter");
      const code = page.getByLabel("Security code");
      // Focus has to be in the empty field: the press on the other button then leaves it, and a
      // message appearing at that moment could push the button away from under the pointer.
      await code.click();
      const again = page.getByRole("button", { name: "Send the code again" });
      // As long as a finger or a hand takes, so that the page could move in between.
      await again.click({ delay: 80 });
      await page.getByRole("status").getByText("Code sent.").waitFor();

      // The heading is no control, so this press does nothing but leave the field, and now the
      // message has to come.
      await page.getByRole("heading", { level: 1 }).click({ delay: 80 });
      await page.getByText("Code required").waitFor();
      expect(await code.getAttribute("aria-invalid")).toBe("true");
    },
    { reducedMotion: "no-preference" },
  ));

test("a payment asks for the person's missing data, without calling it wrong", async () => {
  const { options } = await filledCart("employee", [{ from: 2000, quantity: 1 }]);
  await visit(
    "/cart",
    async (page) => {
      // Everybody in the demo company has a day of birth.
      const error = {
        message: "The payment provider lacks details",
        extensions: { code: "mangopay/param-error", errors: { Birthday: "required" } },
      };
      // Set before the payment is pressed. The checkout is answered with the provider's error
      // without reaching the server, the form's defaults are fetched and passed on without a date
      // of birth, and other requests go through unchanged.
      await page.route("**/api/graphql", async (route) => {
        const operation = route.request().postDataJSON().operationName;
        if (operation === "CartCheckout")
          return route.fulfill({ json: { data: { cartCheckout: null }, errors: [error] } });
        if (operation !== "UserDataFormModalDefaults") return route.continue();
        const response = await route.fetch();
        const { data } = await response.json();
        return route.fulfill({ json: { data: { viewer: { ...data.viewer, birthdate: null } } } });
      });
      await page
        .getByRole("main")
        .getByRole("button", { name: /^(Pay|Confirm) / })
        .click();
      await page
        .getByRole("dialog")
        .getByRole("button", { name: /^Confirm my/ })
        .click();
      const dialog = page.getByRole("dialog", { name: "Missing information" });
      await dialog.getByText("To pay with your allowances").waitFor();
      const day = dialog.getByLabel("Birth date");
      await day.waitFor();
      // The selector matches the attribute with whatever value, so even aria-invalid="false" would
      // count. The field was waited for above, as an empty dialog would give 0 too.
      expect(await dialog.locator("[aria-invalid]").count()).toBe(0);
      await day.fill("12/4");
      await page.keyboard.press("Enter");
      await dialog.getByText("Please enter a valid date").waitFor();
    },
    options,
  );
});

test("a day is typed as people write it, and Escape closes only what is in front", async () => {
  const options = await signedInAs("admin");
  await visit(
    "/admin/users/dashboard",
    async (page) => {
      await page.getByRole("button", { name: "Add / Update" }).click();
      await page.getByRole("menuitem", { name: "Add user" }).click();
      const dialog = page.getByRole("dialog", { name: "New user" });
      const [joined, left] = [dialog.getByLabel("Joined at"), dialog.getByLabel("Left at")];
      const calendar = page.getByRole("dialog", { name: "Calendar" });
      await joined.click();
      await calendar.waitFor();
      await page.keyboard.type("3/1/2020");
      await page.keyboard.press("Escape");
      await calendar.waitFor({ state: "hidden" });
      // Escape closed the calendar but left the text as typed; the zeros are added when the field
      // is left, further down.
      expect(await joined.inputValue()).toBe("3/1/2020");

      // Straight on after typing, also past an open calendar.
      await joined.click();
      await calendar.waitFor();
      await page.keyboard.press("Tab");
      await expect.poll(() => left.evaluate((it) => it === document.activeElement)).toBe(true);
      await expect.poll(() => joined.inputValue()).toBe("03/01/2020");

      // Who hasn't typed gets to the calendar by keyboard.
      await page.keyboard.press("Tab");
      await page.keyboard.press("Enter");
      await calendar.getByRole("grid").waitFor();
      await page.keyboard.press("Escape");
      await calendar.waitFor({ state: "hidden" });
      // With something typed in it, the dialog asks first.
      const question = page.getByRole("dialog", { name: "Close without saving?" });
      // The calendar had to be hidden before this, otherwise the key would still belong to it.
      // From here each Escape reaches the front layer: the first brings the question, the second
      // takes it away, the third brings it again.
      await page.keyboard.press("Escape");
      await question.waitFor();
      await page.keyboard.press("Escape");
      await question.waitFor({ state: "hidden" });
      expect(await joined.inputValue()).toBe("03/01/2020");
      await page.keyboard.press("Escape");
      await question.getByRole("button", { name: "Close", exact: true }).last().click();
      await dialog.waitFor({ state: "hidden" });
    },
    options,
  );
});

const question = "Do you really want to leave the page?";

test("unsaved changes are asked about once, and a colour that was only tried goes", async () => {
  await chooseEnglish("admin");
  await visit(
    "/admin/company/customization",
    async (page) => {
      // Reads the colour set directly on the root element; one that comes from a stylesheet
      // wouldn't show up here.
      const theme = () =>
        page.evaluate(() =>
          document.documentElement.style.getPropertyValue("--color-primary-DEFAULT"),
        );
      const asked = page.getByRole("dialog", { name: question });
      const dashboard = page.getByRole("link", { name: "Dashboard" }).first();
      // A locator is looked up anew at each use, so this is the third colour not pressed at that
      // moment, not a fixed one.
      const otherColor = page
        .getByRole("group", { name: "color" })
        .getByRole("button", { pressed: false })
        .nth(2);
      const save = page.getByRole("button", { name: "Save", exact: true });
      await save.waitFor();
      const before = await theme();
      await otherColor.click();
      await expect.poll(theme).not.toBe(before);
      // An e-mail takes nobody away.
      const browserQuestions: string[] = [];
      // These are the browser's own dialogs, not the page's. Once there is a listener it has to
      // answer them, or the page would hang; noting their types shows at the end that the browser
      // asked nothing on top of the page's question.
      page.on("dialog", (dialog) => {
        browserQuestions.push(dialog.type());
        void dialog.dismiss();
      });
      await page.getByRole("button", { name: "Help center" }).click();
      await page.getByRole("menuitem", { name: "Contact Plenvo" }).click();
      // It leads on from there by itself, which nothing holds back any more.
      await page.getByRole("link", { name: "Benefits" }).first().click();
      await asked.getByRole("button", { name: "Confirm" }).click();
      await page.waitForURL("**/admin/subventions/list");
      expect(browserQuestions).toEqual([]);
      await expect.poll(theme).toBe(before);

      await page.goBack();
      await otherColor.click();
      await save.focus();
      await page.keyboard.press("Enter");
      // aria-disabled is awaited first, because aria-busy is missing before the saving starts as
      // well as after it.
      await expect.poll(() => save.getAttribute("aria-disabled")).toBe("true");
      await expect.poll(() => save.getAttribute("aria-busy")).toBeNull();
      // A button with the real disabled attribute couldn't keep the focus; aria-disabled lets the
      // keyboard go on from here.
      expect(await save.evaluate((button) => button === document.activeElement)).toBe(true);
      // Reaching the heading without answering a dialog shows that nothing counts as unsaved now,
      // and the new colour stays.
      await dashboard.click();
      await page.getByRole("heading", { level: 1, name: /dashboard/i }).waitFor();
      expect(await theme()).not.toBe(before);
    },
    await signedInAs("admin"),
  );
});

test("a step that was changed is left only after a question, its recap without one", async () => {
  await chooseEnglish("admin");
  await visit(
    "/admin/subventions/list",
    async (page) => {
      const asked = page.getByRole("dialog", { name: question });
      const goOn = page.getByRole("button", { name: "Continue" });
      const name = page.getByLabel("Benefit Name");
      await page
        .getByRole("link", { name: /^Create/ })
        .first()
        .click();
      await name.fill("Sport for all");
      await page.locator("#custom").check();
      await goOn.click();
      await page.getByRole("radio", { name: /^Subsidized product/ }).check();

      await page.getByRole("button", { name: "Open summary" }).click();
      await page.getByRole("dialog").getByText("Sport for all").first().waitFor();
      await page.goBack();
      // No name is given: the summary has to be gone, and the question mustn't have come in its
      // place.
      await page.getByRole("dialog").waitFor({ state: "detached" });

      await page.getByRole("button", { name: "Previous" }).click();
      // Cancel keeps the step with its choice; Confirm, in the second round, leads back to the
      // first step, whose name is still filled in.
      await asked.getByRole("button", { name: "Cancel" }).click();
      await asked.waitFor({ state: "detached" });
      expect(await page.getByRole("radio", { name: /^Subsidized product/ }).isChecked()).toBe(true);
      await page.getByRole("button", { name: "Previous" }).click();
      await asked.getByRole("button", { name: "Confirm" }).click();
      await name.waitFor();
      expect(await name.inputValue()).toBe("Sport for all");
    },
    await signedInAs("admin"),
  );
});

test("a dialog with a form can be written in at once", async () => {
  await chooseEnglish("admin");
  await visit(
    "/admin/users/dashboard",
    async (page) => {
      await page.getByRole("button", { name: /Add \/ Update/ }).click();
      await page.getByRole("menuitem").first().click();
      const firstName = page.getByRole("dialog").getByLabel("First name");
      // Polled, since the focus may move a moment after the dialog appears.
      await expect
        .poll(() => firstName.evaluate((field) => field === document.activeElement))
        .toBe(true);
    },
    await signedInAs("admin"),
  );
});

test("an amount keeps its size while it is corrected, and a text that is none stays and says so", async () =>
  visit(
    "/admin/subventions/list/reimbursements",
    async (page) => {
      await page.getByRole("button", { name: /Parfumerie du Port/ }).click();
      await page.getByRole("button", { name: "Validate", exact: true }).click();
      const dialog = page.getByRole("dialog");
      await dialog.getByRole("button", { name: "Credit Wallet" }).click();
      const amount = dialog.getByLabel("Transfer amount");
      // Typed key by key, because fill() would set the whole text in one go and pass by what
      // happens at each key; leaving the field then brings the formatting.
      const type = async (text: string) => {
        await amount.fill("");
        await amount.pressSequentially(text);
        await amount.blur();
      };
      const press = async (...keys: string[]) => {
        for (const key of keys) await page.keyboard.press(key);
      };

      await amount.fill("");
      await amount.pressSequentially("1,000");
      // "1,000" loses its last zero and "1,00" is left, which must not turn into 1.00: the comma
      // goes, 100 remains, and the caret stands behind its third digit.
      await press("Backspace");
      expect(await amount.inputValue()).toBe("100");
      expect(await amount.evaluate((field: HTMLInputElement) => field.selectionStart)).toBe(3);

      await type("1,000");
      expect(await amount.inputValue()).toBe("1,000");
      await amount.click();
      await press("End", "Backspace");
      await amount.blur();
      expect(await amount.inputValue()).toBe("100");

      await type("1234.56");
      await amount.click();
      // On entry the field drops its comma: in "1234.56" two steps from the start lead behind the
      // 2, Delete takes the 3 and 9 fills its place, with the caret at 3. With the comma still
      // there, the same keys would have hit the 2.
      await press("Home", "ArrowRight", "ArrowRight", "Delete", "9");
      expect(await amount.inputValue()).toBe("1294.56");
      expect(await amount.evaluate((field: HTMLInputElement) => field.selectionStart)).toBe(3);
      await amount.blur();
      expect(await amount.inputValue()).toBe("1,294.56");

      // The middle character is the letter O. The text stays for correction, and the press on the
      // button below puts the focus back in the field.
      await type("1O0");
      await dialog.getByText("This is not a number").waitFor();
      expect(await amount.inputValue()).toBe("1O0");
      await dialog.getByRole("button", { name: "Credit Wallet" }).click();
      expect(await amount.evaluate((field) => field === document.activeElement)).toBe(true);
    },
    await signedInAs("other-company"),
  ));
