/*
 * Copies an existing campaign and its link offers into a draft that starts in 30 days. It needs
 * the other campaigns in the tables first, and throws when none has a link offer in first place.
 */
import type { Database } from "../../database";
import type { CampaignRecord } from "../records";
import { stableId } from "../stableId";
import { addOffer, inDays } from "./offerBase";

/** The platform prepares next month's deal of a brand: only its staff see it yet. */
export const seedDraftCampaign = (db: Database, now: Date): void => {
  const model = db.campaigns.find(({ offers }) => offers[0]?.__typename === "OfferUrl");
  if (!model) throw new Error("No campaign leads to a partner's site");
  const id = stableId("campaign draft");
  const startsAt = inDays(now, 30);
  // The spread is shallow, so `offers` must be a new array: with the model's own, the loop below
  // would lengthen the list it walks and never end.
  const campaign: CampaignRecord = db.campaigns.insert({
    ...model,
    id,
    status: "DRAFT",
    startsAt,
    endsAt: null,
    createdAt: inDays(now, -2),
    totalViewCount: 0,
    offers: [],
  });
  // The copied offers keep their own status; the campaign's draft status is what makes
  // `shownOffer` refuse them, even once the start date has passed.
  for (const offer of model.offers)
    if (offer.__typename === "OfferUrl")
      addOffer(db, { ...offer, id: stableId(`offer ${id} ${offer.position}`), startsAt, campaign });
};
