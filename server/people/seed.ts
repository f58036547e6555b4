/*
 * Fills the tables with roles, companies, pictures and people for a demo. One hire function, made
 * by createHire, adds a membership and a user per call and numbers them with a shared counter. All
 * random values come from one generator, so the order of calls and draws decides who gets which id
 * and which data. Named accounts come first, then unusual names, then the crowd, then the accounts
 * with extra steps, and invitations last.
 */
import type { Database } from "../database";
import { fold } from "../query/text";
import { createRandom, type Random } from "../random";
import { companiesSince, demoCompanyId, otherCompanyId, youngCompanyId } from "./companies";
import { seedInvitations } from "./invitations/seed";
import { firstNames, lastNames, unusualNames } from "./names";
import { demoPasswordHash } from "./password";
import { roles } from "./permissions";
import type { MembershipRecord, UserRecord } from "./records";

const day = 24 * 60 * 60 * 1000;

/**
 * Repeated entries weigh more: CDI fills three of the seven places.
 */
const contracts = ["CDI", "CDI", "CDI", "CDD", "Alternance", "Stage", "Intérim"];
const jobTitles = [
  "Acheteuse ou acheteur",
  "Assistance de direction",
  "Chargé de clientèle",
  "Cheffe de projet",
  "Comptable",
  "Conducteur de travaux",
  "Designer produit",
  "Développeuse",
  "Juriste",
  "Magasinier",
  "Responsable d’équipe",
  "Technicienne de maintenance",
];
const services = ["Finance", "Logistique", "Marketing", "Production", "Ressources humaines"];
const worksites = ["Lyon Confluence", "Lyon Part-Dieu", "Grenoble", "Paris", "Télétravail"];
/**
 * FR holds five of the fifteen places, about a third.
 */
const nationalities = [
  "FR",
  "FR",
  "FR",
  "FR",
  "FR",
  "BE",
  "DE",
  "ES",
  "IT",
  "MA",
  "PL",
  "PT",
  "SN",
  "TN",
  "VN",
];

/**
 * Names are required because the mail address is built from them. Any other field given here
 * replaces the default of createHire.
 */
type Person = Partial<Omit<UserRecord, "id" | "__typename">> & {
  firstName: string;
  lastName: string;
};
type Membership = Partial<Omit<MembershipRecord, "id" | "__typename">>;

/** One person with all that belongs to them, added to the tables. */
const createHire = (db: Database, now: Date, { next, between, pick }: Random) => {
  const ago = (days: number) => new Date(now.getTime() - days * day);
  // Lives as long as the returned function, so ids run on across companies. An account added in
  // the middle shifts the ids of those after it.
  let count = 0;

  return (companyId: string | null, person: Person, membership: Membership = {}) => {
    count += 1;
    const id = `user-${count}`;
    const daysHere = between(20, 4000);
    // The account is at most as old as the time in the company: 3000 days there and a draw of 500
    // give 500, while 100 days and the same draw give 100.
    const createdAt = ago(Math.min(daysHere, between(20, 900))).toISOString();
    // Read from the draft, since the record does not exist yet. It decides below on first login,
    // accepted terms, newsletter choices and password.
    const isActive = (person.status ?? "ACTIVATED") === "ACTIVATED";
    const hasAvatar = next() < 0.6;
    // The company id without its prefix becomes the mail domain; people without a company get a
    // fixed one.
    const site = companyId?.replace("company-", "") ?? "plenvo";
    // Runs of characters other than a to z and the dot become one hyphen, and the result is cut to
    // 40 characters.
    const local = fold(`${person.firstName}.${person.lastName}`)
      .replace(/[^a-z.]+/g, "-")
      .slice(0, 40);

    if (hasAvatar) {
      const path = `/api/pictures/avatars/${id}.svg`;
      addPicture(db, `avatar-${id}`, { path, type: "USER_AVATAR", companyId, createdAt });
    }
    // The membership's own values are spread last and win over the defaults. The roleIds follow
    // from its role unless it brings its own, as the superadmin's does.
    db.memberships.insert({
      __typename: "CompanyMembership",
      id: `membership-${count}`,
      userId: id,
      companyId,
      role: "MEMBER",
      roleIds: [membership.role === "ADMIN" ? "role-admin" : "role-employee"],
      contract: pick(contracts),
      jobTitle: pick(jobTitles),
      worksite: pick(worksites),
      joinedAt: ago(daysHere).toISOString().slice(0, 10),
      leftAt: null,
      customFields: { service: pick(services), teleworkDays: between(0, 4) },
      deactivatedAt: null,
      ...membership,
    });
    // The person's values are spread last, so a given email or preferences object replaces the
    // built one entirely. In the built address, hyphens and dots at the ends are cut off: "-.-"
    // leaves nothing and becomes "membre". The counter keeps people of the same name apart. Phone
    // numbers are padded to eight digits, so 4217 gives +33600004217. Newsletter draws happen for
    // activated people alone, so a changed status also shifts the draws that follow.
    db.users.insert({
      __typename: "User",
      id,
      companyId,
      membershipId: `membership-${count}`,
      email: `${local.replace(/^[-.]+|[-.]+$/g, "") || "membre"}.${count}@${site}.example`,
      contactEmail: null,
      phone: next() < 0.7 ? `+336${String(between(0, 99_999_999)).padStart(8, "0")}` : null,
      birthdate: ago(between(20 * 365, 62 * 365))
        .toISOString()
        .slice(0, 10),
      nationality: pick(nationalities),
      avatarId: hasAvatar ? `avatar-${id}` : null,
      role: "USER",
      status: "ACTIVATED",
      createdAt,
      updatedAt: createdAt,
      firstLoginAt: isActive ? createdAt : null,
      termsAcceptedAt: isActive ? createdAt : null,
      isSSOEnabled: false,
      isTwoFactorEnabled: false,
      sorewardsUser: null,
      preferences: {
        id: `preferences-${count}`,
        properties: {
          language: null,
          newsletters: isActive
            ? { global: next() < 0.7, company: true, partner: next() < 0.4 }
            : { global: null, company: null, partner: null },
          pushNotifications: { global: null },
        },
      },
      billingAddress: null,
      shippingAddress: null,
      appdragOrdersCount: 0,
      passwordHash: isActive ? demoPasswordHash() : undefined,
      ...person,
    });
  };
};

interface PictureDraft {
  path: string;
  type: string;
  companyId: string | null;
  createdAt: string;
}

/**
 * A picture needs two records: the file with its path and owner company, and the picture that
 * points to it through fileId. Both ids derive from the one given, which must therefore be unique.
 */
const addPicture = (db: Database, id: string, draft: PictureDraft) => {
  db.files.insert({
    __typename: "File",
    id: `file-${id}`,
    originalName: `${id}.svg`,
    mimetype: "image/svg+xml",
    size: 1024,
    updatedAt: draft.createdAt,
    deletedAt: null,
    ...draft,
  });
  db.pictures.insert({
    __typename: "Picture",
    id,
    fileId: `file-${id}`,
    hash: null,
    width: 256,
    height: 256,
  });
};

/** The accounts named in the README, one for each kind of visitor. */
const demoAccounts = (hire: ReturnType<typeof createHire>, now: Date) => {
  const demo = (name: string) => `${name}@demo.example`;
  hire(demoCompanyId, { email: demo("employee"), firstName: "Camille", lastName: "Rousseau" });
  hire(
    demoCompanyId,
    { email: demo("admin"), firstName: "Nadia", lastName: "Benali" },
    { role: "ADMIN" },
  );
  // Activated, but with the traces of a first visit taken away again: createHire would otherwise
  // fill in the login, the terms and the newsletter choices.
  hire(demoCompanyId, {
    email: demo("new"),
    firstName: "Hugo",
    lastName: "Lefèvre",
    firstLoginAt: null,
    termsAcceptedAt: null,
    preferences: {
      id: "preferences-new",
      properties: {
        language: null,
        newsletters: { global: null, company: null, partner: null },
        pushNotifications: { global: null },
      },
    },
  });
  // The suspension lies on the membership; the user's own status stays ACTIVATED.
  const deactivatedAt = new Date(now.getTime() - 12 * day).toISOString();
  hire(
    demoCompanyId,
    { email: demo("suspended"), firstName: "Inès", lastName: "Moreau" },
    { deactivatedAt },
  );
  // Belongs to no company but still gets a membership. Its roleIds are given, because the default
  // for a member would be role-employee.
  hire(
    null,
    { email: demo("superadmin"), firstName: "Olivier", lastName: "Garnier", role: "SUPERADMIN" },
    { roleIds: ["role-platform"], contract: null, jobTitle: null, worksite: null },
  );
  hire(
    otherCompanyId,
    { email: demo("other-company"), firstName: "Élise", lastName: "Meyer" },
    { role: "ADMIN" },
  );
};

/** Accounts that meet one more step on their way in. */
const accountsWithSteps = (hire: ReturnType<typeof createHire>) => {
  hire(demoCompanyId, {
    email: "two-factor@demo.example",
    firstName: "Mehdi",
    lastName: "Haddad",
    isTwoFactorEnabled: true,
  });
  hire(demoCompanyId, {
    email: "new-address@demo.example",
    firstName: "Sofia",
    lastName: "Almeida",
    isAtNewAddress: true,
  });
  // Not activated, so createHire leaves out the password hash, the first login and the accepted
  // terms.
  hire(demoCompanyId, {
    email: "invited@demo.example",
    firstName: "Louise",
    lastName: "Perrin",
    status: "INVITED",
  });
};

/** The group's companies and their people: some 400 where the demo accounts work, fewer elsewhere. */
export const seedPeople = (db: Database, now: Date): void => {
  const random = createRandom(2024);
  const hire = createHire(db, now, random);
  // Accounts are at most 900 days old, so the 1200 days put the logos before any account's
  // creation.
  const since = new Date(now.getTime() - 1200 * day).toISOString();

  // Each role is copied, which keeps the shared list apart from the records in the table.
  for (const role of roles) db.roles.insert({ ...role });
  for (const company of companiesSince(since)) {
    db.companies.insert(company);
    const path = `/api/pictures/logos/${company.slug}.svg`;
    const logo = { path, type: "COMPANY_LOGO", companyId: company.id, createdAt: since };
    addPicture(db, `logo-${company.slug}`, logo);
  }

  demoAccounts(hire, now);
  for (const [firstName, lastName] of unusualNames) hire(demoCompanyId, { firstName, lastName });
  // Matched by position with the companies in the table, so their order matters. A company past
  // the fourth gets nobody from this loop.
  const sizes = [390, 45, 30, 25];
  for (const [index, company] of db.companies.all().entries()) {
    for (let left = sizes[index] ?? 0; left > 0; left -= 1) {
      const draw = random.next();
      // One draw decides: below 0.82 is activated, from there to 0.93 invited, and the remaining 7
      // percent created.
      const status = draw < 0.82 ? "ACTIVATED" : draw < 0.93 ? "INVITED" : "CREATED";
      const person = {
        firstName: random.pick(firstNames),
        lastName: random.pick(lastNames),
        status,
      } as const;
      const deactivatedAt =
        random.next() < 0.04 ? new Date(now.getTime() - 40 * day).toISOString() : null;
      // Counting down makes the last person hired, at left 1, the administrator of the company.
      hire(company.id, person, { deactivatedAt, role: left === 1 ? "ADMIN" : "MEMBER" });
    }
  }
  // Hired after the crowd, so adding an account here leaves the ids and draws of the crowd as they
  // are.
  accountsWithSteps(hire);
  hire(
    youngCompanyId,
    { email: "new-company@demo.example", firstName: "Jade", lastName: "Marchand" },
    { role: "ADMIN" },
  );
  seedInvitations(db, now);
};
