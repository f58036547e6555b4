/*
 * Draws the two kinds of PDF that a buyer receives: the voucher for one article, and the invoice
 * or the credit note that cancels it. Both start from the same header and add boxes and texts at
 * fixed positions, with y growing down the page, before the page is turned into bytes. Amounts
 * come in as cents and are written in the French manner. The bill is drawn from amounts and lines
 * that are already priced, so it works out no prices itself.
 */
import { formatMoney } from "../../core/money/money";
import { PdfPage } from "../files/pdf";
import { createRandom, hashText } from "../random";
import type { UserRecord } from "../people/records";
import type { PricedCart } from "./priceCart";
import type { OrderItemRecord, ProductArticleRecord } from "./records";

/**
 * Colours are red, green and blue parts from 0 to 1.
 */
const primary: [number, number, number] = [0.32, 0.27, 0.85];
const grey: [number, number, number] = [0.42, 0.42, 0.5];
const pale: [number, number, number] = [0.95, 0.95, 0.98];

const inEuros = (cents: number) => formatMoney(cents, "fr", 2);
/**
 * The time zone matters for expiry dates, which fall at the end of a day in Paris: on a machine
 * set to a zone further east they would show the next day.
 */
const day = new Intl.DateTimeFormat("fr-FR", { dateStyle: "long", timeZone: "Europe/Paris" });

/** A long name would run out of the page. */
const short = (text: string, length = 58) =>
  text.length > length ? `${text.slice(0, length - 1)}…` : text;

/**
 * Returns the page itself, so that callers can go on chaining.
 */
const header = (title: string) =>
  new PdfPage()
    .box(0, 0, 595, 90, primary)
    .text(48, 54, "Plenvo", { size: 26, bold: true, colour: [1, 1, 1] })
    .text(48, 132, title, { size: 20, bold: true });

/** The card or ticket that its holder shows or types in. */
export const drawVoucher = (
  item: OrderItemRecord,
  article: Pick<ProductArticleRecord, "expiresAt" | "id">,
  index: number,
): Uint8Array<ArrayBuffer> => {
  const { variant, offer, metadata, amount } = item;
  const isTicket = variant.product.type === "TICKET";
  // Seeded with the article's id, so drawing the voucher again gives the same code and bars. The
  // order of the draws counts: another one before the bars would change them for the same article.
  const random = createRandom(hashText(article.id));
  const code = Array.from({ length: 16 }, () => random.between(0, 9)).join("");
  // Articles and holders go by the same index: the second ticket bears the second name. Without
  // holders this is undefined and the block below is left out.
  const holder = metadata.beneficiaries?.[index];
  const page = header(isTicket ? "Votre e-billet" : "Votre carte cadeau")
    .text(48, 172, short(offer.brand.name), { size: 14, bold: true, colour: primary })
    .text(48, 194, short(offer.name.fr), { size: 13 })
    .text(48, 236, isTicket ? "Tarif public" : "Valeur", { colour: grey })
    .text(48, 260, inEuros(amount), { size: 20, bold: true });
  // A date without a time is read as midnight UTC, which is one or two in the morning in Paris, so
  // the same day is printed.
  if (metadata.date)
    page
      .text(230, 236, "Date de visite", { colour: grey })
      .text(230, 258, `${day.format(new Date(metadata.date))} ${metadata.time ?? ""}`, {
        size: 14,
      });
  if (holder)
    page
      .text(48, 292, "Titulaire", { colour: grey })
      .text(48, 312, short(`${holder.firstName ?? ""} ${holder.lastName ?? ""}`.trim()), {
        size: 14,
      });

  page.box(48, 340, 499, 190, pale);
  let x = 92;
  // Widths of bars and gaps go on from the same random sequence as the code. A bar can start at
  // 499 at the latest, well inside the box, which ends at 547.
  while (x < 500) {
    const width = random.between(1, 4);
    page.box(x, 366, width, 96);
    x += width + random.between(1, 4);
  }
  // Puts a space after each group of four digits except the last: 1234567890123456 becomes 1234
  // 5678 9012 3456.
  page.text(92, 496, code.replace(/(.{4})(?=.)/g, "$1 "), { size: 18, bold: true });
  if (article.expiresAt)
    page.text(48, 566, `Valable jusqu’au ${day.format(new Date(article.expiresAt))}`, {
      size: 12,
    });
  return page
    .text(48, 590, "Présentez ce code en caisse ou saisissez-le en ligne. Ni repris ni échangé.", {
      size: 10,
      colour: grey,
    })
    .toBytes(`${offer.brand.name} - ${offer.name.fr}`);
};

interface Bill {
  identifier: string;
  createdAt: string;
  customer: UserRecord | undefined;
  cart: Pick<PricedCart, "amounts" | "lines">;
  /** Of the invoice that it takes back. */
  cancels?: string;
}

/** An invoice, or the credit note that takes one back. */
export const drawBill = ({
  identifier,
  createdAt,
  customer,
  cart,
  cancels,
}: Bill): Uint8Array<ArrayBuffer> => {
  // A credit note turns the sign of each amount, but quantities stay positive.
  const sign = cancels ? -1 : 1;
  const { amounts, lines } = cart;
  const address = customer?.billingAddress;
  const page = header(cancels ? `Avoir ${identifier}` : `Facture ${identifier}`)
    .text(48, 154, `${cancels ? "Émis" : "Émise"} le ${day.format(new Date(createdAt))}`, {
      colour: grey,
    })
    .text(340, 154, short(`${customer?.firstName ?? ""} ${customer?.lastName ?? ""}`, 36));
  if (address)
    page
      .text(340, 170, short(address.address1 ?? "", 36))
      .text(340, 186, short(`${address.zip ?? ""} ${address.city ?? ""}`, 36));
  if (cancels) page.text(48, 170, `Annule la facture ${cancels}`, { colour: grey });

  page
    .box(48, 216, 499, 24, pale)
    .text(58, 232, "Article", { bold: true })
    .text(420, 232, "Quantité", { bold: true, right: true })
    .text(537, 232, "Montant", { bold: true, right: true });
  let y = 260;
  // What doesn't fit on the page is told in one line, so that the sum still adds up.
  const shown = lines.length > 18 ? lines.slice(0, 17) : lines;
  // Eighteen lines are all shown. Nineteen give 17 and one row for the other 2, so there are never
  // more than 18 rows and the last row never stands for a single line.
  const others = lines.slice(shown.length);
  for (const { item, total } of shown) {
    const { offer } = item.variant.product;
    page
      .text(58, y, short(`${offer.brand.name} - ${offer.name.fr}`))
      .text(420, y, String(item.quantity), { right: true })
      .text(537, y, inEuros(sign * total), { right: true });
    y += 20;
  }
  if (others.length) {
    const rest = others.reduce((sum, { total }) => sum + total, 0);
    page
      .text(58, y, `${others.length} autres articles`)
      .text(537, y, inEuros(sign * rest), { right: true });
    y += 20;
  }
  y += 16;
  // What the employer and the funds pay is taken off, and the fee is added. On a credit note the
  // sign turns again: 1500 from funds reads as minus 15 euros on the invoice and plus 15 on the
  // note.
  const sums: [string, number][] = [
    ["Réductions de votre employeur", -amounts.discountSubventionsAmount],
    ["Payé par vos aides", -amounts.fundsAmount],
    ["Frais de transaction", amounts.feesAmountAfterTaxes],
  ];
  // Sums of zero get no row, and neither does the -0 that negating a zero gives.
  for (const [label, amount] of sums.filter(([, value]) => value !== 0)) {
    page.text(300, y, label).text(537, y, inEuros(sign * amount), { right: true });
    y += 20;
  }
  // The total must stay the last text drawn, since the checkout test reads it from the end of the
  // PDF.
  return page
    .box(300, y - 8, 247, 1, grey)
    .text(300, y + 14, cancels ? "Total remboursé" : "Total payé", { size: 14, bold: true })
    .text(537, y + 14, inEuros(sign * amounts.totalAmountAfterTaxes), {
      size: 14,
      bold: true,
      right: true,
    })
    .toBytes(identifier);
};
