/*
 * Goes through the gallery's sections in a browser and checks the controls there: accessibility
 * and width for the whole set, with three colours taking turns, then visible states, the
 * keyboard's path and uploads. open and sectionUrl lead to one section; focused, press and
 * expectOutlined are the shared steps of a keyboard journey. In these journeys the focus carries
 * over from one step to the next, so a key pressed before the awaited change has come could go to
 * the wrong element.
 */
import { readdirSync } from "node:fs";
import type { Locator, Page } from "playwright-core";
import { describe, expect, test } from "vitest";
import { contrast, parseColor, white } from "../ui/theme/color";
import { holdAnswer } from "./answers";
import { visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { serveGallery } from "./gallery";

const sectionUrl = serveGallery();
const open = (section: string, journey: (page: Page) => Promise<void>) =>
  visit(sectionUrl(section), journey);

/**
 * Read from the folder, so a new section is checked without being listed here. Its file name has
 * to equal its heading, which is waited for below.
 */
const sections = readdirSync("gallery/sections").map((file) => file.replace(".tsx", ""));
const colors = ["#00BDD7", "#212A85", "#FFB700"];

const focused = (page: Page) => page.locator(":focus");
/** Whoever uses the keyboard sees where they are by a line: a tint alone can hardly be seen. */
const expectOutlined = (entry: Locator) =>
  expect
    .poll(() => entry.evaluate((it) => getComputedStyle(it).outline))
    .toBe("rgb(27, 29, 47) solid 2px");
const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key);
};

// The colours take turns: each goes through a third of the sections, in one visit.
test.concurrent.each(colors.map((color, index) => [color, index] as const))(
  "every section suits everyone, on phones and wide screens, in %s",
  (color, index) =>
    visit(sectionUrl("None"), async (page) => {
      // Collected instead of thrown, so one run names the failures of the whole third.
      const failures: string[] = [];
      // With three colours, index 1 takes the places 1, 4, 7 and so on; together the three visits
      // cover each section once.
      for (const section of sections.filter((_, place) => place % colors.length === index)) {
        await page.setViewportSize({ width: 390, height: 844 });
        // The colour's "#" has to be encoded as %23, or it would start the URL's fragment and cut
        // the parameter off.
        await page.goto(`${sectionUrl(section)}&color=${encodeURIComponent(color)}`);
        await page.getByRole("heading", { name: section, level: 2, exact: true }).waitFor();
        const account = page.getByRole("button", { name: "Sign in as the demo" });
        // isVisible() answers at once without waiting, which suits sections that have no such
        // button.
        if (await account.isVisible()) await account.click();
        await page.waitForLoadState("networkidle");
        for (const width of [390, 1440]) {
          await page.setViewportSize({ width, height: 900 });
          await expectAccessible(page).catch((error: Error) =>
            failures.push(`${section}, ${width}: ${error.message}`),
          );
          // A page that scrolls sideways is wider than its window: 402 at a width of 390 is noted,
          // 390 isn't.
          const pageWidth = await page.evaluate(() => document.documentElement.scrollWidth);
          if (pageWidth > width) failures.push(`${section}, ${width}: ${pageWidth} px wide`);
        }
      }
      expect(failures).toEqual([]);
    }),
  // Some hundred checks, on a machine that may be busy.
  400_000,
);

test.each([
  ["switch", "small", "Inputs"],
  ["radio", "lille", "Inputs"],
  ["button", "50", "Controls"],
] as const)("with a contrast theme, a press on the %s %s can be seen", (role, name, section) =>
  visit(
    sectionUrl(section),
    async (page) => {
      const control = page.getByRole(role, { name }).first();
      // Forced colours replace the page's own, so a state told by a background alone can vanish.
      // Comparing two pictures finds out whether something still differs.
      const before = await control.screenshot();
      await control.click();
      // Moves the pointer off, so that a mere hover effect doesn't count as the difference.
      await page.mouse.move(0, 0);
      await expect.poll(async () => before.equals(await control.screenshot())).toBe(false);
    },
    { forcedColors: "active" },
  ),
);

test("a pale company colour shows which tab is the current one", () =>
  visit(`${sectionUrl("Navigation")}&color=%23FFF3A0`, async (page) => {
    // The current tab's line is drawn by its ::after. The pale yellow itself has a contrast of
    // about 1.1 to white, so passing 3 takes a darker tone.
    const line = await page
      .getByRole("button", { name: "Posts" })
      .evaluate((tab) => getComputedStyle(tab, "::after").backgroundColor);
    expect(contrast(parseColor(line)!, white)).toBeGreaterThan(3);
  }));

describe("by the keyboard alone", () => {
  test("lists and searches choose, clear and give the focus back", () =>
    open("Selects", async (page) => {
      const list = page.getByRole("combobox", { name: "Ville" });
      await list.focus();
      await press(page, "Enter");
      await page.getByRole("option", { name: "Nantes" }).waitFor();
      await expectOutlined(focused(page));
      await expectAccessible(page);
      await page.keyboard.press("S");
      await press(page, "Enter");
      await expect.poll(() => list.innerText()).toBe("Strasbourg");
      await expect.poll(() => list.evaluate((node) => node === document.activeElement)).toBe(true);

      const people = page.getByRole("combobox", { name: "Plusieurs personnes" });
      await people.focus();
      await page.keyboard.type("Salarié 42");
      // Looked up by name and not through the focus, which has to remain in the text field for
      // typing.
      await expectOutlined(page.getByRole("option", { name: "Salarié 42" }));
      await expectAccessible(page);
      await press(page, "Enter");
      await page.getByLabel("Remove Salarié 42").waitFor();
      // As long as the list is open, Escape would be used up by closing it.
      await page.getByRole("option").first().waitFor({ state: "hidden" });
      // Escape is the dialog's then, and takes nothing away.
      await press(page, "Escape");
      expect(await page.getByLabel(/^Remove /).count()).toBe(2);
    }));

  test("a menu opens on its first entry, skips what is disabled and gives the focus back", () =>
    open("Menus", async (page) => {
      const trigger = page.getByRole("button", { name: "Actions" });
      await trigger.focus();
      await press(page, "Enter");
      await expect.poll(() => focused(page).innerText()).toBe("Edit");
      await expectOutlined(focused(page));
      await expectAccessible(page);
      await press(page, "End");
      await expect.poll(() => focused(page).innerText()).toBe("Delete");
      await press(page, "Escape");
      await expect.poll(() => focused(page).innerText()).toBe("Actions");
    }));

  test("Escape closes the top layer alone, and the focus goes back to what opened it", () =>
    open("Dialogs", async (page) => {
      // Both lists go by the same index. The layers are opened on top of one another and closed
      // from the last: the first Escape removes "Delete this article?" and gives the focus to "Ask
      // a question above".
      const openers = ["drawer", "Open a dialog", "Ask a question above"];
      const layers = ["Sports allowance", "Your allowance", "Delete this article?"];
      for (const [index, name] of openers.entries()) {
        await page.getByRole("button", { name, exact: true }).focus();
        await press(page, "Enter");
        await page.getByRole("heading", { name: layers[index]! }).waitFor();
        await expectAccessible(page);
      }
      // What can't be undone is never the first choice.
      expect(await focused(page).innerText()).not.toBe("Delete");
      for (const [index, name] of [...openers.entries()].toReversed()) {
        await press(page, "Escape");
        await page.getByRole("heading", { name: layers[index]! }).waitFor({ state: "hidden" });
        await expect.poll(() => focused(page).innerText()).toBe(name);
      }
    }));

  test("a day is chosen in the calendar", () =>
    open("Dates", async (page) => {
      const field = page.getByRole("textbox", { name: "Date", exact: true });
      const before = await field.inputValue();
      await field.focus();
      await press(page, "Tab", "Enter");
      await page.getByRole("grid").first().waitFor();
      // The arrow keys work from the focused day, so the focus has to have reached the grid before
      // they are pressed.
      await expect.poll(() => focused(page).getAttribute("class")).toContain("rdp-day_button");
      await expectAccessible(page);
      await press(page, "ArrowDown", "Enter");
      await page.getByRole("dialog").waitFor({ state: "hidden" });
      // One row down is a week. Rounded, because a change of the clocks in between makes a local
      // week an hour shorter or longer: 167 / 24 gives 6.96.
      const days = (Date.parse(await field.inputValue()) - Date.parse(before)) / 86_400_000;
      expect(Math.round(days)).toBe(7);
    }));

  test("tabs, questions and the order of a list", async () => {
    await open("Navigation", async (page) => {
      await page.getByRole("link", { name: "Employees" }).focus();
      await press(page, "Tab", "Enter");
      await expect
        .poll(() => page.getByRole("link", { name: "Waiting" }).getAttribute("aria-current"))
        .toBe("page");
    });
    await open("Controls", async (page) => {
      const question = page.getByRole("button", { name: "When am I refunded?" });
      await question.focus();
      await press(page, "Enter");
      await page.getByText("Within three working days").waitFor();
      expect(await question.getAttribute("aria-expanded")).toBe("true");
    });
    await open("Lists", async (page) => {
      const rows = page.getByRole("list", { name: "Contacts" }).getByRole("listitem");
      await page.waitForLoadState("networkidle");
      await rows.first().getByRole("button", { name: "Move down" }).focus();
      await press(page, "Enter");
      await expect.poll(() => rows.nth(1).innerText()).toContain("2. Camille Arnaud");
      // Attached is enough, as a message meant for screen readers needn't be visible.
      await page.getByText("Now in position 2 of 5").waitFor({ state: "attached" });

      await rows.first().getByRole("button").first().focus();
      // Space lifts the row, two arrows carry it from the first place to the third, and Space puts
      // it down.
      await press(page, "Space", "ArrowDown", "ArrowDown", "Space");
      await expect.poll(() => rows.nth(2).innerText()).toContain("3. Léo Baptiste");

      // A finger stays where it is: the row that it has sent off goes on, not the one that came.
      const fourth = (await rows.nth(3).innerText()).replace(/^4. /, "");
      const arrow = rows.nth(3).getByRole("button", { name: "Move up" });
      // Measured once, before the first press: the pointer stays at this spot while the row moves
      // from index 3 to 2 and then to 1.
      const { x = 0, y = 0 } = (await arrow.boundingBox()) ?? {};
      for (let place = 3; place > 1; place -= 1) {
        await page.mouse.click(x + 5, y + 5);
        await expect.poll(() => rows.nth(place - 1).innerText()).toContain(fourth);
      }
      expect(await rows.nth(1).locator(":focus").getAttribute("aria-label")).toBe("Move up");
    });
  });

  test("the editor's tools are one stop, and lead back to the text", () =>
    open("Wysiwyg", async (page) => {
      const text = page.locator(".wysiwyg__text");
      await text.focus();
      // The selection made here has to outlast the walk through the toolbar, or Italic would have
      // no text to work on.
      await press(page, "Control+a", "Shift+Tab");
      const toolbar = page.getByRole("toolbar", { name: "Text formatting" });
      await toolbar.locator(":focus").waitFor();
      await expectAccessible(page);
      // Walks on until the name fits, so the number of tools before it may change.
      while ((await focused(page).getAttribute("aria-label")) !== "Italic")
        await press(page, "ArrowRight");
      await press(page, "Enter");
      await expect.poll(() => text.locator("p em").count()).toBeGreaterThan(0);
    }));

  test("a tip is read out and shown with its markup, of which nothing runs", () =>
    open("Indicators", async (page) => {
      const button = page.getByRole("button", { name: "With markup" });
      await button.waitFor();
      // After a key press, browsers treat a focus set by script as one from the keyboard, which
      // matters for what appears on visible focus.
      await press(page, "Tab");
      await button.focus();
      const tip = page.getByRole("tooltip").filter({ hasText: "Paid by" });
      await tip.waitFor();
      expect(await tip.locator("p").innerHTML()).toBe("Paid by <strong>your company</strong>");
      expect(await button.getAttribute("aria-description")).toBe("Paid by your company");
    }));
});

/**
 * Starts with a PDF's signature; size counts the filler behind it, so the file is 9 bytes longer.
 * With 5 * 1024 * 1024 that makes 5,242,889, just over the limit.
 */
const pdf = (name: string, size = 2000) => ({
  name,
  mimeType: "application/pdf",
  buffer: Buffer.concat([Buffer.from("%PDF-1.7\n"), Buffer.alloc(size, "a")]),
});

test("uploads show how far they are, say what is wrong, and attach only what is stored", () =>
  open("Uploads", async (page) => {
    await page.getByRole("button", { name: "Sign in as the demo employee" }).click();
    const input = page.getByLabel("Drag & drop or browse your computer").last();
    await page.locator("output pre").waitFor();
    const attached = async () => {
      const values = JSON.parse(await page.locator("output pre").innerText()) as {
        files: { name: string }[];
      };
      return values.files.map(({ name }) => name);
    };

    // While the storage hasn't answered, the file is on its way, and no part of the form yet.
    const answer = await holdAnswer(page, "/api/storage");
    await input.setInputFiles(pdf("late.pdf"));
    await page.getByRole("progressbar", { name: "Sending late.pdf" }).waitFor();
    expect(await attached()).toEqual([]);
    answer.letGo();
    await expect.poll(attached).toEqual(["late.pdf"]);

    await input.setInputFiles(pdf("large.pdf", 5 * 1024 * 1024));
    await page.getByText("The files must not exceed 5MB.").waitFor();
    await input.setInputFiles({ ...pdf("page.html"), mimeType: "text/html" });
    await page.getByText("Invalid file format").waitFor();
    // Another kind of file under a PDF's name: the storage looks into it.
    await input.setInputFiles({ ...pdf("false.pdf"), buffer: Buffer.from("MZ no document") });
    // The first refusal is still shown, so the second makes two.
    await expect.poll(() => page.getByText("Invalid file format").count()).toBe(2);
    expect(await page.getByRole("button", { name: /^Try again: / }).count()).toBe(1);

    await page.request.post(new URL("/dev/control", page.url()).href, {
      data: { fail: { operation: "/api/storage", status: 503 } },
    });
    await input.setInputFiles(pdf("retried.pdf"));
    await page.getByText("An unexpected error occurred").waitFor();
    // A file that failed stays outside the form; it joins behind the first one once the repeated
    // sending succeeds.
    expect(await attached()).toEqual(["late.pdf"]);
    await page.getByRole("button", { name: "Try again: retried.pdf" }).click();
    await expect.poll(attached).toEqual(["late.pdf", "retried.pdf"]);
  }));
