import type { UserSubventionCardFragment } from "./AdvantagesPage.generated";

/** Money is left that can go onto the payment card. */
export const isCardEligible = (card: UserSubventionCardFragment): boolean =>
  card.__typename === "SubventionFundDomain" &&
  card.type === "FUND" &&
  card.state === "PUBLISHED" &&
  card.hasSmartCardAvailable &&
  card.amountTotal - card.amountConsumed > 0;
