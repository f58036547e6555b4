/*
 * Checks that saving a form neither undoes what somebody else saved meanwhile nor creates the same
 * thing twice. Two tables, `screens` and `creations`, each feed one parameterised test; the tests
 * after them follow single forms. A run opens a form, disturbs it by another mutation or by a lost
 * answer, saves in the page, and then asks the API what is really stored, as a success message
 * alone would prove little. The order matters: the disturbance must come when the form already
 * holds its old values.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, loseAnswer } from "./answers";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { signedInAs } from "./signedInAs";

// The reset goes first, so that it cannot take back the choice of language.
beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

/**
 * Holds the mouse button down for 80 milliseconds, which gives what the press sets off, such as a
 * field losing focus, time to happen before the release.
 */
const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).click({ delay: 80 });
/**
 * A label may match several fields, and the first in the page is taken.
 */
const write = (page: Page, label: RegExp | string, text: string) =>
  page.getByLabel(label).first().fill(text);

/** Fields of the administrator's own company, past the screens. */
const company = async (page: Page, fields: string) =>
  (await ask(page, `{ viewer { company { id ${fields} } } }`)).viewer.company;
/**
 * Serves as path, id and result alike, so within one run it has to go on naming the same segment.
 */
const firstSegment = async (page: Page) =>
  (await company(page, "userSegments(limit: 1) { edges { node { id name excludedUserIds } } }"))
    .userSegments.edges[0].node;
/**
 * The mutation needs the membership's own id, which is not the user's id in the query.
 */
const employment = async (page: Page) => {
  const member = "companyMembership { id jobTitle worksite customFields }";
  return (await ask(page, `{ user(userId: "user-13") { ${member} } }`)).user.companyMembership;
};
const contacts = async (page: Page) =>
  (await company(page, "pointsOfContactPagination { edges { node { id firstName phone } } }"))
    .pointsOfContactPagination.edges;

const calendarId = "7d0c1f0e-5a0b-4c53-9d3e-2f6a4b8c1e57";
/**
 * The parent's id is fetched too, because the document is edited from the page of the folder that
 * holds it.
 */
const calendar = async (page: Page) =>
  (
    await ask(
      page,
      `{ companyDocument(companyDocumentId: "${calendarId}") { name description parent { id } } }`,
    )
  ).companyDocument;

/**
 * Gives undefined while there is no account, so it may only be asked after `path` has created one.
 */
const bankAccount = async (page: Page) =>
  (
    await ask(
      page,
      "{ viewer { mangopayUser { bankAccountsPagination { nodes { id ownerName IBAN } } } } }",
    )
  ).viewer.mangopayUser.bankAccountsPagination.nodes[0];

/**
 * One row of the first test. It is used in this order: `path`, `open`, `idOf`, `meanwhile`,
 * `change`, `save`, and finally `stored` against `expected`.
 */
interface Screen {
  /** Whose it is; an administrator's, if nobody is named. */
  account?: string;
  /**
   * A function may look up an id through the page first, or prepare data before the screen is
   * shown.
   */
  path: string | ((page: Page) => Promise<string>);
  /**
   * Needed where the form stands behind a menu, a row or a dialog.
   */
  open?: (page: Page) => Promise<unknown>;
  /** Somebody else's change to the same thing: a mutation, by the company's and the thing's id. */
  meanwhile: (companyId: string, id: string) => string;
  /**
   * Without it `meanwhile` receives an empty string as `id` and has to name its thing itself.
   */
  idOf?: (page: Page) => Promise<string>;
  /** Changed here: a field and its new text. */
  change: [string, string];
  save: string;
  stored: (page: Page) => Promise<unknown>;
  /**
   * Matched as a part of what is stored, so `stored` may return more fields than are listed here.
   */
  expected: object;
}

/**
 * The keys become the test titles. In each row `meanwhile` sets at least one field that the page
 * does not change, and `expected` asks for that one together with the page's own.
 */
const screens: Record<string, Screen> = {
  "a segment's settings": {
    path: async (page) => `/admin/segments/${(await firstSegment(page)).id}/settings`,
    idOf: async (page) => (await firstSegment(page)).id,
    // The mutation writes the name as well as the excluded user. The page saves later, so its
    // "AAA" must replace that name, while `user-13` must stay excluded although the open form
    // never heard of it.
    meanwhile: (companyId, id) =>
      `userSegmentUpdate(companyId: "${companyId}", userSegmentId: "${id}",
        input: { name: "Tous les bénéficiaires", selectionType: ALL, includedUserIds: [], excludedUserIds: ["user-13"],
          canAddUserAutomatically: true, canRemoveUserAutomatically: true }) { userSegment { id } }`,
    change: ["Name of the segment", "AAA"],
    save: "Save",
    stored: firstSegment,
    expected: { name: "AAA", excludedUserIds: ["user-13"] },
  },
  "a member's employment": {
    path: "/admin/users/user-13/company-data",
    idOf: async (page) => (await employment(page)).id,
    // Sends the worksite alone; the page then changes the job title, and both must be stored.
    meanwhile: (_companyId, id) =>
      `companyMembershipUpdate(companyMembershipId: "${id}",
        input: { worksite: "Brest" }) { companyMembership { id } }`,
    change: ["Job title", "Pilot"],
    save: "Save changes",
    stored: employment,
    expected: { jobTitle: "Pilot", worksite: "Brest" },
  },
  "the company's information": {
    path: "/admin/company",
    // Both changes fall within one address. The other sets "5 quai Neuf" in Lyon, the page changes
    // only the city to Brest, and the result must be "5 quai Neuf" in Brest. A form that sent its
    // whole old address would bring the former street back.
    meanwhile: (companyId) =>
      `companyUpdate(companyId: "${companyId}", input: { email: "new@lumen.example",
        address: { address1: "5 quai Neuf", zip: "69002", city: "Lyon", country: FR }
      }) { company { id } }`,
    change: ["City", "Brest"],
    save: "Save changes",
    stored: (page) => company(page, "email address { address1 city }"),
    expected: {
      email: "new@lumen.example",
      address: { address1: "5 quai Neuf", city: "Brest" },
    },
  },
  "the company's look": {
    path: "/admin/company/customization",
    // Two mutations in one request, which GraphQL carries out one after the other. They set the
    // colour and the second half of the greeting, while the page changes the first half.
    meanwhile: (companyId) =>
      `companyUpdate(companyId: "${companyId}", input: { color: "#212A85" }) { company { id } }
      homeCustomisationUpdateMessage(companyId: "${companyId}",
        input: { welcomeMessageAppend: "Tout est là" }) { homeCustomisation { id } }`,
    change: ["Welcome", "Salut"],
    save: "Save",
    stored: async (page) =>
      (
        await company(
          page,
          `featureConfig { identityCustomisation { colorPrimary }
            homeCustomisation { welcomeMessagePrepend welcomeMessageAppend } }`,
        )
      ).featureConfig,
    expected: {
      identityCustomisation: { colorPrimary: "#212A85" },
      homeCustomisation: { welcomeMessagePrepend: "Salut", welcomeMessageAppend: "Tout est là" },
    },
  },
  "a post": {
    path: "/admin/feed/update/publication-run",
    // The description is the part that must survive; the title sent here gives way to the one
    // typed in the page.
    meanwhile: () =>
      `publicationEdit(publicationId: "publication-run", input: { title: "Qui court le relais inter-entreprises ?",
        descriptionHTML: "<p>On Sunday</p>", selectionMode: ALL, usersArgsFilter: {} }) {
        publication { id } }`,
    change: ["Title", "Running"],
    save: "Update publication",
    stored: async (page) =>
      (
        await ask(
          page,
          '{ publication(publicationId: "publication-run") { title descriptionHTML } }',
        )
      ).publication,
    expected: { title: "Running", descriptionHTML: "<p>On Sunday</p>" },
  },
  "a document": {
    path: async (page) => `/admin/relation/documents/${(await calendar(page)).parent.id}`,
    open: async (page) => {
      // Finds the document by the start of its old name, which works because the form is opened
      // before anything is renamed.
      await page.getByRole("button", { name: /^Actions on Calendrier/ }).click();
      await page.getByRole("menuitem", { name: "Edit the document" }).click();
    },
    meanwhile: () =>
      `companyDocumentUpdate(companyDocumentId: "${calendarId}",
        input: { name: "Calendrier des congés.pdf", description: "Of 2027" }) { companyDocument { id } }`,
    change: ["Name", "Calendar"],
    save: "Edit",
    stored: calendar,
    expected: { name: "Calendar", description: "Of 2027" },
  },
  "a contact": {
    path: "/admin/company/contacts",
    open: async (page) => {
      // Takes the first row, while `idOf` and `stored` take the first edge of the query, so screen
      // and API have to list the contacts in the same order.
      await page
        .getByRole("button", { name: /^Actions for/ })
        .first()
        .click();
      await page.getByRole("menuitem", { name: "Edit" }).click();
    },
    idOf: async (page) => (await contacts(page))[0].node.id,
    meanwhile: (_companyId, id) =>
      `pointOfContactUpdate(pointOfContactId: "${id}", input: { firstName: "Nadia",
        lastName: "Benali", jobTitle: "Trésorière", email: "nadia@lumen.example", phone: "0611223344"
      }) { pointOfContact { id } }`,
    change: ["First name", "Ana"],
    save: "Save",
    stored: async (page) => (await contacts(page))[0].node,
    expected: { firstName: "Ana", phone: "0611223344" },
  },
  "one's own address": {
    path: "/account",
    // `user-2` has to be the account behind the administrator's session, because `stored` reads
    // the address through `viewer`.
    meanwhile: () =>
      `userUpdate(userId: "user-2", input: { billingAddress: {
        address1: "5 quai Neuf", zip: "69002", city: "Lyon", country: FR } }) { user { id } }`,
    change: ["City", "Brest"],
    save: "Save your changes",
    stored: async (page) =>
      (await ask(page, "{ viewer { billingAddress { address1 city } } }")).viewer.billingAddress,
    expected: { address1: "5 quai Neuf", city: "Brest" },
  },
  "one's own bank account": {
    // Creates the account before giving its address, so `idOf` finds one afterwards and the form
    // opens with values to change.
    path: async (page) => {
      await ask(
        page,
        `mutation { mangopayBankAccountCreate(userId: "user-2", input: { ownerName: "Ana Petit",
          IBAN: "FR7630006000011234567890189", type: IBAN }) { mangopayBankAccount { id } } }`,
      );
      return "/account/bank-account";
    },
    idOf: async (page) => (await bankAccount(page)).id,
    // Changes the owner's name and sends the IBAN as it was. The page then changes only the IBAN,
    // typed in groups of four and expected back without the blanks.
    meanwhile: (_companyId, id) =>
      `mangopayBankAccountUpdate(mangopayBankAccountId: "${id}", input: { ownerName: "Ana Lin",
        IBAN: "FR7630006000011234567890189" }) { mangopayBankAccount { id } }`,
    change: ["IBAN", "DE89 3704 0044 0532 0130 00"],
    save: "Save information",
    stored: bankAccount,
    expected: { ownerName: "Ana Lin", IBAN: "DE89370400440532013000" },
  },
  "a beneficiary": {
    account: "employee",
    path: "/account/beneficiaries",
    open: (page) => page.getByRole("button", { name: /^Léa/ }).click(),
    meanwhile: () =>
      `beneficiaryUpdate(beneficiaryId: "beneficiary-lea", input: { firstName: "Léa",
        lastName: "Petit", birthDate: "2018-11-20", proofIds: ["scan-acte-de-naissance-léa"]
      }) { beneficiary { id } }`,
    change: ["First name", "Lia"],
    save: "Save Changes",
    // Picked by id and not by position, as the list may hold other beneficiaries.
    stored: async (page) =>
      (
        await ask(
          page,
          "{ viewer { beneficiariesPagination { nodes { id firstName lastName } } } }",
        )
      ).viewer.beneficiariesPagination.nodes.find(
        ({ id }: { id: string }) => id === "beneficiary-lea",
      ),
    expected: { firstName: "Lia", lastName: "Petit" },
  },
};

test.each(Object.entries(screens))(
  "%s: what somebody else saves meanwhile stays",
  async (_what, { account = "admin", path, open, idOf, meanwhile, change, save, ...screen }) =>
    visit(
      "/home",
      async (page) => {
        // The visit starts at `/home` because a `path` function needs a signed-in page to ask
        // through. The result is joined to the current address, since `goto` is given a full one.
        await page.goto(
          new URL(typeof path === "string" ? path : await path(page), page.url()).href,
        );
        await open?.(page);
        const field = page.getByRole("textbox", { name: change[0] }).first();
        // The form must be there with its old values before the other change is made. Opened
        // later, it would load the new values, and the test would prove nothing.
        await field.waitFor();
        // No further fields are wanted, as `company` asks for the id anyway.
        const { id } = await company(page, "");
        await ask(page, `mutation { ${meanwhile(id, (await idOf?.(page)) ?? "")} }`);
        await field.fill(change[1]);
        // Another form may stand above it.
        await page.getByRole("button", { name: save, exact: true }).last().click({ delay: 80 });
        // The click returns before the save has ended, so the stored state is asked for until it
        // fits.
        await expect.poll(() => screen.stored(page)).toMatchObject(screen.expected);
      },
      await signedInAs(account),
    ),
);

/**
 * One row of the second test, saved twice: first with `fields`, when the answer is lost, then with
 * `correct` in place of one of them.
 */
interface Creation {
  path: string;
  /**
   * Pressed in turn. If there are any, the form is looked for in a dialog, otherwise in the page
   * itself.
   */
  open?: string[];
  fields: Record<string, string>;
  save: string;
  /**
   * The operation whose answer is to be lost; it has to be the one that creates the thing.
   */
  operation: string;
  /** A field that is corrected after the answer was lost. */
  correct: [string, string];
  stored: (page: Page) => Promise<unknown>;
  /**
   * Compared exactly, unlike in `Screen`, so that a duplicate makes the test fail.
   */
  expected: unknown;
}

/**
 * Each `stored` looks widely enough to find the first version as well as the corrected one, so a
 * leftover from the first save would appear as a second entry.
 */
const creations: Record<string, Creation> = {
  "a segment": {
    path: "/admin/segments/create",
    fields: { "Name of the segment": "Climbers" },
    save: "Create",
    operation: "SegmentCreateView",
    correct: ["Name of the segment", "Climbing"],
    // "Climb" matches both names: two segments would give "Climbers" and "Climbing" where only the
    // latter may be.
    stored: async (page) =>
      (
        await company(page, 'userSegments(search: "Climb") { edges { node { name } } }')
      ).userSegments.edges.map((edge: { node: { name: string } }) => edge.node.name),
    expected: ["Climbing"],
  },
  "an allowance": {
    path: "/admin/subventions/funnel",
    fields: { "Benefit Name": "Climbers" },
    save: "Continue",
    operation: "SubventionCreationStepCreate",
    correct: ["Benefit Name", "Climbing"],
    stored: async (page) =>
      (
        await company(
          page,
          'subventionPagination(filter: { name: { search: "Climb" } }) { edges { node { name } } }',
        )
      ).subventionPagination.edges,
    expected: [{ node: { name: "Climbing" } }],
  },
  "a contact": {
    path: "/admin/company/contacts",
    open: ["Add a contact"],
    fields: {
      "First name": "Ana",
      "Last name": "Zola",
      "Job title": "Pilot",
      "Email address": "ana@lumen.example",
    },
    save: "Save",
    operation: "AdminContactActionCreate",
    correct: ["First name", "Anna"],
    // "An" is the start of both "Ana" and "Anna", so an uncorrected first contact would be listed
    // too.
    stored: async (page) =>
      (await contacts(page))
        .map((edge: { node: { firstName: string } }) => edge.node.firstName)
        .filter((name: string) => name.startsWith("An")),
    expected: ["Anna"],
  },
  "a member": {
    path: "/admin/users",
    open: ["Add / Update", "Add user"],
    fields: {
      "First name": "Zoé",
      "Last name": "Zimmer",
      "Email (login)": "zoe.zimmer@lumen.example",
    },
    save: "Create user",
    operation: "CreateUser",
    correct: ["Email (login)", "z.zimmer@lumen.example"],
    // Searches by the last name, which stays the same while the email is corrected.
    stored: async (page) =>
      (
        await company(
          page,
          `membershipsPagination(filter: { user: { search: "Zimmer" } }) {
            edges { node { user { email } } } }`,
        )
      ).membershipsPagination.edges.map(
        (edge: { node: { user: { email: string } } }) => edge.node.user.email,
      ),
    expected: ["z.zimmer@lumen.example"],
  },
  "a connector": {
    path: "/admin/integrations/create/LUCCA",
    open: ["Connect to Lucca"],
    fields: { Domain: "demo.software.net", "API Key": "1b4e28ba-2fa1-11d2-883f-0016d3cca427" },
    save: "Submit",
    operation: "UserIntegrationConnectorLuccaCreateFormConnectorCreate",
    correct: ["Domain", "lumen.software.net"],
    // The domain is asked for on one type of credentials only. Connectors of other types yield
    // undefined here and are filtered out.
    stored: async (page) =>
      (
        await company(
          page,
          `featureConfig { userIntegration { connectorsPagination { edges { node { credentials {
            ... on UserIntegrationLuccaCredentials { domain } } } } } } }`,
        )
      ).featureConfig.userIntegration.connectorsPagination.edges
        .map((edge: { node: { credentials: { domain?: string } } }) => edge.node.credentials.domain)
        .filter(Boolean),
    expected: ["lumen.software.net"],
  },
};

test.each(Object.entries(creations))(
  "%s that is corrected after its answer was lost is there once",
  async (_what, { path, open = [], fields, save, operation, correct, stored, expected }) =>
    visit(
      path,
      async (page) => {
        // A step may be a button or an entry of the menu that the step before has opened, so both
        // roles are accepted.
        for (const name of open)
          await page
            .getByRole("button", { name, exact: true })
            .or(page.getByRole("menuitem", { name, exact: true }))
            .click();
        // Keeps the search within the dialog, where there is one, so that fields of the same name
        // behind it are not filled.
        const place = open.length ? page.getByRole("dialog") : page;
        const fill = (label: string, text: string) =>
          place.getByRole("textbox", { name: label }).fill(text);
        for (const [label, text] of Object.entries(fields)) await fill(label, text);
        // Must be in place before the press, or the first answer would get through.
        await loseAnswer(page, operation);
        await press(page, save);
        // The error has to be on screen before the correction; otherwise the new text could still
        // slip into the first save.
        await page
          .getByText(/error occurred/i)
          .first()
          .waitFor();
        await fill(...correct);
        // The thing may already exist although the page reported an error, so this press has to
        // correct it and not create another.
        await press(page, save);
        await expect.poll(() => stored(page)).toEqual(expected);
        // The old error must leave the page as well, or a successful save would still look like a
        // failure.
        await page
          .getByText(/error occurred/i)
          .first()
          .waitFor({ state: "detached" });
      },
      await signedInAs("admin"),
    ),
);

test("a member's data asks for what is missing, and for nothing else", async () =>
  visit(
    "/admin/users/user-13/personal-data",
    async (page) => {
      const saved = page.getByText("Changes saved successfully").first();
      const missing = page.getByText("This field is required");
      await page.getByText("The shipping address is different").click();
      // The fields of the second address come after the first one's, hence the last city.
      await page.getByLabel("City").last().fill("Brest");
      await page.getByLabel("Date of birth").fill("");
      await press(page, "Save changes");
      // Waits for exactly four notices, so a field that is asked for needlessly fails the test
      // just as a forgotten one does.
      await expect.poll(() => missing.count()).toBe(4);
      expect(await saved.count()).toBe(0);
      // A second click takes the separate address back. Its empty fields may no longer hold up the
      // save, and only the date has to be filled in again.
      await page.getByText("The shipping address is different").click();
      await page.getByLabel("Date of birth").fill("01/02/1990");
      await press(page, "Save changes");
      await saved.waitFor();
    },
    await signedInAs("admin"),
  ));

test("a greeting stays unsaved, and can be saved, when the logo is deleted meanwhile", async () =>
  visit(
    "/admin/company/customization",
    async (page) => {
      const save = page.getByRole("button", { name: "Save", exact: true });
      await page.getByPlaceholder("Welcome").fill("Salut");
      // Deleting the logo takes effect at once, without Save, while the greeting typed before is
      // still waiting.
      await press(page, "Delete");
      await page.getByText("Your logo has been removed").waitFor();
      await page.getByRole("button", { name: "Delete" }).waitFor({ state: "detached" });
      await page.getByRole("link", { name: "Information" }).click();
      // This button belongs to the question that is asked on leaving, so pressing it shows that
      // the greeting still counts as unsaved. It also keeps the page open.
      await press(page, "Cancel");
      // Makes the saving of the greeting fail once, while a colour is changed along with it.
      // Nothing is typed again before the second press, so the form has to keep what was not
      // saved.
      await control({ fail: { operation: "CompanyHomeMessageUpdate", code: "default" } });
      await press(page, "#FFB700");
      await save.click();
      await page.getByText("An unexpected error occurred").waitFor();
      await save.click();
      await page.getByText("Your changes have been saved").waitFor();
      // A disabled button means that the form sees nothing left to save.
      await expect.poll(() => save.isDisabled()).toBe(true);
    },
    await signedInAs("admin"),
  ));

test("pressed twice, one member is created, and the next form finds nothing wrong", async () =>
  visit(
    "/admin/users",
    async (page) => {
      await press(page, "Add / Update");
      await page.getByRole("menuitem", { name: "Add user" }).click();
      await write(page, /^First name/, "Zoé");
      await write(page, /^Last name/, "Zimmer");
      await write(page, "Email (login)", "zoe.zimmer@lumen.example");
      // With this option the form is offered again after a creation, which is what the second
      // press needs.
      await page.getByText("Keep open to").click();
      await press(page, "Create user");
      // The second press follows as soon as the next form is there.
      await page.evaluate(async () => {
        // Looked up afresh each time, since the form may be replaced between two frames.
        const form = () => document.querySelector<HTMLFormElement>("#create-user");
        // Checks once per frame until the first input is empty, the sign of the next form, and
        // then clicks from within the page. A click sent from the test would arrive later and
        // could miss the moment.
        while (form()?.querySelector("input")?.value)
          await new Promise((resolve) => requestAnimationFrame(resolve));
        form()?.querySelector<HTMLElement>("[type=submit]")?.click();
      });
      await page.getByText("was added to your users").waitFor();
      // The second press meets an empty form; it must not make the form complain about fields that
      // nobody has had time to fill.
      expect(await page.getByText(/^The field/).count()).toBe(0);
    },
    await signedInAs("admin"),
  ));

test("what is typed while a contact is being added stays, and corrects it", async () =>
  visit(
    "/admin/company/contacts",
    async (page) => {
      await press(page, "Add a contact");
      // Borrows the values of the table's row, so the expectation with `stored` below fits the
      // same contact.
      for (const [label, text] of Object.entries(creations["a contact"]!.fields))
        await write(page, label, text);
      // Set up before Save, as the answer can only be held if somebody is already waiting for it.
      const answer = await holdAnswer(page, "AdminContactActionCreate");
      await press(page, "Save");
      await answer.done;
      // Typed between the request and its answer. When the answer is let go, it must not put "Ana"
      // back into the field.
      await write(page, "First name", "Anna");
      answer.letGo();
      await page.getByText("Contact added").waitFor();
      // The contact exists by now, so this save has to change it: the API must list "Anna" alone,
      // without an "Ana" beside her.
      await press(page, "Save");
      await expect.poll(() => creations["a contact"]!.stored(page)).toEqual(["Anna"]);
      // The form may close only now, when nothing typed is left unsaved.
      await page.getByLabel("First name").waitFor({ state: "detached" });
    },
    await signedInAs("admin"),
  ));
