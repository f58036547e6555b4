/*
 * Builds the pages shown in place of a payment provider: one to pay or refuse, one that explains
 * why there is nothing to pay. Both take their words from paymentTexts and pass title and body to
 * standInPage. They only draw; the answer is posted back for a route to handle.
 */
import { html } from "hono/html";
import { formatMoney } from "../../core/money/money";
import { standInPage } from "../rest/standInPage";
import { paymentTexts } from "./paymentTexts";
import type { PricedCart } from "./priceCart";
import type { CartItemRecord, PaymentRecord } from "./records";

type Language = keyof typeof paymentTexts;

/** What the person gets: cards of one name differ by their value. */
const articleName = ({ variant, amount }: CartItemRecord, language: Language) => {
  // The amount is that of one article before discounts; the quantity stands beside the name.
  const { name, type } = variant.product;
  if (type !== "GIFT_CARD") return name[language];
  const value = formatMoney(amount, language);
  // The no-break space keeps the value on the same line as the word before it.
  return `${name[language]} ${paymentTexts[language].of}\u00A0${value}`;
};

export const paymentPage = (
  payment: PaymentRecord,
  { lines }: Pick<PricedCart, "lines">,
  language: Language,
) => {
  const texts = paymentTexts[language];
  // The sum comes from the payment, not from the lines, which serve only to list the articles.
  const due = formatMoney(payment.amount, language, 2);
  return standInPage(
    language,
    texts.title,
    html`<header>
        <h1>${texts.title}</h1>
        <a href="?lang=${language === "fr" ? "en" : "fr"}" lang="${language === "fr" ? "en" : "fr"}"
          >${texts.other}</a
        >
      </header>
      <p class="note">${texts.standIn}</p>
      <ul>
        ${lines.map(
          ({ item }) =>
            html`<li>
              <span>${item.quantity} ×</span><span>${articleName(item, language)}</span>
            </li>`,
        )}
      </ul>
      <p class="due"><span>${texts.due}</span><strong>${due}</strong></p>
      <form method="post">
        <button name="answer" value="pay">${texts.pay} ${due}</button>
        <button name="answer" value="refuse" class="quiet">${texts.refuse}</button>
      </form>
      <nav><a href="${payment.origin}/cart">${texts.leave}</a></nav>`,
  );
};

/** Nothing to pay here, and why. */
export const noPaymentPage = (
  reason: "changed" | "unknown",
  language: Language,
  origin: string,
) => {
  const texts = paymentTexts[language];
  // Each reason needs two texts, one under its own name and one with Text added, such as changed
  // and changedText.
  return standInPage(
    language,
    texts[reason],
    html`<h1>${texts[reason]}</h1>
      <p>${texts[`${reason}Text`]}</p>
      <a class="button" href="${origin}/cart">${texts.back}</a>`,
  );
};
