import type { Database } from "../../database";
import type { Uploads } from "../../files/uploads";
import { demoCompanyId } from "../../people/companies";
import { createRandom } from "../../random";
import { drawAllowancePaper } from "./draw";

/** Administrators are told of it. */
export const lastInvoiceId = "subvention-invoice";

const months = 27;
/** Months ago in which nobody used an allowance. */
const quiet = new Set([5, 16, 17]);

/** What the demo company was billed, month by month, the latest first. */
export const seedAllowanceInvoices = (db: Database, now: Date, uploads: Uploads): void => {
  const company = db.companies.get(demoCompanyId);
  if (!company) throw new Error("The companies come first");
  const random = createRandom(1224);

  const paper = (kind: "AV" | "FS", periodStart: string, part: number, rest: object) => {
    const period = new Date(periodStart);
    const createdAt = new Date(
      Date.UTC(period.getUTCFullYear(), period.getUTCMonth() + 1, kind === "FS" ? 1 : 9, 7),
    ).toISOString();
    const identifier = `${kind}-${periodStart.slice(0, 7)}-${part}`;
    const drawn = { company, identifier, createdAt, periodStart, amount: 0, ...rest };
    const file = uploads.keep(
      {
        id: `file-${identifier}`,
        originalName: `${identifier}.pdf`,
        mimetype: "application/pdf",
        type: "SUBVENTION_INVOICE",
        createdAt,
        companyId: company.id,
      },
      drawAllowancePaper(drawn),
    );
    return { id: identifier, identifier, createdAt, fileId: file.id };
  };

  for (let ago = 1; ago <= months; ago += 1) {
    if (quiet.has(ago)) continue;
    // The middle of the month is in that month everywhere.
    const periodStart = new Date(
      Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - ago, 15, 12),
    ).toISOString();
    // Two subsidies of one month are sometimes billed apart.
    const parts = ago % 6 === 2 ? 2 : 1;
    for (let part = 1; part <= parts; part += 1) {
      const amount = random.between(90_000, 640_000);
      const invoice = paper("FS", periodStart, part, { amount });
      const refunded = ago % 7 === 3 ? Math.round(amount / 20) : 0;
      db.subventionInvoices.insert({
        __typename: "SubventionInvoice",
        id: ago === 1 ? lastInvoiceId : `allowance-${invoice.id}`,
        companyId: company.id,
        periodStart,
        amount,
        invoice: { __typename: "Invoice", ...invoice },
        refunds: refunded
          ? [
              {
                __typename: "SubventionInvoiceRefund",
                id: `refund-${invoice.id}`,
                periodStart,
                amount: -refunded,
                creditNote: {
                  __typename: "CreditNote",
                  ...paper("AV", periodStart, part, {
                    amount: -refunded,
                    corrects: invoice.identifier,
                  }),
                },
              },
            ]
          : [],
      });
    }
  }
};
