import type { Database } from "../database";
import type { UserRecord } from "../people/records";

/** Finds people by what a file calls them. Thousands of rows ask, so nobody is searched for twice. */
export const peopleIndex = (db: Database, companyId: string, uidField: string) => {
  const byEmail = new Map(db.users.all().map((user) => [user.email.toLowerCase(), user]));
  const byKey = new Map<string, UserRecord>();
  const shared = new Set<string>();
  if (uidField !== "id" && uidField !== "email")
    for (const { userId, customFields } of db.memberships.where(
      (membership) => membership.companyId === companyId,
    )) {
      const user = db.users.get(userId);
      const key = customFields[uidField];
      if (!user || (typeof key !== "string" && typeof key !== "number")) continue;
      if (byKey.has(String(key))) shared.add(String(key));
      byKey.set(String(key), user);
    }
  const holders = new Map([...byEmail].map(([email, { id }]) => [email, id]));

  return {
    /** Several people have been given the same identifier: nobody knows whom a row means. */
    isShared: (uid: string): boolean => shared.has(uid),
    find: (uid: string): UserRecord | undefined => {
      if (uidField === "email") return byEmail.get(uid.toLowerCase());
      return uidField === "id" ? db.users.get(uid) : byKey.get(uid);
    },
    /** False when somebody signs in with the address, or will by an earlier row. */
    claimEmail: (email: string, userId: string): boolean => {
      const wanted = email.toLowerCase();
      const holder = holders.get(wanted);
      if (holder === undefined) holders.set(wanted, userId);
      return holder === undefined || holder === userId;
    },
  };
};
