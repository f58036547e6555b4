import type { Database } from "../../database";
import type { Uploads } from "../../files/uploads";
import { toAddress } from "../../people/addresses";
import { demoCompanyId, otherCompanyId } from "../../people/companies";
import { createRandom, type Random } from "../../random";
import { seedOrders } from "./history";

const streets = ["12 rue des Capucins", "5 place Carnot", "48 cours Gambetta", "9 rue Mercière"];

/** The demo employee has none: the first purchase leads past the form for it. */
const seedAddresses = (db: Database, random: Random) => {
  for (const user of db.users.all()) {
    const isDemo = user.email.endsWith("@demo.example");
    if (user.email === "employee@demo.example" || (!isDemo && random.next() < 0.3)) continue;
    const place = { address1: random.pick(streets), zip: "69002", city: "Lyon", country: "FR" };
    user.billingAddress = toAddress(`billing-${user.id}`, place);
  }
};

/** What companies have deposited, in cents. The last one can pay almost nothing of what it gives. */
const balances = [
  [demoCompanyId, 4_800_000],
  ["company-lumen-logistique", 900_000],
  ["company-lumen-energies", 650_000],
  [otherCompanyId, 2000],
] as const;

/** How many days ago the demo accounts ordered something. */
const histories: Record<string, number[]> = {
  employee: [
    0.01, 2, 2.1, 6, 11, 19, 26, 34, 48, 63, 70, 88, 101, 119, 140, 162, 190, 215, 240, 266, 300,
    330, 365,
  ],
  admin: [4, 37, 90],
  suspended: [15, 80, 200],
};

/** Addresses, the companies' deposits, and what the demo accounts have bought so far. */
export const seedShopping = (db: Database, now: Date, uploads: Uploads): void => {
  const random = createRandom(5110);
  seedAddresses(db, random);
  for (const [id, amount] of balances)
    db.companyBalances.insert({ __typename: "CompanyBalance", id, amount });

  for (const [name, daysAgo] of Object.entries(histories)) {
    const user = db.users.find(({ email }) => email === `${name}@demo.example`);
    if (!user) throw new Error(`no demo account ${name}`);
    user.appdragOrdersCount = name === "admin" ? 0 : 2;
    seedOrders({ db, uploads }, user, daysAgo, now, random);
  }
};
