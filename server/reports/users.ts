/*
 * Writes a company's people as a spreadsheet, with the columns shared with targeting and one more
 * that tells their access. Unlike the exports of movements, it takes no period.
 */
import type { Context } from "../context";
import { accessOf } from "../people/access";
import type { CompanyRecord, UserRecord } from "../people/records";
import type { Column } from "../spreadsheets/cells";
import { writeXlsx } from "../spreadsheets/writeXlsx";
import { peopleMatching } from "../targeting/audience";
import { fullColumns } from "../targeting/exportColumns";

export const writeUsers = (context: Context, company: CompanyRecord): Promise<Buffer> => {
  const access: Column<UserRecord> = {
    title: "Accès",
    // Worked out from the database for each row as the sheet is written.
    value: (user) => accessOf(context.db, user),
  };
  return writeXlsx(
    [...fullColumns(context.db, company), access],
    peopleMatching(context, company.id, null),
  );
};
