/*
 * Goes through the ways into the application: password, mailed code, company directory,
 * invitation, forgotten password and the link of a mail. A second group looks at the time before
 * the scripts have arrived: openEarly shows the sign-in while the application is held back, and
 * the function it returns lets it come. Mails and their codes are read from the outbox of the
 * development server. The data is reset once for the whole run, so changed passwords and confirmed
 * addresses carry over from one test to the next, and the order of the tests matters.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, test } from "vitest";
import { control, origin, visit } from "./browser";

const password = "Demo-2026!";
const newPassword = "Brand-new-2027";

beforeAll(() => control({ reset: true }));

/**
 * Sends the form but waits for nothing, since what follows differs: an error, a code to type, or
 * the home page. Callers wait for the one they expect.
 */
const enter = async (page: Page, account: string, typed = password) => {
  await page.getByLabel("Email address").fill(`${account}@demo.example`);
  await page.getByLabel("Password", { exact: true }).fill(typed);
  await page.keyboard.press("Enter");
};

/** Home greets this person. */
const isAtHome = async (page: Page, name: string) => {
  // The address alone wouldn't tell whose session it is, so the name in the banner is awaited too.
  await page.waitForURL("**/home");
  await page.getByRole("banner").getByText(name, { exact: true }).waitFor();
};

const openMail = async (page: Page, account: string, link: string) => {
  // Leaves the current page for the outbox and follows the first link with this text. The link's
  // text has to tell one kind of mail from another.
  await page.goto(`${origin}/dev/outbox?to=${account}@demo.example`);
  await page.getByRole("link", { name: link }).first().click();
};

const mailedCode = async (page: Page, account: string) => {
  // Fetches the outbox beside the page instead of visiting it, so the form that asks for the code
  // stays open.
  const mails = await page.request.get(`${origin}/dev/outbox?to=${account}@demo.example`);
  // Takes the first six digits marked as a code in the outbox. If no such mail is there, the match
  // is null and the test stops with an error.
  return /class="code">(\d{6})/.exec(await mails.text())![1]!;
};

// An address that begins with two slashes names another host. It must not be followed after the
// sign-in, which ends at home instead.
test("a wrong password is explained and keeps what was typed, the right one leads to a page of ours", () =>
  visit("/auth/login?redirect=//elsewhere.example", async (page) => {
    await enter(page, "other-company", "wrong");
    await page.getByText("Wrong e-mail and/or password").waitFor();
    // Typed without a click: the focus has to be back in the password field, with the cursor at
    // the end, for "wrong" to become "wrong!".
    await page.keyboard.type("!");
    expect(await page.getByLabel("Password", { exact: true }).inputValue()).toBe("wrong!");
    await enter(page, "other-company");
    await isAtHome(page, "Élise");
  }));

test("on a short phone, an error pushes no link under the mascot", () =>
  visit(
    "/auth/login",
    async (page) => {
      await page.getByAltText("Plenvo mascot").waitFor();
      // Sent with empty fields, so that messages appear and take up room on the low screen.
      await page.getByRole("button", { name: "Login", exact: true }).click();
      await page
        .getByLabel("Password", { exact: true })
        .and(page.locator("[aria-invalid=true]"))
        .waitFor();
      // Asks the browser what lies at the middle of the link: for a link at x 100 and 80 wide,
      // that is x 140. A picture over it would be returned instead. Using contains also accepts an
      // element inside the link.
      const isOnTop = await page.getByRole("link", { name: "forgot" }).evaluate((link) => {
        const { x, y, width, height } = link.getBoundingClientRect();
        return link.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      });
      expect(isOnTop).toBe(true);
    },
    { viewport: { width: 360, height: 640 } },
  ));

/** Opens the sign-in and holds the application back; the function lets it come. */
const openEarly = async (page: Page) => {
  // The empty function only gives the variable a value to start with. The promise runs its
  // callback at once, so arrive is already the real one when it is returned.
  let arrive = () => {};
  const slowConnection = new Promise<void>((resolve) => (arrive = resolve));
  // The handler waits on a shared promise: once it is resolved, later requests for the script pass
  // without delay.
  await page.route("**/assets/start-*.js", async (route) => {
    await slowConnection;
    await route.continue();
  });
  // Waits only for the start of the document. The usual wait for the load event could never end,
  // because the script it depends on is held back.
  await page.goto(`${origin}/auth/login`, { waitUntil: "commit" });
  // The form inside the loader is the one that comes with the document; the application later
  // draws its own under "#root".
  await page.locator("#loader form").waitFor();
  return arrive;
};

/** Every control and picture of the screen: what it says, and where it stands. */
const layoutOf = async (page: Page) => {
  // A font that arrives late changes the widths of texts, so measuring before that would report
  // movements that have nothing to do with the application.
  await page.evaluate(() => document.fonts.ready);
  return page.locator(":is(h1, label, a, input, button, img, svg):visible").evaluateAll((all) =>
    all.map((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      const text = element.ariaLabel ?? element.textContent;
      // Positions are rounded to whole pixels, so 16.2 and 15.8 both count as 16. A line reads
      // like "BUTTON Login 16,420,358,48", which makes a difference easy to find when two lists
      // are compared.
      return `${element.tagName} ${text} ${[x, y, width, height].map(Math.round).join()}`;
    }),
  );
};

test.each([
  ["fr-FR", 390, "Se connecter"],
  ["en-GB", 390, "Login"],
  ["fr-FR", 1280, "Se connecter"],
])(
  "in %s, %i px wide, the sign-in is there before the application, which moves nothing",
  (locale, width, name) =>
    visit(
      "/dev/outbox",
      async (page) => {
        const goOn = await openEarly(page);
        // The name of the button proves that the early sign-in already speaks the language of the
        // browser.
        await page.getByRole("button", { name, exact: true }).waitFor();
        const drawn = await layoutOf(page);
        // Nobody waits for it, and the sign-in stays without it.
        await page.route("**/assets/OnboardingCarousel-*.js", (route) => route.abort());
        goOn();
        await page.locator("#root form").waitFor();
        expect(await layoutOf(page)).toEqual(drawn);
        // The early form has to be gone and not merely covered, or there would be two of each
        // field.
        expect(await page.locator("form").count()).toBe(1);
      },
      { locale, viewport: { width, height: 844 } },
    ),
);

test("one can type before the application has come, go on while it comes, and sign in", () =>
  visit("/dev/outbox", async (page) => {
    const goOn = await openEarly(page);
    await page.getByLabel("Email address").fill("other-company@demo.example");
    await page.keyboard.press("Tab");
    // The first four characters go into the early form and the rest into the one of the
    // application. No click comes between, so text, focus and cursor all have to pass from one to
    // the other.
    await page.keyboard.type(password.slice(0, 4));
    goOn();
    await page.locator("#root form").waitFor();
    await page.keyboard.type(password.slice(4));
    await page.keyboard.press("Enter");
    await isAtHome(page, "Élise");
  }));

test("a press made before the application has come counts, and leaves no password in the address", () =>
  visit("/dev/outbox", async (page) => {
    let goOn = await openEarly(page);
    await page.getByLabel("Email address").fill("other-company@demo.example");
    await page.getByRole("link", { name: "Forgotten password?" }).click();
    goOn();
    await page.getByRole("heading", { name: "Forgotten password" }).waitFor();
    const email = page.getByRole("main").getByLabel("Email address");
    // The link was pressed before any script could handle it, yet it leads on and brings the
    // address along.
    expect(await email.inputValue()).toBe("other-company@demo.example");

    // Opens the page anew and holds it back again. Playwright asks the newest matching handler
    // first, so the one already released doesn't let the script through.
    goOn = await openEarly(page);
    await enter(page, "other-company");
    // A form that the browser sends by itself would put its fields in the address, the password
    // among them. The address must be exactly the one that was opened.
    expect(page.url()).toBe(`${origin}/auth/login`);
    goOn();
    await isAtHome(page, "Élise");
  }));

test("a connection that breaks off while the application arrives only delays it", () =>
  visit("/dev/outbox", async (page) => {
    const goOn = await openEarly(page);
    await enter(page, "other-company");
    // Refuses a single request; a further one falls to the handler of openEarly, which no longer
    // waits after goOn. The form isn't sent again, so the press made before the break has to
    // count.
    await page.route("**/assets/start-*.js", (route) => route.abort(), { times: 1 });
    goOn();
    await isAtHome(page, "Élise");
  }));

// The encoded value stands for "/orders?page=2". Being a path of the same site it is followed,
// query included.
test("signing in goes on to the page that was asked for", () =>
  visit("/auth/login?redirect=%2Forders%3Fpage%3D2", async (page) => {
    await enter(page, "employee");
    await page.waitForURL(`${origin}/orders?page=2`);
  }));

test.each([
  ["two-factor", "Mehdi"],
  ["new-address", "Sofia"],
])("%s@ confirms a mailed code", (account, name) =>
  visit("/auth/login", async (page) => {
    await enter(page, account);
    const code = page.getByLabel("Security code");
    await code.fill("wrong");
    await page.keyboard.press("Enter");
    await page.getByText("Invalid code").waitFor();
    const right = await mailedCode(page, account);
    // A code 123456 is typed as " 123 456 " with a no-break space in the middle, the way it may be
    // copied from a mail. The form has to remove all of these.
    await code.fill(` ${right.slice(0, 3)}\u00a0${right.slice(3)} `);
    await page.keyboard.press("Enter");
    await isAtHome(page, name);
  }),
);

test("another code can be sent, and typed at once", async () => {
  // An address that was confirmed once is known.
  await control({ reset: true });
  await visit("/auth/login", async (page) => {
    await enter(page, "new-address");
    await page.getByLabel("Security code").fill("wrong");
    await page.keyboard.press("Enter");
    await page.getByText("Invalid code").waitFor();
    await page.getByRole("button", { name: "Send the code again" }).press("Enter");
    // The outbox is read only after this message, or the code of the earlier mail could be taken.
    await page.getByRole("status").getByText("Code sent.").waitFor();
    // Goes to whatever has the focus. After the button was pressed by keyboard, the focus must be
    // back in the field and the wrong code out of the way.
    await page.keyboard.type(await mailedCode(page, "new-address"));
    await page.keyboard.press("Enter");
    await isAtHome(page, "Sofia");
  });
});

test("a connection lost just after the code worked asks for no other code", () =>
  visit("/auth/login", async (page) => {
    await enter(page, "two-factor");
    await page.waitForURL("**/two-factor");
    await page.getByLabel("Security code").fill(await mailedCode(page, "two-factor"));
    // Cuts only the requests to this address. The code itself still gets through, and what has to
    // be loaded after it fails.
    await page.route("**/api/graphql", (route) => route.abort());
    await page.keyboard.press("Enter");
    const retry = page.getByRole("button", { name: "Try again" });
    await retry.waitFor();
    await page.unroute("**/api/graphql");
    // No code is typed a second time: the session already exists, and trying again only has to
    // load what was missing.
    await retry.click();
    await isAtHome(page, "Mehdi");
  }));

test("a company's directory signs its people in, once for each visit", () =>
  visit("/auth/login/company-code", async (page) => {
    const code = page.getByLabel("Enter the company code");
    await code.fill(" Nobody ");
    // Listening starts before the key is pressed, so that a quick request isn't missed. The
    // expected address shows that the spaces are removed while the capital letter is kept.
    const asked = page.waitForRequest("**/authentication/Nobody/sso-providers");
    await page.keyboard.press("Enter");
    await asked;
    await page.getByText("Code is invalid").waitFor();
    await code.fill(" lumen ");
    await page.keyboard.press("Enter");
    await page.getByRole("button", { name: "Connect with Atelier Lumen" }).click();

    // These labels are French because this form belongs to the directory, whose language isn't the
    // one of the application.
    await page.getByLabel("Adresse e-mail").fill("employee@demo.example");
    await page.getByLabel("Mot de passe").fill(password);
    // The promise is kept and awaited only at the end, for the address with which the directory
    // sent the person back.
    const callback = page.waitForRequest(/\/auth\/sso\/callback/);
    await page.getByRole("button", { name: "Continuer" }).click();
    await isAtHome(page, "Camille");

    await page.context().clearCookies();
    // Opens that same address a second time, now without cookies. It must not sign anybody in
    // again.
    await page.goto((await callback).url());
    await page.getByText("Unable to retrieve stored code verifier").waitFor();
  }));

test("a page opened before its routes are there waits for them, with what was typed", () =>
  visit(
    "about:blank",
    async (page) => {
      let arrive = () => {};
      const slowConnection = new Promise<void>((resolve) => (arrive = resolve));
      // Holds only the routes back. The sign-in itself works meanwhile, so the ordinary wait for
      // loading is enough here, unlike in openEarly.
      await page.route("**/assets/routes-*.js", async (route) => {
        await slowConnection;
        await route.continue();
      });
      await page.goto(`${origin}/auth/login`);
      await page.getByLabel("Email address").fill("employee@demo.example");
      await page.getByRole("link", { name: "forgot my password" }).click();
      // The address changes while the routes are still held; the screen follows once they arrive.
      await page.waitForURL("**/auth/forgotten-password");
      arrive();
      const email = page.getByRole("main").getByLabel("Email address");
      await page.getByRole("heading", { name: "Forgotten password" }).waitFor();
      expect(await email.inputValue()).toBe("employee@demo.example");
      // A single step back must reach the sign-in again, so waiting for the routes may not add a
      // place to the history.
      await page.goBack();
      await page.getByLabel("Password", { exact: true }).waitFor();
    },
    { viewport: { width: 390, height: 844 } },
  ));

test("a forgotten password is replaced by the link of the mail, which works once", () =>
  visit("/auth/login", async (page) => {
    await page.getByLabel("Email address").fill("suspended@demo.example");
    await page.getByRole("link", { name: "Forgotten password?" }).click();
    await page.getByRole("button", { name: "Receive an email" }).click();
    // Only the beginning and the end of the address are shown, so the page doesn't reveal it in
    // full.
    await page.getByText("su********@*******mple").waitFor();

    // The same link is opened twice, since no new mail was asked for in between. The first pass
    // changes the password, and the second is told that the link was used.
    for (const answer of ["Your password has been changed.", "You’ve already used"]) {
      await openMail(page, "suspended", "Choisir un nouveau mot de passe");
      await page.getByLabel("New password").fill(newPassword);
      await page.keyboard.press("Enter");
      await page.getByText(answer).waitFor();
    }
    await page.getByRole("link", { name: "Back to login" }).click();
    await enter(page, "suspended", newPassword);
    // The new password works, but this account is suspended and so arrives at its orders instead
    // of at home.
    await page.waitForURL("**/suspended/orders");
  }));

test("an invited person chooses a password, accepts the terms and is in", () =>
  visit("/dev/outbox", async (page) => {
    await openMail(page, "invited", "Accepter l’invitation");
    await page.getByLabel("Define a password").fill(newPassword);
    // Sent before the terms are accepted. The refusal must keep the password, which isn't typed
    // again before the second try.
    await page.keyboard.press("Enter");
    await page.getByText("You must accept the terms of use").waitFor();
    await page.getByLabel("I agree to the").check();
    await page.getByRole("button", { name: "Login" }).click();
    await isAtHome(page, "Louise");
  }));

// The address carries a company and a token but no e-mail. Everything else is filled in, so that
// this is the one thing left to complain about.
test("an invitation without an address says so", () =>
  visit("/auth/claim-invitation?slug=lumen&token=1", async (page) => {
    await page.getByLabel("Define a password").fill(newPassword);
    await page.getByLabel("I agree to the").check();
    await page.getByRole("button", { name: "Login" }).click();
    await page.getByRole("alert").getByText("The email address is required").waitFor();
  }));

test("a mail's link signs its reader in, whoever was there before", () =>
  visit("/auth/login", async (page) => {
    await enter(page, "other-company");
    await isAtHome(page, "Élise");
    await openMail(page, "employee", "Découvrir les offres");
    await page.waitForURL("**/discover");
    // The page of offers doesn't settle who is signed in, so home is opened to see that the name
    // in the banner has changed.
    await page.goto(`${origin}/home`);
    await isAtHome(page, "Camille");
  }));

test("with the captcha on, the visitor's device solves it before the password is sent", () =>
  visit("/dev/outbox", async (page) => {
    // Fetches the real page and switches the captcha on in its settings before handing it over.
    // Passing the response along keeps its status and headers. This has to stand before the
    // sign-in is opened, which is why the visit begins elsewhere.
    await page.route("**/auth/login", async (route) => {
      const response = await route.fetch();
      const on = '"APP_AUTHENTICATION_CAPTCHA_ENABLED":"true"';
      const body = (await response.text()).replace(/"APP_AUTHENTICATION_CAPTCHA_ENABLED":""/, on);
      await route.fulfill({ response, body });
    });
    await page.goto(`${origin}/auth/login`);
    // With the captcha out of reach, signing in ends in an error instead of going on without it.
    await page.route("**/v1/captcha/**", (route) => route.abort());
    await enter(page, "employee");
    await page.getByRole("alert").getByText("An error occurred while logging in").waitFor();
    await page.unroute("**/v1/captcha/**");
    // The device may need a while to work out the solution, hence the longer time limit.
    const signIn = page.waitForRequest(/authentication\/login/, { timeout: 30_000 });
    await enter(page, "employee");
    // Two groups of word characters with a colon between them, such as "abc:123": the login
    // request must already carry the solution.
    expect(await (await signIn).headerValue("x-captcha-token")).toMatch(/^\w+:\w+$/);
    await isAtHome(page, "Camille");
  }));
