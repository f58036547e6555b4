/*
 * Draws a paper that lists allowances with their amounts and total. The presence of corrects alone
 * turns it from an invoice into a credit note, changing the heading and the closing line.
 */
import { formatMoney } from "../../../core/money/money";
import { PdfPage } from "../../files/pdf";
import type { CompanyRecord } from "../../people/records";

/**
 * Paris time decides the day, and the month below: 2024-01-31T23:30Z prints as the first of
 * February.
 */
const day = new Intl.DateTimeFormat("fr-FR", { dateStyle: "long", timeZone: "Europe/Paris" });
const month = new Intl.DateTimeFormat("fr-FR", {
  month: "long",
  year: "numeric",
  timeZone: "Europe/Paris",
});

export interface Paper {
  company: Pick<CompanyRecord, "address" | "name">;
  identifier: string;
  createdAt: string;
  periodStart: string;
  /** Amounts in cents, by the allowance that they were paid with. */
  lines: { name: string; amount: number }[];
  /** The invoice that a credit note lowers. */
  corrects?: string;
}

/** An invoice for a month of allowances, or a credit note on one. */
export const drawAllowancePaper = (paper: Paper): Uint8Array<ArrayBuffer> => {
  const { company, identifier, createdAt, periodStart, lines, corrects } = paper;
  const page = new PdfPage()
    .box(0, 0, 595, 90, [0.32, 0.27, 0.85])
    .text(48, 54, "Plenvo", { size: 26, bold: true, colour: [1, 1, 1] })
    .text(48, 132, `${corrects ? "Avoir" : "Facture"} ${identifier}`, { size: 20, bold: true })
    .text(48, 154, `Date : ${day.format(new Date(createdAt))}`)
    .text(340, 132, company.name, { bold: true });
  // The address is optional; without one the company's name stands alone.
  if (company.address)
    page
      .text(340, 150, company.address.address1)
      .text(340, 166, `${company.address.zip} ${company.address.city}`);
  page.text(48, 230, `Aides utilisées par vos salariés, ${month.format(new Date(periodStart))}`);
  // Each line moves y down by 20. With two lines they sit at 258 and 278, the total at 298 + 12 =
  // 310 and the closing line at 298 + 44 = 342.
  let y = 258;
  for (const { name, amount } of lines) {
    page.text(48, y, name).text(547, y, formatMoney(amount, "fr", 2), { right: true });
    y += 20;
  }
  const total = lines.reduce((sum, { amount }) => sum + amount, 0);
  return page
    .text(48, y + 12, "Total", { bold: true })
    .text(547, y + 12, formatMoney(total, "fr", 2), { bold: true, right: true })
    .text(48, y + 44, corrects ? `Sur la facture ${corrects}` : "Déjà réglée par votre réserve")
    .toBytes(identifier);
};
