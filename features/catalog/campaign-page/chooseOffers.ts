import type { CampaignOffersQuery } from "./CampaignPage.generated";

type ListedOffer = NonNullable<
  NonNullable<CampaignOffersQuery["catalog"]>["campaign"]
>["offersPagination"]["nodes"][number];

interface Rule {
  companyId: string;
  /** Companies whose employees see the hidden offers only with an allowance for them. */
  hiddenOffersCompanyIds: readonly string[];
  hiddenOfferIds: readonly string[];
}

/** The offers that the allowance pays a part of, and those at their own price. */
export const chooseOffers = <Offer extends Pick<ListedOffer, "id" | "subventionsPagination">>(
  offers: readonly Offer[],
  { companyId, hiddenOffersCompanyIds, hiddenOfferIds }: Rule,
) => {
  const isHidden = ({ id }: Offer) =>
    hiddenOffersCompanyIds.includes(companyId) && hiddenOfferIds.includes(id);
  const general = offers.filter((offer) => !isHidden(offer));
  return {
    subsidised: offers.filter((offer) => offer.subventionsPagination?.totalCount === 1),
    general,
    /** There were offers for this person, but nothing is left of them to show. */
    allHidden: offers.length > 0 && general.length === 0,
  };
};
