/**
 * Holds the words of the payment pages in French and English, picked by language. The keys fr and
 * en define the Language type in paymentPage.ts, and both need the same texts, since the pages
 * read them without knowing which language they have. The text under other names the language that
 * the link switches to, in that language, and of joins a gift card's name to its value.
 */
export const paymentTexts = {
  fr: {
    title: "Paiement d’essai",
    standIn:
      "Cette page remplace celle du prestataire de paiement. Aucune carte n’est demandée, rien ne sera débité.",
    of: "de",
    due: "À payer",
    pay: "Payer",
    refuse: "Simuler un refus de la banque",
    leave: "Revenir au panier sans payer",
    other: "English",
    changed: "Votre panier a changé",
    changedText:
      "Il n’est plus celui que vous avez validé, ou l’un de ses articles n’est plus disponible. Rien n’a été payé : vérifiez-le, puis recommencez.",
    back: "Revoir mon panier",
    unknown: "Ce paiement n’existe pas",
    unknownText: "Le lien est incomplet ou ne sert plus. Rien n’a été payé ici.",
  },
  en: {
    title: "Trial payment",
    standIn:
      "This page stands in for the payment provider’s. No card is asked for, and nothing will be charged.",
    of: "of",
    due: "To pay",
    pay: "Pay",
    refuse: "Simulate a refusal by the bank",
    leave: "Back to the cart without paying",
    other: "Français",
    changed: "Your cart has changed",
    changedText:
      "It is no longer the one you confirmed, or one of its articles is no longer available. Nothing has been paid: have a look at it, then try again.",
    back: "See my cart",
    unknown: "There is no such payment",
    unknownText: "The link is incomplete or no longer in use. Nothing has been paid here.",
  },
};
