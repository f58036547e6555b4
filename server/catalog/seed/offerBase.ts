/*
 * Holds what the kinds of offer have in common: a builder for their shared fields, date
 * arithmetic, and the one step that stores an offer. Callers spread the result of `shared`, add
 * the fields of their kind and hand the whole to `addOffer`. The random generator is passed along
 * and advanced, so adding or moving a draw changes the values that come after it.
 */
import type { Database } from "../../database";
import type { Random } from "../../random";
import type { Sale } from "../data/shelves";
import { conditions } from "../data/texts";
import type { CampaignRecord, LocalText, OfferRecord, StoreRecord } from "../records";
import { stableId } from "../stableId";

/** What an offer is made from. */
export interface Setting {
  db: Database;
  random: Random;
  now: Date;
  campaign: CampaignRecord;
  stores: StoreRecord[];
  /** Place of the first offer in its campaign. */
  from?: number;
}

const day = 24 * 60 * 60 * 1000;
export const inDays = (now: Date, days: number) =>
  new Date(now.getTime() + days * day).toISOString();

/** What all kinds of offer have. `expiresAt` goes where the kind keeps it. */
export const shared = (
  { now, campaign, stores, random }: Setting,
  sale: Sale,
  name: LocalText,
  position: number,
) => {
  // Campaign and position alone make the id, so two offers of one campaign must never share a
  // position.
  const id = stableId(`offer ${campaign.id} ${position}`);
  return {
    id,
    status: "PUBLISHED" as const,
    name,
    descriptionHTML: conditions[sale],
    startsAt: campaign.startsAt,
    endsAt: campaign.endsAt,
    campaign,
    brand: campaign.brand,
    position,
    url: {
      __typename: "Url" as const,
      id: `url-${id}`,
      href: `https://partner.example/${campaign.id}`,
    },
    voucher: null,
    availableOnline:
      stores.length === 0 || (sale !== "tickets" && sale !== "dated" && random.next() < 0.6),
    availableCountry: stores.length === 0 && sale === "cards",
    displayNoMoreItemsAvailableMessage: position % 2 === 1,
    categories: campaign.categories,
    stores,
    cities: [],
    onlyInCatalogId: campaign.onlyInCatalogId,
    expiresAt: random.next() < 0.5 ? inDays(now, random.between(20, 300)) : null,
  };
};

/**
 * Both steps are needed: `shownOffer` looks in the table by id, while `offersOf` reads the
 * campaign's list.
 */
export const addOffer = (db: Database, offer: OfferRecord): void => {
  db.offers.insert(offer);
  offer.campaign.offers.push(offer);
};
