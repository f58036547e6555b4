/*
 * Seeds a brand, a campaign and one offer, all with the same text. The campaign takes its id from
 * the settings instead of deriving it, and the offer's id is built on that one. The brand comes
 * first because the other two hold its record, and the offer last because `addOffer` also puts it
 * in the campaign's list, which starts empty.
 */
import type { Database } from "../../database";
import { cardCampaignId } from "../../settings";
import { stableId } from "../stableId";
import { addOffer } from "./offerBase";
import { addBrandLogo, addCover } from "./pictures";

/** Presents the card that gift allowances can be turned into. */
export const seedCardCampaign = (db: Database, now: Date): void => {
  const createdAt = new Date(now.getTime() - 200 * 24 * 60 * 60 * 1000).toISOString();
  const name = { fr: "La SmartCard Plenvo", en: "The Plenvo SmartCard" };
  const text = {
    fr: "<p>Convertissez votre aide cadeau en carte de paiement, puis réglez vos achats en magasin ou en ligne.</p>",
    en: "<p>Turn your gift allowance into a payment card, then pay with it in store or online.</p>",
  };
  const brand = db.brands.insert({
    __typename: "Brand",
    id: stableId("brand Plenvo"),
    name: "Plenvo",
    logoId: addBrandLogo(db, createdAt, "Plenvo"),
    descriptionHTML: text,
  });
  // Spread into both campaign and offer, because `shownOffer` tests the two separately. A start
  // 200 days back, no end and no catalogue of its own let both pass for every company.
  const shared = {
    startsAt: createdAt,
    endsAt: null,
    status: "PUBLISHED" as const,
    brand,
    categories: [],
    onlyInCatalogId: null,
  };
  const campaign = db.campaigns.insert({
    ...shared,
    __typename: "Campaign",
    id: cardCampaignId,
    name,
    createdAt,
    coverId: addCover(db, createdAt, cardCampaignId, ["giftcard", "gift"]),
    descriptionHTML: text,
    instructionsHTML: { fr: "", en: "" },
    totalViewCount: 12,
    offers: [],
  });
  addOffer(db, {
    ...shared,
    __typename: "OfferBase",
    type: "BASE",
    id: stableId(`offer ${cardCampaignId}`),
    name,
    descriptionHTML: text,
    campaign,
    position: 0,
    url: null,
    voucher: null,
    availableOnline: true,
    availableCountry: true,
    displayNoMoreItemsAvailableMessage: false,
    stores: [],
    cities: [],
  });
};
