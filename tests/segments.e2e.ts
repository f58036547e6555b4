/*
 * Drives the segment screens of the administration in a real browser, from making a segment to
 * sorting the list. The tests start from reset data with the admin's language set to English, then
 * visit opens an address with a signed-in session and hands over the page. What the server would
 * rarely do by itself is arranged from outside: control makes a request fail, holdAnswer keeps an
 * answer back until letGo, and ask writes as a second person. Such an arrangement has to stand
 * before the press that triggers the request.
 */
import { beforeEach, expect, test } from "vitest";
import { holdAnswer } from "./answers";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * Touch has to be switched on here, since Playwright refuses tap() in a context without it.
 */
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

beforeEach(async () => {
  // The reset goes first, so that it can't undo the choice of language that follows.
  await control({ reset: true });
  await chooseEnglish("admin");
});

test("on a phone: a segment is made by criteria, filled, refined and kept", async () =>
  visit(
    "/admin/segments",
    async (page) => {
      const count = page.locator("output", { hasText: "targeted" });
      // Takes the first run of digits, so "12 targeted" gives 12. Without a digit the result is
      // NaN, which equals no expected number, and expect.poll simply asks again.
      const targeted = async () => Number((await count.textContent())?.match(/\d+/)?.[0]);
      const name = page.getByLabel("Name of the segment");
      await page.getByRole("link", { name: "Create User Segment" }).tap();

      await page.getByRole("button", { name: "Targeting by criteria" }).tap();
      // Choosing criteria without adding one targets nobody. Waiting for the 0 also makes sure
      // that the later number comes from the criterion.
      await count.getByText(/^0/).waitFor();
      await page.getByRole("button", { name: "Add a criterion" }).tap();
      await page.getByRole("option", { name: "Worksite" }).tap();
      // The option carries its own number of people: "Grenoble (14)" would give 14, and the count
      // of the segment must then reach the same 14. No number of the demo data is written down
      // here.
      const site = page.getByText(/^Grenoble \(\d+\)$/);
      const people = Number((await site.textContent())?.match(/\d+/)?.[0]);
      await site.tap();
      await page.getByText("equals Grenoble").waitFor();
      await expect.poll(targeted).toBe(people);
      await expectAccessible(page);

      await page.getByRole("button", { name: "Refine" }).tap();
      await page
        .getByRole("button", { name: /^Exclude/ })
        .first()
        .tap();
      // One person left out lowers the count by exactly one, from 14 to 13 in the example above.
      await expect.poll(targeted).toBe(people - 1);

      await name.fill("Parents");
      await page.getByRole("button", { name: "Create", exact: true }).tap();
      // The refused name leaves the form as it was, so only the name is filled in again before the
      // second press.
      await page.getByText("A segment with this name already exists").waitFor();
      await name.fill("Climbers");
      await page.getByRole("button", { name: "Create", exact: true }).tap();
      await page.getByRole("heading", { name: "Climbers" }).waitFor();
      const rows = page.locator("tbody").getByRole("link");
      // count() answers at once, even with 0, so the first row has to be there before the rows are
      // counted.
      await rows.first().waitFor();
      expect(await rows.count()).toBe(10);
      await expectAccessible(page);

      await page.getByRole("link", { name: "Settings" }).tap();
      await page.getByRole("button", { name: "Manual selection" }).tap();
      await page
        .getByRole("button", { name: /^Include/ })
        .first()
        .tap();
      // Under manual selection the criterion no longer counts: the number falls to the one person
      // just included.
      await expect.poll(targeted).toBe(1);
      // A colleague chooses somebody else meanwhile.
      await ask(
        page,
        `mutation ($id: ID!, $input: UserSegmentUpdateInput!) {
          userSegmentUpdate(companyId: "company-lumen", userSegmentId: $id, input: $input) {
            userSegment { id }
          }
        }`,
        {
          id: new URL(page.url()).pathname.split("/")[3],
          input: {
            name: "Climbers",
            selectionType: "MANUAL",
            includedUserIds: ["user-1"],
            excludedUserIds: [],
            canAddUserAutomatically: true,
            canRemoveUserAutomatically: true,
          },
        },
      );
      // Held from before the save, so that the notice about recomputing stays on the screen long
      // enough to be seen. Let go too early, it could vanish between two looks.
      const computed = await holdAnswer(page, "UserSegmentIdView");
      await page.getByRole("button", { name: "Save" }).tap();
      await page.getByText("Being recomputed...").waitFor();
      computed.letGo();
      await page.getByRole("link", { name: "Users" }).tap();
      // One person was included here and one by the colleague, which makes 2. A save that sent the
      // whole list of this page would overwrite the colleague's choice and leave 1.
      await expect.poll(() => rows.count()).toBe(2);

      // Reloading drops what the page remembered. The criterion found afterwards was therefore
      // kept on the server, although the segment was last saved as a manual selection.
      await page.reload();
      await rows.first().waitFor();
      await page.getByRole("link", { name: "Settings" }).tap();
      await page.getByRole("button", { name: "Targeting by criteria" }).tap();
      await page.getByText("equals Grenoble").waitFor();
    },
    { ...phone, ...(await signedInAs("admin")) },
  ));

test("a criterion that can't be read refuses the segment, also once it was out of sight", async () =>
  visit(
    "/admin/segments/create",
    async (page) => {
      const create = page.getByRole("button", { name: "Create", exact: true });
      await page.getByLabel("Name of the segment").fill("Founders");
      await page.getByRole("button", { name: "Targeting by criteria" }).click();
      // Each row gives the criterion, the label of its field, a value that can't be read and one
      // that can. The first row is put right before the second begins, so a single field is wrong
      // at each press of Create.
      for (const [criterion, label, wrong, right] of [
        ["Seniority", "Minimum duration", "10 years", "120"],
        ["Arrival date", "Minimum date", "01/2015", "01/02/2015"],
      ] as const) {
        await page.getByRole("button", { name: "Add a criterion" }).click();
        await page.getByRole("option", { name: criterion }).click();
        const field = page.getByLabel(label);
        await field.fill(wrong);
        // Pressing the criterion folds its field away, and switching to all beneficiaries and back
        // takes the whole list off the screen. The wrong text has to survive both.
        await page.getByRole("button", { name: criterion, exact: true }).click();
        await field.waitFor({ state: "hidden" });
        await page.getByRole("button", { name: "All beneficiaries" }).click();
        await page.getByRole("button", { name: "Targeting by criteria" }).click();
        await create.click();
        // The refusal must unfold the criterion and put the focus in its field. That happens some
        // time after the press, hence the polling.
        await expect.poll(() => field.evaluate((it) => it === document.activeElement)).toBe(true);
        expect(await field.inputValue()).toBe(wrong);
        await field.fill(right);
      }
      await create.click();
      await page.getByRole("heading", { name: "Founders" }).waitFor();
    },
    await signedInAs("admin"),
  ));

test("what is typed during a slow save stays, and is saved next", async () =>
  visit(
    "/admin/segments",
    async (page) => {
      await page.locator("tbody").getByRole("link").first().click();
      await page.getByRole("link", { name: "Settings" }).click();
      const name = page.getByLabel("Name of the segment");
      const save = page.getByRole("button", { name: "Save" });
      await name.fill("First name");
      // Has to be in place before Save is pressed, or the answer could arrive before the second
      // name is typed.
      const answer = await holdAnswer(page, "UserSegmentIdSettingsUpdate");
      await save.click();
      await name.fill("Typed meanwhile");
      answer.letGo();
      // The heading shows that the first answer has arrived. Only then does the next check mean
      // something: the answer must not overwrite the newer text in the field.
      await page.getByRole("heading", { name: "First name" }).waitFor();
      expect(await name.inputValue()).toBe("Typed meanwhile");
      // The button may still be busy when the heading has already changed, so the second save
      // waits for the first to be over.
      await expect.poll(() => save.getAttribute("aria-busy")).toBeNull();
      await save.click();
      await page.getByRole("heading", { name: "Typed meanwhile" }).waitFor();
    },
    await signedInAs("admin"),
  ));

test("a page and an order stay in the address; a failed list is not an empty one", async () => {
  // Set before the visit, so that the very first loading of the list fails. The button to try
  // again then succeeds without another call to control.
  await control({ fail: { operation: "UserSegmentTable", network: true } });
  await visit(
    "/admin/segments?page=9",
    async (page) => {
      await page.getByRole("button", { name: "Try again" }).click();
      // Page 9 lies beyond the end of the list, and the address is corrected to the last page, 2.
      await page.waitForURL("**/admin/segments?page=2");
      await page.getByRole("button", { name: "Name" }).click();
      const first = page.locator("tbody").getByRole("link").first();
      await first.getByText("Administrateurs").waitFor();
      // A second press on the same column turns the order round, which brings the other end of the
      // alphabet to the top.
      await page.getByRole("button", { name: "Name" }).click();
      await first.getByText("Trois jours").waitFor();
      await page.reload();
      await first.getByText("Trois jours").waitFor();
      // The order survived the reload through the address, and going back undoes only the last
      // press: the first order returns, not the unsorted list.
      await page.goBack();
      await first.getByText("Administrateurs").waitFor();
      await expectAccessible(page);

      await first.click();
      await page.getByRole("heading", { name: "Administrateurs" }).waitFor();
      await page.goto(`${page.url()}/nowhere`);
      // The pattern allows one part after "segments/" and nothing behind it, so the address with
      // "/nowhere" can't match and the page must have gone back to the segment.
      await page.waitForURL(/segments\/[^/]+$/);
    },
    await signedInAs("admin"),
  );
});
