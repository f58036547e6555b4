import type { UsersArgsFilter } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { Database } from "../database";
import { personTest } from "../people/members";
import type { UserRecord } from "../people/records";
import type { AudienceRecord } from "./records";

type Moment = Pick<Context, "db" | "now">;

/** A company and those below it: whom its administrators may address. */
export const companiesWithin = (db: Database, companyId: string): Set<string> => {
  const found = new Set([companyId]);
  // Companies join the set while it is walked, so that the whole tree is.
  for (const id of found)
    for (const below of db.companies.where(({ parentId }) => parentId === id)) found.add(below.id);
  return found;
};

/** Tells who of a company, and of those below it, matches a filter. */
export const audienceTest = (
  { db, now }: Moment,
  companyId: string,
  filter: UsersArgsFilter | null | undefined,
): ((user: UserRecord) => boolean) => {
  const companies = companiesWithin(db, companyId);
  const isMeant = personTest(db, now(), filter);
  return (user) => user.companyId !== null && companies.has(user.companyId) && isMeant(user);
};

/** The people of a company, and of those below it, who match a filter. */
export const peopleMatching = (
  moment: Moment,
  companyId: string,
  filter: UsersArgsFilter | null | undefined,
): UserRecord[] => moment.db.users.where(audienceTest(moment, companyId, filter));

/** The people of a stored audience: those of today, or of the day when it was frozen. */
export const peopleOf = (moment: Moment, audience: AudienceRecord): UserRecord[] =>
  audience.frozenUserIds?.flatMap((id) => moment.db.users.get(id) ?? []) ??
  peopleMatching(moment, audience.companyId, audience.query);

/** Whether something is meant for a person. What was given no audience is for the whole company. */
export const isInAudience = (
  moment: Moment,
  user: UserRecord,
  companyId: string,
  audience: AudienceRecord | undefined,
): boolean => audienceTest(moment, companyId, audience?.query)(user);
