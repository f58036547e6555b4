/*
 * Fills the demo company's import history with finished, cancelled and failed records, dated
 * backwards from the given time. Users and memberships must be in the database first, since admins
 * and members are read from it to build the records. It inserts import records and changes no
 * people.
 */
import type { ImportStatus, ImportType } from "../../core/graphql/types.generated";
import type { Database } from "../database";
import { demoCompanyId } from "../people/companies";
import type { UserRecord } from "../people/records";
import { emptyRecap, type ImportRecap } from "./recap";

const day = 24 * 60 * 60 * 1000;

const personOf = ({ email, firstName, lastName }: UserRecord, index: number) => ({
  rowIndex: index + 1,
  email,
  firstName,
  lastName,
});

/** How the demo company has kept its people so far: once a month, and twice by mistake. */
export const seedImports = (db: Database, now: Date): void => {
  const admins = db.users.where(
    ({ companyId, membershipId }) =>
      companyId === demoCompanyId && db.memberships.get(membershipId)?.role === "ADMIN",
  );
  const members = db.users.where(({ companyId }) => companyId === demoCompanyId).slice(20);
  // People are taken by position, so month 11 lists members 132 to 135 and numbers them as rows 1
  // to 4. Past the end of the list the slice is just shorter.
  const arrivals = (from: number, count: number) => members.slice(from, from + count).map(personOf);

  // The id comes from daysAgo, so each call needs its own number: the monthly ones give 332, 302
  // and so on down to 32, which leaves 95, 94 and 40 free.
  const add = (
    daysAgo: number,
    type: ImportType,
    status: ImportStatus,
    recap: Partial<ImportRecap> | null,
  ) =>
    db.imports.insert({
      __typename: "Import",
      id: `import-${daysAgo}`,
      companyId: demoCompanyId,
      userId: admins[daysAgo % admins.length]?.id ?? "",
      type,
      status,
      createdAt: new Date(now.getTime() - daysAgo * day).toISOString(),
      recap: recap && { ...emptyRecap(), ...recap },
      fileId: null,
      request: null,
    });

  for (let month = 11; month >= 1; month -= 1)
    add(month * 30 + 2, "USERS_ADD", "DONE", { add: arrivals(month * 12, 3 + (month % 5)) });
  add(95, "USERS_UPSERT", "CANCELLED", { deactivate: arrivals(200, 41) });
  add(94, "USERS_UPSERT", "ERROR", null);
  add(40, "USERS_DEACTIVATE", "DONE", {
    deactivate: arrivals(260, 4),
    error: [{ rowIndex: 5, reasons: [{ code: "USER_NOT_FOUND", field: "email" }] }],
  });
};
