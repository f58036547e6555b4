/*
 * Serves the grantees of one allowance as a CSV download. The request passes the checks on
 * sign-in, role and company in turn, then granteeRows gathers the rows and the columns turn each
 * into cells. Amounts are divided by 100 for the euro column, so 1250 shows as 12.5.
 */
import { Hono } from "hono";
import { reaches } from "../access/reach";
import type { Backend } from "../backend";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import type { Column } from "../spreadsheets/cells";
import { writeCsv } from "../spreadsheets/writeCsv";
import { granteeRows, type GranteeRow } from "./granteeRows";

const nameOf = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  `${firstName} ${lastName}`;

const columns: Column<GranteeRow>[] = [
  { title: "Nom", value: ({ node }) => node.lastName },
  { title: "Prénom", value: ({ node }) => node.firstName },
  { title: "E-mail", value: ({ node }) => node.email },
  {
    title: "Bénéficiaires",
    // All beneficiaries of one holder share a single cell.
    value: ({ grantees }) => grantees.map(({ target }) => nameOf(target)).join(", "),
  },
  { title: "Montant consommé (€)", value: ({ amountConsumed }) => amountConsumed / 100 },
  { title: "Articles consommés", value: ({ quantityConsumed }) => quantityConsumed },
];

/** Who holds an allowance, as a file for the administrators of its company. */
export const exportGrantees = (backend: Backend) =>
  new Hono().get("/:subventionId/export-grantees", (c) => {
    const context = contextOf(backend, c);
    // The order decides the answer: 401 without a viewer, 403 without the role, and only then is
    // the allowance looked up.
    if (!context.viewer) return refuse(c, 401, "auth/login-required", "Sign in first");
    if (!context.isAdmin) return refuse(c, 403, "company/role-admin-required");
    const allowance = context.db.subventions.get(c.req.param("subventionId"));
    // An unknown id and another company's allowance get the same answer, so it doesn't tell which
    // ids exist.
    if (!allowance || !reaches(context, allowance.companyId))
      return refuse(c, 404, "subvention/not-found");
    // The file holds names and e-mail addresses, so caches are told not to keep it.
    return c.body(writeCsv(columns, granteeRows(context, allowance)), 200, {
      "Content-Type": "text/csv; charset=utf-8",
      "Content-Disposition": 'attachment; filename="grantees.csv"',
      "Cache-Control": "no-store",
    });
  });
