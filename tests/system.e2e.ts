/*
 * Drives a real browser through what surrounds the screens: maintenance, waiting room, failures,
 * lost connections, style order and access by account. Tests put the server into a state with
 * `control`, or break requests in the browser with `page.route`, and then look at what a visitor
 * sees. The state set by `control` belongs to the server and not to one page, so it is put back
 * after each test, and tests that run at once on one server would disturb each other.
 */
import type { Page, Route } from "playwright-core";
import { afterEach, expect, test } from "vitest";
import { stableId } from "../server/catalog/stableId";
import { control, origin, partRuns, visit } from "./browser";
import { signedInAs } from "./signedInAs";

afterEach(() => control({ reset: true, maintenance: null, waitingRoom: null }));

const heading = (page: Page, name: string | RegExp) => page.getByRole("heading", { name });

test("during a maintenance every address says when it ends, in Paris", async () => {
  // 13:30 UTC is 14:30 in Paris in January, shown as 14h. The browser's own clock, set to
  // Honolulu, would read 3:30, so a time taken from the visitor's zone fails here.
  await control({ maintenance: { endsAt: "2026-01-15T13:30:00Z" } });
  await visit(
    "/home",
    async (page) => {
      await heading(page, "Maintenance is in progress").waitFor();
      await page.getByText("back at 14h, Paris time").waitFor();
      await control({ maintenance: null });
      await page.reload();
      // Once the maintenance is over, a reload has to lead away from its page.
      await page.waitForURL((url) => url.pathname !== "/maintenance");
      await expect.poll(() => heading(page, "Maintenance").count()).toBe(0);
    },
    { timezoneId: "Pacific/Honolulu" },
  );
});

test("the waiting room holds people back, and lets them in by itself", async () => {
  // With a refresh each second, the changes made below reach the open page without a reload.
  const pace = { refreshIntervalInSeconds: 1 };
  // A wait of 0 shows no estimate at all, rather than "0 minutes".
  await control({ waitingRoom: { metrics: { ...pace, waitTime: 0, position: 7 } } });
  await visit("/nowhere", async (page) => {
    await heading(page, "You are in the waiting room").waitFor();
    await page.getByText("Your position in queue: 7").waitFor();
    expect(await page.getByText("Estimated waiting time").count()).toBe(0);
    await control({ waitingRoom: { metrics: { ...pace, waitTime: 2 } } });
    await page.getByText("Estimated waiting time: 2 minutes.").waitFor();
    await control({ waitingRoom: null });
    // Nothing lives at this address, so "page not found" shows that the visitor was let through to
    // the address first asked for.
    await heading(page, "page not found").waitFor();
  });
});

test("a screen that fails keeps the menus, and the way back clears it", async () =>
  visit(
    "/home",
    async (page) => {
      const header = page.locator("header").first();
      // "attached" asks that the header is in the document, even where it isn't visible.
      await header.waitFor({ state: "attached" });
      await control({ fail: { operation: "AdminRoute", code: "broken" } });
      // Changing the address through the history loads no new page, so the failure meets an app
      // that is already running with its menus drawn.
      await page.evaluate(() => window.history.pushState(null, "", "/admin"));
      await heading(page, "Oops! An error occurred.").waitFor();
      await page
        .getByRole("alert")
        .getByText(/Error code: \w+/)
        .waitFor();
      expect(await header.count()).toBe(1);
      await page.goBack();
      // Waiting for "detached" proves that the error went away with the step back, not just that
      // the address changed.
      await heading(page, "Oops!").waitFor({ state: "detached" });
      await header.waitFor({ state: "attached" });
    },
    await signedInAs("admin"),
  ));

test("a lost connection never looks like being signed out", async () =>
  visit(
    "/home",
    async (page) => {
      // The first way gives no answer at all, the second an answer from something in between. Both
      // must offer a retry instead of the login page.
      for (const fail of [
        (route: Route) => route.abort(),
        (route: Route) => route.fulfill({ status: 502 }),
      ]) {
        await page.route("**/api/graphql", fail);
        await page.goto(`${origin}/notifications`);
        const retry = page.getByRole("button", { name: "Try again" });
        await retry.waitFor();
        // The route has to be lifted before the press, or the retry would fail as well. It is
        // found by the same function that was registered.
        await page.unroute("**/api/graphql", fail);
        await retry.click();
        await heading(page, "My notifications").waitFor();
        expect(new URL(page.url()).pathname).toBe("/notifications");
      }
    },
    await signedInAs("employee"),
  ));

test("what a broken connection keeps away is tried again in place, and a form keeps its text", async () =>
  visit(
    "/gathering/dashboard",
    async (page) => {
      // The browser believes all the while that it is online.
      const cut = (route: Route) => route.abort();
      const retry = page.getByRole("button", { name: "Try again" });
      const events = page.locator('main a[href^="/gathering/"]:not([href*="dashboard"])');
      // The address is read once, so that both rounds open the same event even if another one
      // becomes the first.
      const path = (await events.first().getAttribute("href"))!;
      // Other blocks may still come above it.
      const event = page.locator(`main a[href="${path}"]`).first();
      // A press asks for what tells of failures: it may be missing too.
      const notices = "**/ToastList-*.css";
      await page.route(notices, cut);
      // The first round loses the data alone, the second everything, the code of the next screen
      // included.
      for (const kept of ["**/api/graphql", "**/*"]) {
        await page.goto(`${origin}/gathering/dashboard`);
        await event.waitFor();
        // The cut comes after the list is drawn, so that it hits the step to the event and not the
        // list itself.
        await page.route(kept, cut);
        await event.click();
        await retry.waitFor();
        await page.unroute(kept, cut);
        await retry.click();
        await retry.waitFor({ state: "detached" });
        await page.getByRole("heading", { level: 1 }).first().waitFor();
        // The retry has to finish the step that was begun, at the event's own address.
        expect(new URL(page.url()).pathname).toBe(path);
      }
      // The notices' style sheet may load again, since the next part needs them ready before the
      // connection goes.
      await page.unroute(notices, cut);

      await page.goto(`${origin}/account`);
      const name = page.getByLabel("First name");
      await name.fill("Camilla");
      // What tells of failures comes once nothing else is to be done.
      await partRuns(page, "ToastList");
      // Many browsers never ask again for a module that failed to come.
      const lost: string[] = [];
      // Collects the addresses of scripts that were asked for and failed, for the last check of
      // this test.
      page.on("requestfailed", (request) => {
        if (request.resourceType() === "script") lost.push(request.url());
      });
      await page.route("**/*", cut);
      await page.getByRole("button", { name: "Open the calendar" }).first().click();
      await page.getByText(/^Check your connection/).waitFor();
      await page.unroute("**/*", cut);
      // The calendar opens with no second press: the first one is carried out once the connection
      // is back.
      await page.getByRole("grid").waitFor();
      expect(await name.inputValue()).toBe("Camilla");
      // The calendar's script must not have been asked for while the connection was gone, as a
      // failed module could stay failed until a reload, which would cost the typed name.
      expect(lost.join()).not.toContain("Calendar");
    },
    await signedInAs("employee"),
  ));

test("a part that a release took away reloads the page once", async () => {
  await control({ maintenance: {} });
  await visit("/maintenance", async (page) => {
    await heading(page, "Maintenance").waitFor();
    // Answers as a server does that no longer has the file this page's code names.
    await page.route("**/assets/maintenance.lazy-*.js", (route) => route.fulfill({ status: 404 }));
    let loads = 0;
    page.on("load", () => (loads += 1));
    await page.goto(`${origin}/maintenance`);
    await heading(page, "Oops! An error occurred.").waitFor();
    // The error may be drawn before the page counts as loaded.
    await page.waitForLoadState();
    // A quiet network gives a further reload the time to show up before the loads are counted.
    await page.waitForLoadState("networkidle");
    // One load is the `goto`, the other the page's own reload. A third would mean that it keeps
    // reloading while the file is gone.
    expect(loads).toBe(2);
  });
});

test("the style sheets of all screens win over the first screens' share, in any order of arrival", async () =>
  visit(
    "/home",
    async (page) => {
      await page.locator("header").first().waitFor({ state: "attached" });
      const padding = await page.evaluate(() => {
        const box = document.createElement("div");
        // `p-4` sets 16px on all sides and `pr-32` sets 128px on the right. If a sheet arriving
        // later put `p-4` last, the right side would read 16px.
        box.className = "p-4 pr-32";
        document.body.append(box);
        return getComputedStyle(box).paddingRight;
      });
      expect(padding).toBe("128px");
    },
    await signedInAs("employee"),
  ));

/**
 * Computed by the server's own function, so the address follows if the way ids are made changes.
 */
const hiddenCampaign = stableId("campaign draft");
const scan = "/file/scan-avis-d’imposition";

// Each row holds an account, an address and a selector for what must become visible. The same scan
// is opened by two accounts, and only one finds it. `%252F` is a slash encoded twice: decoded once
// it is `%2F`, decoded again `/`. A redirect to another site ends at the welcome text instead.
test.each([
  ["employee", "/game", 'iframe[title="La grande tombola"][src$="?userid=user-1"]'],
  ["admin", "/admin/relation/survey", "text=A survey is currently in progress until"],
  ["superadmin", `/superadmin/preview/${hiddenCampaign}`, "text=The campaign is a draft"],
  ["employee", scan, "text=The download will start..."],
  ["other-company", scan, "text=File not found"],
  ["employee", "/redirect?to=%252Fadvantages%252Freimbursements", "text=My reimbursements"],
  ["employee", "/redirect?to=https%3A%2F%2Fevil.example", "text=Welcome Camille"],
])("%s opens %s, and sees what belongs there", async (account, path, shown) =>
  visit(
    path,
    (page) => page.locator(shown).filter({ visible: true }).first().waitFor(),
    await signedInAs(account),
  ),
);
