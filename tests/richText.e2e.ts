/*
 * Tries out a rich text editor on a gallery page, where a button loads HTML into it, a viewer
 * shows the text and an `output` element holds what a form would send. Tests enter through `open`,
 * which waits for the editor before the journey starts. Most of what follows is `load`, then a
 * selection, then a tool, because the tools act on what is selected. Results are judged by the
 * viewer's markup and computed styles, or by `stored`, which passes the output through
 * `readStyles`.
 */
import type { BrowserContextOptions, Page } from "playwright-core";
import { expect, test } from "vitest";
import { readStyles } from "../core/graphql/readStyles";
import { visit } from "./browser";
import { serveGallery } from "./gallery";

/**
 * Only a function is kept here; the address itself is asked for inside `open`, when a test runs.
 */
const sectionUrl = serveGallery();

const editorOf = (page: Page) => page.locator(".wysiwyg__text");
/**
 * Leaves out the element with the id `wysiwyg`, so that the editor is not taken for the viewer
 * although the class alone would match both.
 */
const viewerOf = (page: Page) => page.locator(".wysiwyg:not(#wysiwyg)");
const tool = (page: Page, name: string) =>
  page.getByRole("toolbar", { name: "Text formatting" }).getByRole("button", { name });

const open = (journey: (page: Page) => Promise<void>, options?: BrowserContextOptions) =>
  visit(
    sectionUrl("Wysiwyg"),
    async (page) => {
      await editorOf(page).waitFor();
      await journey(page);
    },
    options,
  );

/** Opens the editor with a stored text. */
const load = async (page: Page, html: string) => {
  // `fill` replaces what the field held, so one page can load any number of texts in turn.
  await page.getByLabel("HTML to load").fill(html);
  await page.getByRole("button", { name: "Load", exact: true }).click();
};

/**
 * A double click selects a single word, so `text` must be one word that fills its element.
 */
const select = async (page: Page, text: string) => {
  await editorOf(page).getByText(text, { exact: true }).dblclick();
};

/** The text that the form would send, as it is read again. */
const stored = async (page: Page) => readStyles(await page.locator("output").innerText());

// What comes in, and what may be left of it in the page.
const payloads: [html: string, shown: string][] = [
  ["a<script>alert(1)</script>b", "ab"],
  ['<p onclick="alert(1)">a</p>', "<p>a</p>"],
  ["<img src=x onerror=alert(1)>a", "a"],
  ["<svg><script>alert(1)</script><g onload=alert(1)></g></svg>a", "a"],
  ['<math><mtext><style><img src onerror="alert(1)"></style></mtext></math>a', "a"],
  ['<a href="javascript:alert(1)">a</a>', "<a>a</a>"],
  ['<a href=" java&#9;script:alert(1)">a</a>', "<a>a</a>"],
  ['<a href="data:text/html,<script>1</script>">a</a>', "<a>a</a>"],
  ['<form action="https://evil.example"><input name="p"><button>a</button></form>', "a"],
  ["<style>body{display:none}</style>a", "a"],
  ['<p style="position: fixed; inset: 0">a</p>', "<p>a</p>"],
  ['<p style="background-color: url(//evil.example/a)">a</p>', "<p>a</p>"],
  ['<p class="fixed" id="root">a</p>', "<p>a</p>"],
  ['<iframe src="https://evil.example/embed/a"></iframe>a', "a"],
  ['<iframe srcdoc="<script>alert(1)</script>"></iframe>a', "a"],
  ['<iframe src="https://youtube.com.evil.example/"></iframe>a', "a"],
  ['<iframe src="http://www.youtube.com/embed/a"></iframe>a', "a"],
  ['<img src="javascript:alert(1)">a', "a"],
  ['<object data="https://evil.example"></object><embed src="//evil.example">a', "a"],
  ['<base href="https://evil.example"><meta http-equiv="refresh" content="0">a', "a"],
];

// Without the page's policy, so that the sanitiser alone has to hold.
test("no payload runs or reaches out, neither where it is read nor in the editor", () =>
  open(
    async (page) => {
      // Requests and dialogs go into one list, so a single expectation at the end covers both. The
      // listeners start after the page has opened, which keeps its own loading out.
      const requests: string[] = [];
      page.on("request", (request) => requests.push(request.url()));
      page.on("dialog", () => requests.push("alert"));

      const shown: string[][] = [];
      for (const [html] of payloads) {
        await load(page, html);
        // Kept as pairs in the shape of `payloads`, so the whole table is compared at once and a
        // mismatch shows the input it came from.
        shown.push([html, await viewerOf(page).innerHTML()]);
        // An editor that threw everything away would pass the other checks, so the harmless letter
        // of each payload has to survive.
        expect(await editorOf(page).innerText()).toContain("a");
      }
      expect(shown).toEqual(payloads);
      // `/x` is where `<img src=x>` would lead, being resolved against the page's address. Other
      // requests are left out of account.
      expect(requests.filter((url) => /alert|evil|\/x$/.test(url))).toEqual([]);
    },
    { bypassCSP: true },
  ));

test("a text comes back from the server as it was written", () =>
  open(async (page) => {
    // One word to a paragraph, so that a double click takes all of it and each style can later be
    // looked up by its text.
    await load(page, "<p>Colour</p><p>Marked</p><p>Centre</p><p>Link</p><p>Video</p>");

    await select(page, "Colour");
    await tool(page, "Text colour").click();
    await page.getByRole("button", { name: "Coral" }).click();
    await select(page, "Marked");
    await tool(page, "Highlight").click();
    await page.getByRole("button", { name: "Yellow" }).click();
    await select(page, "Centre");
    await tool(page, "Alignment").click();
    await page.getByRole("menuitem", { name: "Center" }).click();

    await select(page, "Link");
    await tool(page, "Add a link").click();
    await page.getByLabel("Enter your URL link").fill("example.com:80");
    await page.getByRole("button", { name: "Add", exact: true }).click();
    await page.getByText("The entered URL is not valid.").first().waitFor();
    // The field is still where one types.
    await page.keyboard.press("Control+a");
    await page.keyboard.type(" demo.example/a ");
    await page.getByRole("button", { name: "Add", exact: true }).click();

    await select(page, "Video");
    // The first one is still selected when the second comes.
    for (const [index, id] of ["abcdefghijk", "lmnopqrstuv"].entries()) {
      await tool(page, "Add a video").click();
      await page.getByLabel("Video EMBED link").fill(`https://youtu.be/${id}`);
      await page.getByRole("button", { name: "Add video" }).click();
      // Expects 1, then 2. A second video that replaced the selected first one would leave the
      // count at 1.
      await expect.poll(() => editorOf(page).locator("iframe").count()).toBe(index + 1);
    }

    const first = await stored(page);
    expect(first).not.toContain("data-style");
    await load(page, first);
    await editorOf(page).locator("iframe").last().waitFor();

    const viewer = viewerOf(page);
    // Reads the style that the browser really applies, which comes as `rgb(...)` whatever notation
    // was stored. The property is passed as an argument because the function runs in the page and
    // cannot see the test's variables.
    const styleOf = (text: string, property: string) =>
      viewer
        .getByText(text, { exact: true })
        .evaluate((element, name) => getComputedStyle(element).getPropertyValue(name), property);
    expect(await styleOf("Colour", "color")).toBe("rgb(243, 112, 90)");
    expect(await styleOf("Marked", "background-color")).toBe("rgb(255, 233, 177)");
    expect(await styleOf("Centre", "text-align")).toBe("center");
    expect(await viewer.getByText("Link").getAttribute("href")).toBe("https://demo.example/a");
    // The short address typed above must have become an embed address on the cookieless host, with
    // the same video id.
    expect(await viewer.locator("iframe").first().getAttribute("src")).toBe(
      "https://www.youtube-nocookie.com/embed/abcdefghijk",
    );

    // A change that is taken back makes the editor write the loaded text again.
    await editorOf(page).getByText("Centre").click();
    await page.keyboard.type("x");
    await page.keyboard.press("Backspace");
    // Compared as whole strings, so an attribute that was added or moved while rewriting would
    // show.
    expect(await stored(page)).toBe(first);

    await select(page, "Colour");
    await tool(page, "Text colour").click();
    // The tool must recognise a colour that came from a loaded text, not only one chosen in this
    // session.
    expect(await page.getByRole("button", { name: "Coral" }).getAttribute("aria-pressed")).toBe(
      "true",
    );
  }));

test("the tools stay in sight of a long text, and clear of the lines that one writes", () =>
  open(async (page) => {
    const names = Array.from({ length: 60 }, (_, index) => `Line ${index + 1}.`);
    await load(page, names.map((name) => `<p>${name}</p>`).join(""));
    const line = (name: string) => editorOf(page).getByText(name, { exact: true });
    // Gives the lower edge of the toolbar, measured from the top of the viewport: y 10 and height
    // 40 make 50. A toolbar scrolled out at the top has a negative y and fails here, as does one
    // without a box.
    const bottomOfTools = async () => {
      const box = await page.getByRole("toolbar", { name: "Text formatting" }).boundingBox();
      expect(box?.y).toBeGreaterThanOrEqual(0);
      return (box?.y ?? 0) + (box?.height ?? 0);
    };

    await line("Line 40.").click();
    await line("Line 39.").click();
    await page.keyboard.press("End");
    await page.keyboard.type("!");
    await line("Line 39.!").waitFor();
    for (let times = 0; times < 25; times += 1) await page.keyboard.press("ArrowUp");
    // The line's top minus the toolbar's bottom; below zero, the tools would cover the line with
    // the caret. Polled because scrolling may lag behind the keys.
    await expect
      .poll(async () => ((await line("Line 14.").boundingBox())?.y ?? 0) - (await bottomOfTools()))
      .toBeGreaterThanOrEqual(0);
  }));

test("pictures are chosen one after the other, cropped, resized by keys and stored in their proportions", () =>
  open(async (page) => {
    await load(page, "<p>Picture</p>");
    await editorOf(page).getByText("Picture").click();
    // Draws an empty PNG of 400 by 200 in the page, so no picture file is needed. Splitting at the
    // comma drops the data URL's prefix and leaves the base64 part that `Buffer.from` decodes.
    const picture = await page.evaluate(() => {
      const canvas = Object.assign(document.createElement("canvas"), { width: 400, height: 200 });
      return canvas.toDataURL("image/png").split(",")[1]!;
    });
    const dialog = page.getByRole("dialog", { name: "Crop the image" });
    const crop = async () => {
      const corner = dialog.getByRole("button", { name: "Resize with the arrow keys" }).last();
      await corner.waitFor();
      // Confirming waits until the picture is decoded, since its dimensions are not available
      // before it has loaded.
      await dialog.getByRole("img").evaluate((image: HTMLImageElement) => image.decode());
      await dialog.getByRole("button", { name: "Confirm" }).click();
      await dialog.waitFor({ state: "hidden" });
    };

    const images = editorOf(page).locator("img");
    for (const count of [1, 2]) {
      // The wait has to begin before the click; a chooser that opened earlier would be missed.
      const chooser = page.waitForEvent("filechooser");
      await tool(page, "Add or crop a picture").click();
      await (
        await chooser
      ).setFiles({ name: "a.png", mimeType: "image/png", buffer: Buffer.from(picture, "base64") });
      await crop();
      await expect.poll(() => images.count()).toBe(count);
    }
    // Typed without a click, so the caret must already stand after the second picture. The pattern
    // below expects this word in a paragraph behind both.
    await page.keyboard.type("Behind");

    await images.last().click();
    await editorOf(page).getByRole("button", { name: "Resize with the arrow keys" }).focus();
    await page.keyboard.press("ArrowRight");
    await page.keyboard.press("ArrowRight");
    // The height has to follow the width: the picture is twice as wide as high, so 220 goes with
    // 110.
    await expect.poll(() => stored(page)).toContain('width="220" height="110"');
    // With a picture selected, the same tool crops that one. There must still be two afterwards,
    // and the last must keep its 220 by 110.
    await tool(page, "Add or crop a picture").click();
    await crop();
    expect(await stored(page)).toMatch(
      /(<img [^>]*src="data:image\/png;base64,[^>]*>){2}<p>Behind<\/p>$/,
    );
    await expect
      .poll(() => viewerOf(page).locator("img").last().boundingBox())
      .toMatchObject({ width: 220, height: 110 });
  }));

test("a text pasted from other word processors keeps its bold, and its tables their lines", () =>
  open(async (page) => {
    await load(page, "<p></p>");
    await editorOf(page).click();
    // Sends a paste event with its own data, so the system's clipboard and its permissions play no
    // part. The outer `b` is cancelled by its style and 400 is plain weight, while 700 with italic
    // makes "Thursday" the only word in `strong` and `em`.
    await editorOf(page).evaluate((editor) => {
      const clipboardData = new DataTransfer();
      clipboardData.setData(
        "text/html",
        `<b style="font-weight:normal"><p><span style="font-weight:400">On </span><span
          style="font-weight:700;font-style:italic">Thursday</span></p></b>
        <table><tr><td>Name</td><td>Amount</td></tr><tr><td><p>Gift</p></td><td><p>150</p></td></tr></table>`,
      );
      editor.dispatchEvent(new ClipboardEvent("paste", { clipboardData, bubbles: true }));
    });
    const viewer = viewerOf(page);
    // Each table row becomes one paragraph with its cells joined by " | ", whether or not a cell
    // wraps its text in a paragraph.
    await expect
      .poll(() => viewer.locator("p").allInnerTexts())
      .toEqual(["On Thursday", "Name | Amount", "Gift | 150"]);
    expect(await viewer.locator("strong").allInnerTexts()).toEqual(["Thursday"]);
    expect(await viewer.locator("em").allInnerTexts()).toEqual(["Thursday"]);
  }));
