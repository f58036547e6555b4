/*
 * Writes the workbook on a company's allowances: one sheet of budgets, one of shares, one of
 * consumption and one of claims. Allowances are chosen first, their grants are joined to people to
 * give the shares, and claims are gathered separately. Amounts are kept in cents and dates as
 * moments until a column turns them into euros and Paris days.
 */
import type { SubventionReimbursementRequestStatus } from "../../core/graphql/types.generated";
import { budgetConsumedOf, budgetTotalOf, amountTotalOf } from "../allowances/grants";
import { admitNewcomers } from "../allowances/newcomers";
import type { AllowanceRecord, AllowanceState, GrantRecord } from "../allowances/records";
import { stateOf } from "../allowances/state";
import type { Context } from "../context";
import { parisDay } from "../parisDay";
import type { CompanyRecord, UserRecord } from "../people/records";
import type { ReimbursementRecord } from "../reimbursements/records";
import type { Column } from "../spreadsheets/cells";
import { sheetOf, writeSheets } from "../spreadsheets/writeXlsx";
import type { ExportPeriod } from "./period";

/**
 * Both tables of labels are keyed by the full type, so a new state or status does not compile
 * until it has a text.
 */
const states: Record<AllowanceState, string> = {
  ABORTED: "Annulée",
  COMPLETED: "Terminée",
  CONFIRMED: "À confirmer",
  DRAFT: "Brouillon",
  PUBLISHED: "Active",
  READY: "Programmée",
};
const claimStatuses: Record<SubventionReimbursementRequestStatus, string> = {
  APPROVED: "Validé",
  CANCELLED: "Annulé",
  PAY_OUT_CREATED: "Virement en cours",
  PAY_OUT_FAILED: "Virement échoué",
  PAY_OUT_SUCCEEDED: "Remboursé",
  REJECTED: "Refusé",
  WAITING_FOR_APPROVAL: "En attente",
};

/**
 * One grant, with its allowance and person beside it, so that a column can draw on all three. The
 * user is undefined when the grant's person is not found, and the name cells then have no value.
 */
interface Share {
  allowance: AllowanceRecord;
  grant: GrantRecord;
  user: UserRecord | undefined;
}

/**
 * 1250 becomes 12.5. Null stays null rather than turning into 0, and 0 stays 0.
 */
export const euros = (cents: number | null): number | null => cents && cents / 100;
/**
 * The day in Paris, which can differ from the one in the moment's own text: 23:30 UTC on 31
 * January is already 1 February there. Null is handed through.
 */
export const dayText = (moment: string | null): string | null =>
  moment && parisDay(new Date(moment));

/**
 * A function and not a constant, so that the same three columns fit any row that has a user,
 * shares and claims alike.
 */
const person = <Row extends { user: UserRecord | undefined }>(): Column<Row>[] => [
  { title: "Prénom", value: ({ user }) => user?.firstName },
  { title: "Nom", value: ({ user }) => user?.lastName },
  { title: "E-mail", value: ({ user }) => user?.email },
];

/** Budgets, each person's share, what they have used of it, and their claims. */
export const writeSubventions = (
  context: Context,
  company: CompanyRecord,
  { holds, touches }: ExportPeriod,
): Promise<Buffer> => {
  const { db, now } = context;
  // An allowance is included when its run overlaps the period, even if it began earlier: one from
  // January to December appears in an export of March. Without an end it counts as still running.
  // What admitNewcomers returns takes the allowance's place from here on, and it has run for all
  // of them before any grants are read.
  const allowances = db.subventions
    .where(
      ({ companyId, startsAt, endsAt }) => companyId === company.id && touches(startsAt, endsAt),
    )
    .map((allowance) => admitNewcomers(context, allowance));
  const shares: Share[] = allowances.flatMap((allowance) =>
    db.subventionGrants
      .by("subventionId", allowance.id)
      .map((grant) => ({ allowance, grant, user: db.users.get(grant.userId) })),
  );
  // Claims go by the day they were made, not by when they were paid or by whether their allowance
  // is among those above. The last sheet can therefore name an allowance that the first one lacks.
  const claims = db.reimbursementRequests
    .where(({ companyId, createdAt }) => companyId === company.id && holds(createdAt))
    .map((claim) => ({ claim, user: db.users.get(claim.userId) }));
  // Unwraps the claim, so that a column of the last sheet can be written as if its rows were plain
  // claims.
  const ofClaim = (title: string, value: (claim: ReimbursementRecord) => unknown) => ({
    title,
    value: ({ claim }: { claim: ReimbursementRecord }) => value(claim),
  });

  // The period chooses allowances and claims but does not cut the amounts: what was consumed is
  // the total held for the allowance or grant, also for days outside the period. Grants with
  // neither an amount nor a quantity used are left out of the third sheet, yet stay in the second.
  return writeSheets([
    sheetOf(
      "Subventions consolidées",
      [
        { title: "Subvention", value: ({ name }) => name },
        { title: "État", value: (allowance) => states[stateOf(allowance, now())] },
        { title: "Début", value: ({ startsAt }) => dayText(startsAt) },
        { title: "Fin", value: ({ endsAt }) => dayText(endsAt) },
        { title: "Budget (€)", value: (allowance) => euros(budgetTotalOf(db, allowance)) },
        { title: "Consommé (€)", value: (allowance) => euros(budgetConsumedOf(db, allowance)) },
      ],
      allowances,
    ),
    sheetOf<Share>(
      "Subventions par utilisateur",
      [
        ...person<Share>(),
        { title: "Subvention", value: ({ allowance }) => allowance.name },
        {
          title: "Montant attribué (€)",
          // The sum depends on how many grantees the grant covers, so their number is passed along
          // with the allowance.
          value: ({ allowance, grant }) => euros(amountTotalOf(allowance, grant.granteeIds.length)),
        },
      ],
      shares,
    ),
    sheetOf<Share>(
      "Consommation",
      [
        ...person<Share>(),
        { title: "Subvention", value: ({ allowance }) => allowance.name },
        { title: "Consommé (€)", value: ({ grant }) => euros(grant.amountConsumed) },
        { title: "Articles", value: ({ grant }) => grant.quantityConsumed },
      ],
      shares.filter(({ grant }) => grant.amountConsumed > 0 || grant.quantityConsumed > 0),
    ),
    sheetOf(
      "Remboursements",
      [
        ...person<(typeof claims)[number]>(),
        ofClaim("Subvention", ({ subventionId }) => db.subventions.get(subventionId)?.name),
        ofClaim("Date de la demande", ({ createdAt }) => dayText(createdAt)),
        ofClaim("Montant de la facture (€)", ({ totalAmount }) => euros(totalAmount)),
        ofClaim("Remboursement (€)", ({ reimbursementAmount }) => euros(reimbursementAmount)),
        ofClaim("Statut", ({ status }) => claimStatuses[status]),
      ],
      claims,
    ),
  ]);
};
