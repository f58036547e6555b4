/*
 * Brings the domains together in one array and merges the named things they add. The array's order
 * carries meaning: a domain whose seed reads the records of another has to stand after it.
 * `joined` takes one record for each domain, passes over those that are undefined, and stops at a
 * name that two of them share.
 */
import { allowances } from "./allowances/domain";
import { articles } from "./articles/domain";
import { catalog } from "./catalog/domain";
import { contacts } from "./contacts/domain";
import { documents } from "./documents/domain";
import { events } from "./events/domain";
import { family } from "./family/domain";
import { files } from "./files/domain";
import { highlights } from "./highlights/domain";
import { imports } from "./imports/domain";
import { integrations } from "./integrations/domain";
import { likes } from "./likes/domain";
import { newsletters } from "./newsletters/domain";
import { notifications } from "./notifications/domain";
import { people } from "./people/domain";
import { publications } from "./publications/domain";
import { questions } from "./questions/domain";
import { reimbursements } from "./reimbursements/domain";
import { reports } from "./reports/domain";
import { shopping } from "./shopping/domain";
import { targeting } from "./targeting/domain";
import { wallet } from "./wallet/domain";
import type { Domain } from "./domain";

/** Every domain, in the order in which their tables are filled. */
export const domains: Domain[] = [
  people,
  catalog,
  files,
  allowances,
  shopping,
  wallet,
  family,
  reimbursements,
  targeting,
  likes,
  events,
  articles,
  documents,
  contacts,
  // After all that posts tell of.
  publications,
  // After all that can be pinned.
  highlights,
  newsletters,
  questions,
  imports,
  integrations,
  reports,
  notifications,
];

/** One table from what each domain adds, each name once. */
export const joined = <Item>(parts: (Record<string, Item> | undefined)[]): Record<string, Item> => {
  // Throwing on a second use keeps a later domain from silently replacing what an earlier one
  // added.
  const all: Record<string, Item> = {};
  for (const [name, item] of parts.flatMap((part) => Object.entries(part ?? {}))) {
    // Looks at own names only, so an entry called `toString` does not count as taken through the
    // prototype.
    if (Object.hasOwn(all, name)) throw new Error(`${name} is registered twice`);
    all[name] = item;
  }
  return all;
};
