/*
 * Lays out an invoice at fixed positions: shop and customer on top, one line for the item, then
 * the total, which repeats that line's amount. Amounts end at x 547, where the rules that start at
 * 48 and run 499 wide end too.
 */
import { formatMoney } from "../../../core/money/money";
import { PdfPage } from "../../files/pdf";

/**
 * A bare day parses as midnight UTC, so formatting in UTC keeps it; a zone to the west would print
 * the day before.
 */
const day = new Intl.DateTimeFormat("fr-FR", { dateStyle: "long", timeZone: "UTC" });

interface Invoice {
  merchant: string;
  item: string;
  /** A calendar day. */
  date: string;
  customer: string;
  /** In cents. */
  total: number;
}

/** An invoice as a shop would write it. */
export const drawInvoice = ({ merchant, item, date, customer, total }: Invoice) =>
  new PdfPage()
    .text(48, 70, merchant, { size: 22, bold: true })
    .text(48, 92, "14 rue de la République, 69002 Lyon")
    .text(547, 70, "Facture", { size: 16, right: true })
    .text(48, 150, `Date : ${day.format(new Date(date))}`)
    .text(48, 170, `Client : ${customer}`)
    .box(48, 200, 499, 1)
    .text(48, 226, item)
    .text(547, 226, formatMoney(total, "fr", 2), { right: true })
    .box(48, 244, 499, 1)
    .text(48, 272, "Total payé", { size: 14, bold: true })
    .text(547, 272, formatMoney(total, "fr", 2), { size: 14, bold: true, right: true })
    .toBytes(`Facture ${merchant}`);
