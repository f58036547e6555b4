/*
 * Checks what happens to a page, and to text typed in it, when the session behind it changes: it
 * ends, passes to somebody else, or loses its rights. The change is mostly made out of the page's
 * sight, through ask, new cookies or a second tab, and the page learns of it from its next request
 * or from the other tab. The helpers write a publication, publish it and sign in or out;
 * isPublished asks the server, so that the result doesn't rest on what the screen shows. Tabs
 * opened with openTab share the cookies of the first page, which the tests with several tabs
 * depend on.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { ask, askingAs } from "./ask";
import { control, origin, partRuns, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  // Maintenance is ended explicitly as well, because a test that stops halfway could leave it on
  // for the next one.
  await control({ reset: true, maintenance: null });
  for (const account of ["admin", "employee", "other-company"]) await chooseEnglish(account);
});

const title = "An evening's writing";
const path = "/admin/feed/create";
const write = async (page: Page) => {
  await page.getByLabel("Title").click();
  // The title goes in key by key through the focused field, as a person would type it, whereas the
  // body is filled in one go.
  await page.keyboard.type(title);
  await page.locator(".wysiwyg__text").fill("Bring a chair.");
};
const publish = (page: Page) =>
  page.getByRole("button", { name: "Create publication", exact: true }).click();
/**
 * Looks for the title in the raw text of the answer. This works because JSON leaves its apostrophe
 * unescaped; a title with a double quote would never be found. The question is asked with the
 * session that the page has at that moment.
 */
const isPublished = async (page: Page) =>
  JSON.stringify(
    await ask(page, "{ viewer { company { publicationsPagination { nodes { title } } } } }"),
  ).includes(title);

/**
 * Stops at the press and waits for nothing, because unsaved text makes a question appear instead
 * of the sign-in. The account menu is expected to be the last button of the banner.
 */
const pressLogout = async (page: Page) => {
  await page.getByRole("banner").getByRole("button").last().click();
  await page.getByRole("menuitem", { name: "Logout" }).click();
};
const signOut = async (page: Page) => {
  await pressLogout(page);
  // The stars at the end allow for a query after the address.
  await page.waitForURL("**/auth/login**");
};
const signIn = async (page: Page, account: string) => {
  await page.getByLabel("Email address").fill(`${account}@demo.example`);
  await page.getByLabel("Password", { exact: true }).fill("Demo-2026!");
  await page.keyboard.press("Enter");
  await page.waitForURL("**/home");
};
/**
 * A new page of the same context shares its cookies, so signing in or out there changes the
 * session of the first tab too.
 */
const openTab = async (page: Page, address: string) => {
  const tab = await page.context().newPage();
  await tab.goto(`${origin}${address}`);
  return tab;
};

test("a maintenance or a session that ends leaves the text, which is sent after signing in beside it", async () =>
  visit(
    path,
    async (page) => {
      await write(page);
      await control({ maintenance: {} });
      await publish(page);
      await page.getByText(/^Maintenance is in progress/).waitFor();
      await control({ maintenance: null });
      // Ends the session on the server without the page taking part. The page finds out only when
      // it tries to publish.
      await ask(page, "mutation { authenticationLogout }");
      await publish(page);
      await page.getByText(/^Your session has ended/).waitFor();
      expect(await page.getByLabel("Title").inputValue()).toBe(title);

      // The first tab is neither reloaded nor touched: the new session in the second one must make
      // its notice go away by itself, with the text still ready to be sent.
      await signIn(await openTab(page, "/auth/login"), "admin");
      await page.getByText(/^Your session has ended/).waitFor({ state: "detached" });
      await publish(page);
      await page.waitForURL("**/admin/feed");
      expect(await isPublished(page)).toBe(true);
    },
    await signedInAs("admin"),
  ));

test("signing out asks about unsaved text while the session is still open", async () =>
  visit(
    path,
    async (page) => {
      await write(page);
      await pressLogout(page);
      const question = page.getByRole("dialog", { name: "Do you really want to leave the page?" });
      await question.getByRole("button", { name: "Cancel" }).click();
      await question.waitFor({ state: "detached" });
      // The server still knows the viewer after Cancel. Had the session been ended before the
      // question, cancelling would leave the writer with text that can't be sent.
      expect((await ask(page, "{ viewer { id } }")).viewer).not.toBeNull();
      expect(await page.getByLabel("Title").inputValue()).toBe(title);

      await pressLogout(page);
      await question.getByRole("button", { name: "Confirm" }).click();
      await page.waitForURL("**/auth/login**");
      expect((await ask(page, "{ viewer { id } }")).viewer).toBeNull();
    },
    await signedInAs("admin"),
  ));

test("giving the text up after the end leads to the sign-in", async () =>
  visit(
    path,
    async (page) => {
      await write(page);
      await ask(page, "mutation { authenticationLogout }");
      await page.getByRole("link", { name: "Events" }).first().click();
      // The last button of the dialog is the one that gives the text up.
      await page.getByRole("dialog").getByRole("button").last().click();
      // Without stars at the end, an address with a query behind it would not match.
      await page.waitForURL("**/auth/login");
    },
    await signedInAs("admin"),
  ));

test("nothing is sent in the name of somebody who has signed in meanwhile, and nothing stays", async () =>
  visit(
    path,
    async (page) => {
      await write(page);
      const { cookies } = (await signedInAs("other-company")).storageState;
      // Puts the session of another company under the open page, as if somebody had signed in
      // elsewhere in this browser. The page itself gets no sign of it before it publishes.
      await page.context().addCookies(cookies);
      await publish(page);
      await expect.poll(() => page.getByLabel("Title").inputValue()).toBe("");
      // By now the question goes out with the new cookies, so it searches the company under whose
      // name the text would have been published.
      expect(await isPublished(page)).toBe(false);
    },
    await signedInAs("admin"),
  ));

test("signing out empties the other tabs; unsaved text waits unseen for its writer", async () =>
  visit(
    path,
    async (page) => {
      await write(page);
      const idle = await openTab(page, "/account");
      const tab = await openTab(page, "/home");
      await idle.getByLabel("First name").waitFor();
      // The idle tab must already be able to hear the others; a sign-out that came earlier could
      // pass it by.
      await partRuns(idle, "OtherTabs");
      await signOut(tab);
      // This tab holds no unsaved text and leaves for the sign-in, while the one with the
      // publication stays where it is under a cover.
      await idle.waitForURL("**/auth/login");

      const cover = page.getByRole("dialog", { name: "You have signed out" });
      await cover.waitFor();
      // Browsers can let a repeated Escape close a native dialog although the first was prevented,
      // so a single press would prove too little.
      for (let press = 0; press < 3; press += 1) await page.keyboard.press("Escape");
      // Whoever is still typing gives nothing up.
      await page.keyboard.press("Space");
      expect(await cover.isVisible()).toBe(true);
      await signIn(tab, "admin");
      // The writer is back: the cover goes and the text is there again. Further down somebody else
      // signs in, and the same text has to be gone.
      await cover.waitFor({ state: "detached" });
      expect(await page.getByLabel("Title").inputValue()).toBe(title);

      await signOut(tab);
      await cover.waitFor();
      await signIn(tab, "other-company");
      await expect.poll(() => page.getByLabel("Title").inputValue()).toBe("");
    },
    await signedInAs("admin"),
  ));

test("a page that Back brings stays out of sight until it is known who is there", async () =>
  visit(
    "/account",
    async (page) => {
      // The browser of the journeys keeps no left pages: they hear what such a one does.
      const turn = (type: "pagehide" | "pageshow") =>
        page.evaluate(
          (event) => void dispatchEvent(new PageTransitionEvent(event, { persisted: true })),
          type,
        );
      const name = page.getByLabel("First name");
      await name.fill("Camilla");
      // The events below are sent by hand and only once, so whatever listens for them has to be
      // running first.
      await partRuns(page, "OtherTabs");
      const cover = page.getByRole("dialog", { name: "Plenvo" });

      await turn("pagehide");
      // Looked at without waiting, because the cover must be there as soon as the page is left. If
      // it came later, Back could show the old screen for a moment.
      expect(await cover.isVisible()).toBe(true);
      // Cut before the page returns, so that the question who is there fails. The cover then has
      // to stay and offer another try rather than reveal the page.
      await page.route("**/api/graphql", (route) => route.abort());
      await turn("pageshow");
      const retry = cover.getByRole("button", { name: "Try again" });
      await retry.click();
      // An enabled button means that the failed try is over and the next press can start a new
      // one.
      await retry.and(page.locator(":enabled")).waitFor();
      await page.unroute("**/api/graphql");
      await retry.click();
      await cover.waitFor({ state: "detached" });
      expect(await name.inputValue()).toBe("Camilla");
      // The focus must return to the field in which it was before the cover appeared.
      expect(await name.evaluate((field) => field === document.activeElement)).toBe(true);

      await name.fill("Camille");
      await turn("pagehide");
      // The session ends while the page is out of sight. On its return it must go to the sign-in,
      // even though the field holds a changed name.
      await ask(page, "mutation { authenticationLogout }");
      await turn("pageshow");
      await page.waitForURL("**/auth/login");
    },
    await signedInAs("employee"),
  ));

test("who is disabled meanwhile gets to the suspended pages, and home once restored", async () => {
  const { ask: askAsEmployee, options } = await askingAs("employee");
  const { ask: askAsAdmin } = await askingAs("admin");
  // The employee asks for the identifier of the own membership, which the administrator then needs
  // to disable it.
  const { viewer } = await askAsEmployee<{ viewer: { companyMembership: { id: string } } }>(
    "{ viewer { companyMembership { id } } }",
  );
  const setDisabled = (deactivated: boolean) =>
    askAsAdmin(
      `mutation ($id: ID!, $deactivated: Boolean!) {
        companyMembershipUpdate(companyMembershipId: $id, input: { deactivated: $deactivated }) {
          companyMembership { id }
        }
      }`,
      { id: viewer.companyMembership.id, deactivated },
    );
  await visit(
    "/home",
    async (page) => {
      const feed = page.getByRole("link", { name: "News feed" }).first();
      await feed.waitFor();
      await setDisabled(true);
      // Nothing told the open page that the account was disabled; following a link is what brings
      // it to the suspended pages.
      await feed.click();
      await page.waitForURL("**/suspended/orders");
      const notice = page.getByText(/^Your account is deactivated/);
      await notice.waitFor();

      await setDisabled(false);
      await page.getByRole("banner").getByRole("button").last().click();
      await page.getByRole("menuitem", { name: /settings/i }).click();
      // The notice disappears while moving about within the application, with no reload and no new
      // sign-in.
      await notice.waitFor({ state: "detached" });
      await page.getByRole("link", { name: "Back to home page" }).click();
      await page.waitForURL("**/home");
    },
    options,
  );
});

test("who is no administrator any more gets from the administration to the home page", async () => {
  const { ask: askAsAdmin } = await askingAs("admin");
  // The membership named here has to be that of the employee who opens the page below, or taking
  // the role away would change nothing there.
  const setRole = (role: "ADMIN" | "MEMBER") =>
    askAsAdmin(
      `mutation ($role: CompanyMembershipRole!) {
        companyMembershipUpdate(companyMembershipId: "membership-1", input: { role: $role }) {
          companyMembership { id }
        }
      }`,
      { role },
    );
  // Given before the visit, because the page has to open in the administration before it can be
  // sent away from it.
  await setRole("ADMIN");
  await visit(
    "/admin/users/dashboard",
    async (page) => {
      const search = page.getByPlaceholder("Search for a last name");
      await search.waitFor();
      await setRole("MEMBER");
      // The page notices the lost role when the search is used, not at the moment of the change.
      await search.fill("martin");
      await page.waitForURL("**/home");
    },
    await signedInAs("employee"),
  );
});
