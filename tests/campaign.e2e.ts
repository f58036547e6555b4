/*
 * Follows campaigns in a real browser from their page to the cart: prices, gift card amounts,
 * claimed codes, tickets with holders, and what happens when the connection or another device
 * interferes. Most tests first ask the backend for a campaign with the kind of offer they need,
 * then open its page and act on the first article there. Requests made through ask go past the
 * page, which makes them a second device as well as a way to check the result. Waits for a request
 * or response start before the action that causes it.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, holdRequest } from "./answers";
import { ask } from "./ask";
import { control, origin, visit } from "./browser";
import { comeBack } from "./comeBack";
import { signedInAs } from "./signedInAs";

// Carts filled and codes claimed by one test would change what the next one finds: a claimed code,
// for instance, can't be generated for the first time again.
beforeEach(() => control({ reset: true }));

const phone = { viewport: { width: 390, height: 844 } };
/**
 * Signs in as an employee for each visit. The options come last, so a test can replace what the
 * session brings, and visit lets them replace its own window size.
 */
const open = async (path: string, journey: (page: Page) => Promise<void>, options = {}) =>
  visit(path, journey, { ...(await signedInAs("employee")), ...options });

/** The id of the first campaign whose offers meet a condition. */
const campaignWith = async (page: Page, typename: string, name = "") => {
  const data = await ask(
    page,
    `{ catalog { campaignPagination(take: 300) { edges { node {
      id name offersPagination { nodes { __typename
        ... on OfferCouponClaimable { inventoryQuantity } } } } } } } }`,
  );
  type Node = {
    id: string;
    name: string;
    offersPagination: { nodes: { __typename: string; inventoryQuantity?: number }[] };
  };
  const edges: { node: Node }[] = data.catalog.campaignPagination.edges;
  // Exactly one offer is required, so that the first article on the page is surely the one meant.
  // A stock of 0 is passed over; other kinds of offer have no such field, and undefined passes. An
  // empty name fits every campaign.
  const found = edges.find(
    ({ node }) =>
      node.name.includes(name) &&
      node.offersPagination.nodes.length === 1 &&
      node.offersPagination.nodes.every(
        (offer) => offer.__typename === typename && offer.inventoryQuantity !== 0,
      ),
  );
  // Fails here with a clear message rather than later on a page that can't exist.
  expect(found).toBeDefined();
  return found!.node.id;
};

const offerOf = (page: Page) => page.getByRole("article").first();
/**
 * The label goes on after these words, with the price for instance, so only its beginning is
 * matched.
 */
const addButton = (page: Page) => offerOf(page).getByRole("button", { name: /^Add to cart/ });
const badgeOf = (page: Page) => page.getByRole("link", { name: /^Cart, / });

test("from the search to the cart: the price with the allowance is the one the cart holds", () =>
  open("/home", async (page) => {
    await page.getByRole("combobox").fill("palais vermeil screenings");
    await page.getByRole("grid").getByRole("row").first().click();
    await page.waitForURL(/\/explore\/[\w-]+\?queryID=/);

    // Takes the first euro amount from the label, before the press can change it. Without one,
    // shown is empty and counts as 0.
    const [, shown = ""] = /€([\d.]+)/.exec(await addButton(page).innerText()) ?? [];
    // A double press must add one article, not two; the quantity is checked below.
    await addButton(page).dblclick();
    await page.getByRole("link", { name: "Go to cart (1)" }).waitFor();
    const { viewer } = await ask(
      page,
      "{ viewer { activeCart { cartItemsQuantity amounts { pricesAmountAfterTaxes discountSubventionsAmount } } } }",
    );
    const { cartItemsQuantity, amounts } = viewer.activeCart;
    expect(cartItemsQuantity).toBe(1);
    // Without an allowance in use, the comparison that follows would hold for a plain price too
    // and prove nothing about the deduction.
    expect(amounts.discountSubventionsAmount).toBeGreaterThan(0);
    // The cart counts in cents and the label in euros. Rounding is needed because 4.35 * 100 gives
    // 434.99999999999994, not 435.
    expect(amounts.pricesAmountAfterTaxes - amounts.discountSubventionsAmount).toBe(
      Math.round(Number(shown) * 100),
    );
    await page.getByRole("button", { name: "Continue shopping" }).click();
    await badgeOf(page)
      .and(page.getByRole("link", { name: "Cart, 1 item" }))
      .waitFor();
  }));

test("the offers are asked for together with the campaign, not after it", () =>
  open("/home", async (page) => {
    const id = await campaignWith(page, "OfferGiftCard");
    // While this answer is held, the page has no campaign. If it asked for the offers only after
    // the campaign, the wait for them below would run out.
    const details = await holdAnswer(page, "CampaignDetails");
    const offers = page.waitForResponse((response) =>
      Boolean(response.request().postData()?.includes('"operationName":"CampaignOffers"')),
    );
    await page.goto(`${origin}/explore/${id}`);
    expect((await offers).ok()).toBe(true);
    details.letGo();
    await addButton(page).waitFor();
  }));

test("a lost connection while adding says so, and the choice stays", () =>
  open(
    "/home",
    async (page) => {
      await page.goto(`${origin}/explore/${await campaignWith(page, "OfferGiftCard", "libre")}`);
      const amount = offerOf(page).getByPlaceholder("Ex: 10");
      // Too much: the press corrects it, and adds nothing that nobody typed.
      await amount.fill("500");
      // force skips the checks that the button is ready to be pressed, so the press goes out right
      // after the amount has been typed.
      await addButton(page).click({ force: true });
      await expect.poll(() => amount.inputValue()).toBe("150");
      await amount.fill("");
      // Cents don't count, and never make it a larger amount.
      await amount.pressSequentially("25,50");
      // Only the request that adds the article is cut off; everything else goes through, so the
      // page itself keeps working.
      await page.route("**/api/graphql", (route) =>
        route.request().postData()?.includes("OrderAddItem") ? route.abort() : route.continue(),
      );
      await addButton(page).click();
      const failure = page.getByRole("alert").getByText("An unexpected error");
      await failure.waitFor();
      // "25,50" has become 25: the cents are dropped. Ignoring just the comma would have made it
      // 2550.
      expect(await amount.inputValue()).toBe("25");

      await page.unroute("**/api/graphql");
      await addButton(page).click();
      await page.getByRole("link", { name: "Go to cart (1)" }).waitFor();
      expect(await failure.count()).toBe(0);
    },
    phone,
  ));

test("whoever opens the cart before the article has arrived sees it come", async () =>
  open("/home", async (page) => {
    await page.goto(`${origin}/explore/${await campaignWith(page, "OfferGiftCard", "libre")}`);
    await offerOf(page).getByPlaceholder("Ex: 10").fill("20");
    // Adding is held up while the cart is opened, so the cart is shown empty first. Once the
    // request is let go, the article has to appear without a reload.
    const letGo = await holdRequest(page, "OrderAddItem");
    await addButton(page).click();
    await badgeOf(page).click();
    await page.getByRole("heading", { name: "Your cart is empty..." }).waitFor();
    letGo();
    await expect.poll(() => page.getByRole("combobox", { name: /^Quantity/ }).count()).toBe(1);
  }));

test("after the cart was ordered on another device, an article goes into the next one", async () =>
  visit(
    "/home",
    async (page) => {
      await page.goto(`${origin}/explore/${await campaignWith(page, "OfferGiftCard", "libre")}`);
      await offerOf(page).getByPlaceholder("Ex: 10").fill("20");
      await addButton(page).click();
      await page.getByRole("button", { name: "Continue shopping" }).click();
      // The cart is ordered past the page, which isn't told. It may go on using a cart that is
      // closed by now.
      const { viewer } = await ask(page, "{ viewer { activeCart { id } } }");
      const { cartCheckout } = await ask(
        page,
        `mutation { cartCheckout(cartId: "${viewer.activeCart.id}") { url } }`,
      );
      // An address comes back only when there is something left to pay; it is then answered as the
      // payment page would be.
      if (cartCheckout.url) await page.request.post(cartCheckout.url, { form: { answer: "pay" } });

      // The amount is still in its field. The count of 1 shows that a new cart was begun, as the
      // ordered one already held an article.
      await addButton(page).click();
      await page.getByRole("link", { name: "Go to cart (1)" }).waitFor();
    },
    await signedInAs("admin"),
  ));

test("a claimed code is found again after leaving, also when it couldn't be copied", () =>
  open(
    "/home",
    async (page) => {
      // Runs in documents loaded from now on, so it has to come before the campaign is opened.
      // Each attempt to copy is then refused.
      await page.addInitScript(() => {
        navigator.clipboard.write = () => Promise.reject(new Error("refused"));
      });
      await page.goto(`${origin}/explore/${await campaignWith(page, "OfferCouponClaimable")}`);
      await offerOf(page).getByRole("button", { name: "Generate code" }).click();
      await page.getByRole("button", { name: "Generate", exact: true }).click();
      await page.getByText("didn’t allow copying").waitFor();
      const code = await offerOf(page)
        .getByText(/^[0-9A-F]{10}$/)
        .innerText();

      await page.getByRole("link", { name: "Home" }).click();
      await page.waitForURL(/\/home/);
      await page.goBack();
      await offerOf(page).waitFor();
      // Polled, because the article can be drawn before the claimed code is back in it.
      await expect.poll(() => offerOf(page).innerText()).toContain(code);
    },
    phone,
  ));

test("a code that was taken on another device is shown, not refused", () =>
  open("/home", async (page) => {
    const id = await campaignWith(page, "OfferCouponClaimable", "Zénithal");
    await page.goto(`${origin}/explore/${id}`);
    await offerOf(page).getByRole("button", { name: "Generate code" }).click();
    // The dialog is already open and knows nothing of this claim. Generating then meets a code
    // that is taken, and has to show that very code.
    const { catalog } = await ask(
      page,
      `{ catalog { campaign(campaignId: "${id}") { offersPagination { nodes { id } } } } }`,
    );
    const { couponClaimableClaim } = await ask(
      page,
      `mutation { couponClaimableClaim(offerId: "${catalog.campaign.offersPagination.nodes[0].id}") {
        claimedCoupon { value } } }`,
    );
    await page.getByRole("button", { name: "Generate", exact: true }).click();
    await offerOf(page).getByText(couponClaimableClaim.claimedCoupon.value).waitFor();
    // Checked after the code has appeared, when the outcome is settled; before that, a count of 0
    // would say little.
    expect(await page.getByText("Victim of its own success!").count()).toBe(0);
  }));

test("a dated ticket is priced for the day as it is written, overseas too", () =>
  open(
    "/home",
    async (page) => {
      await page.goto(
        `${origin}/explore/${await campaignWith(page, "OfferTicket", "Pass festival")}`,
      );
      const asked = page.waitForRequest((request) =>
        Boolean(request.postData()?.includes("VariantDynamicPrice")),
      );
      // Next year, so that the day lies ahead whenever the test runs.
      const year = new Date().getFullYear() + 1;
      await offerOf(page).getByRole("textbox").first().pressSequentially(`06/16/${year}`);
      const { variables } = (await asked).postDataJSON();
      // The Swedish format writes year-month-day, which compares directly with the expected text.
      const day = new Intl.DateTimeFormat("sv-SE", { timeZone: "Europe/Paris" });
      // Midnight on June 16 in Nouméa is 15:00 on June 15 in Paris. A date sent as local midnight
      // would thus be priced for the day before.
      expect(day.format(new Date(variables.input.date))).toBe(`${year}-06-16`);
    },
    { timezoneId: "Pacific/Noumea" },
  ));

test("tickets in two names go to the cart, each with its own holder", () =>
  open("/home", async (page) => {
    await page.goto(`${origin}/explore/${await campaignWith(page, "OfferTicket", "Spa Rosée")}`);
    const year = new Date().getFullYear() + 1;
    await offerOf(page).getByRole("textbox").first().fill(`06/16/${year}`);
    await offerOf(page).getByRole("button", { name: "Increase" }).click();
    await addButton(page).click();
    const dialog = page.getByRole("dialog");
    const save = dialog.getByRole("button", { name: "Save" });
    const fields = ["First name", "Last name", "Date of birth"];
    const holders = [
      ["Anna", "Petit", "03/01/1990"],
      ["Bob", "Martin", "12/24/2015"],
    ];
    // The first round fills one holder only; the second tries to save, sees the refusal, and then
    // fills the other. nth(ticket) picks the field of that name belonging to the ticket.
    for (const [ticket, values] of holders.entries()) {
      if (ticket > 0) {
        // One holder isn't enough for two tickets.
        await save.click();
        await dialog.getByText("This field is required").first().waitFor();
      }
      for (const [index, name] of fields.entries())
        await dialog.getByLabel(name).nth(ticket).fill(values[index]!);
    }
    await save.click();
    await page.getByRole("link", { name: "Go to cart (2)" }).click();

    await page.getByRole("main").getByRole("button", { name: "Edit" }).click();
    await save.waitFor();
    for (const [index, name] of fields.entries())
      for (const [ticket, values] of holders.entries())
        expect(await dialog.getByLabel(name).nth(ticket).inputValue()).toBe(values[index]);

    // Somebody looks a name up in another tab: the cart is read anew, and what is typed stays.
    await dialog.getByLabel("First name").first().fill("Annabel");
    const cart = page.waitForResponse((response) =>
      Boolean(response.request().postData()?.includes('"ViewerCart"')),
    );
    await comeBack(page);
    // finished() waits for the whole answer. Saving earlier could get ahead of the fresh cart, and
    // the test would miss it overwriting the typed name.
    await (await cart).finished();
    await save.click();
    await save.waitFor({ state: "detached" });
    await page.getByRole("main").getByRole("button", { name: "Edit" }).click();
    expect(await dialog.getByLabel("First name").first().inputValue()).toBe("Annabel");
  }));

test("on a phone nothing that has the focus is hidden by the button that stays", () =>
  open(
    "/home",
    async (page) => {
      await page.goto(`${origin}/explore/${await campaignWith(page, "OfferGiftCard", "libre")}`);
      await addButton(page).waitFor();
      const amount = offerOf(page).getByPlaceholder("Ex: 10");
      await amount.fill("20");
      // All in one go inside the page, so nothing else scrolls between the steps. With the field's
      // bottom at 400 and the bar's top at 560, the page scrolls by 400 - 560 - 15 = -175: the
      // bottom lands at 575, 15 pixels behind the bar.
      const { top, bottom } = await amount.evaluate((field: HTMLInputElement) => {
        field.blur();
        const bar = document.querySelector(".add-to-cart--ready")!;
        // Just behind the button, where the browser takes it for visible.
        scrollBy(0, field.getBoundingClientRect().bottom - bar.getBoundingClientRect().top - 15);
        // The field lost its focus above, so this really gives it back and lets the page bring the
        // field into view.
        field.focus();
        return {
          top: bar.getBoundingClientRect().top,
          bottom: field.getBoundingClientRect().bottom,
        };
      });
      expect(bottom).toBeLessThanOrEqual(top);
    },
    { viewport: { width: 390, height: 640 } },
  ));

test("a campaign that can't be read can be tried again; one that isn't there says so", () =>
  open("/home", async (page) => {
    const id = await campaignWith(page, "OfferUrl");
    // The campaign exists, but reading it fails, which must offer another try. The unknown id
    // further down must lead to the page for missing things instead.
    await control({ fail: { operation: "CampaignDetails", status: 500 } });
    await page.goto(`${origin}/explore/${id}`);
    await page.getByRole("button", { name: "Try again" }).click();
    await offerOf(page).waitFor();
    await page.goto(`${origin}/explore/nothing`);
    await page.getByRole("link", { name: "Return to home" }).waitFor();
    expect(await page.getByRole("heading", { level: 1 }).innerText()).toBe("Oops, page not found");
  }));
