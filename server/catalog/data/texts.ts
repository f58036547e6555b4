/*
 * Supplies the French and English wording that goes with a sale: what to do with a purchase, and
 * the terms that apply to it. Both tables are looked up with the same Sale value, the one that
 * opens a campaign idea in shelves.ts, so a new kind of sale doesn't compile until it has an entry
 * in each. The values are HTML fragments, not plain text, and have to be rendered as such. They
 * are built once, when the module loads, and are the same for all brands, so they can't mention a
 * partner, a price or a date of one campaign. Figures in them, such as the 40 € minimum for codes,
 * are wording only: nothing here computes or applies them.
 */
import type { LocalText } from "../records";
import type { Sale } from "./shelves";

/**
 * Turns sentences into one bulleted HTML list, in the order given. The join with an empty string
 * matters: an array put straight into a template is written with commas, which would show up
 * between the bullets. Items go in as they are, so they count as HTML, and an ampersand or an
 * angle bracket meant as text has to be written as an entity. An empty array gives a list without
 * bullets. This constant has to stay above conditions, which calls it while the module is loading;
 * declared below, it would throw a ReferenceError.
 */
const list = (items: string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join("")}</ul>`;

/** How to use what one has bought or found, by sale. */
export const instructions: Record<Sale, LocalText> = {
  tickets: {
    fr: `<ol><li>Choisissez vos billets et ajoutez-les au panier.</li><li>Retrouvez-les dans vos commandes dès le paiement.</li><li>Présentez le QR code à l’entrée, <strong>imprimé ou sur votre téléphone</strong>.</li></ol>`,
    en: `<ol><li>Choose your tickets and add them to the cart.</li><li>Find them in your orders as soon as you have paid.</li><li>Show the QR code at the entrance, <strong>printed or on your phone</strong>.</li></ol>`,
  },
  dated: {
    fr: `<ol><li>Choisissez votre date : le prix dépend du jour.</li><li>Recevez votre billet par e-mail.</li><li>Arrivez <strong>15 minutes avant</strong> l’heure indiquée.</li></ol>`,
    en: `<ol><li>Choose your date: the price depends on the day.</li><li>Receive your ticket by e-mail.</li><li>Come <strong>15 minutes before</strong> the time shown.</li></ol>`,
  },
  cards: {
    fr: `<p>Votre carte arrive par e-mail et dans vos commandes. Présentez son code en caisse ou saisissez-le en ligne, <strong>en une ou plusieurs fois</strong>.</p>`,
    en: `<p>Your card arrives by e-mail and in your orders. Show its code at the till or enter it online, <strong>in one or several goes</strong>.</p>`,
  },
  range: {
    fr: `<p>Choisissez le montant de votre carte, au centime de votre budget. Elle se dépense <strong>en une ou plusieurs fois</strong>.</p>`,
    en: `<p>Choose the value of your card to suit your budget. It can be spent <strong>in one or several goes</strong>.</p>`,
  },
  code: {
    fr: `<p>Copiez le code, ouvrez le site du partenaire et collez-le <strong>à l’étape du paiement</strong>.</p>`,
    en: `<p>Copy the code, open the partner’s site and paste it <strong>at the payment step</strong>.</p>`,
  },
  claim: {
    fr: `<p>Générez votre code personnel au moment de commander : il n’est valable <strong>que pour une durée limitée</strong>.</p>`,
    en: `<p>Generate your own code when you are ready to order: it is valid <strong>for a limited time only</strong>.</p>`,
  },
  link: {
    fr: `<p>Passez par le lien de l’offre : la réduction s’applique <strong>automatiquement</strong> sur le site du partenaire.</p>`,
    en: `<p>Go through the offer’s link: the discount applies <strong>automatically</strong> on the partner’s site.</p>`,
  },
};

/** The small print of an offer, by sale. */
export const conditions: Record<Sale, LocalText> = {
  tickets: {
    fr: list([
      "Billet valable tous les jours d’ouverture, hors soirées privées.",
      "Ni repris, ni échangé, ni remboursé.",
      "Enfant : de 3 à 11 ans inclus.",
    ]),
    en: list([
      "Valid every opening day, except private evenings.",
      "Not returnable, exchangeable or refundable.",
      "Child: from 3 to 11 years old.",
    ]),
  },
  dated: {
    fr: list([
      "Valable uniquement à la date choisie.",
      "Une pièce d’identité peut être demandée à l’entrée.",
      "Ni repris, ni échangé, ni remboursé.",
    ]),
    en: list([
      "Valid on the chosen date only.",
      "Proof of identity may be asked for at the entrance.",
      "Not returnable, exchangeable or refundable.",
    ]),
  },
  cards: {
    fr: list([
      "Utilisable en magasin et en ligne, y compris pendant les soldes.",
      "Plusieurs cartes peuvent être cumulées.",
      "Le solde restant n’est pas remboursé.",
    ]),
    en: list([
      "Can be used in shops and online, sales included.",
      "Several cards can be combined.",
      "Any balance left is not refunded.",
    ]),
  },
  range: {
    fr: list([
      "Montant libre entre le minimum et le maximum indiqués.",
      "Utilisable en plusieurs fois.",
      "Le solde restant n’est pas remboursé.",
    ]),
    en: list([
      "Any value between the minimum and maximum shown.",
      "Can be used several times.",
      "Any balance left is not refunded.",
    ]),
  },
  code: {
    fr: list([
      "Dès 40 € d’achat.",
      "Non cumulable avec une autre promotion.",
      "Hors cartes cadeaux et frais de livraison.",
    ]),
    en: list([
      "From €40 of purchases.",
      "Not combinable with another promotion.",
      "Gift cards and delivery excluded.",
    ]),
  },
  claim: {
    fr: list([
      "Code strictement personnel, à usage unique.",
      "Réservé aux nouvelles commandes.",
      "Dans la limite des codes disponibles.",
    ]),
    en: list([
      "Personal code, to be used once.",
      "For new orders only.",
      "As long as codes are available.",
    ]),
  },
  link: {
    fr: list([
      "Réduction affichée dans le panier du partenaire.",
      "Non cumulable avec les ventes privées.",
    ]),
    en: list(["The discount shows in the partner’s cart.", "Not combinable with private sales."]),
  },
};
