/*
 * Builds the search records anew from the database on each call, for one onlooker and one
 * language. Campaigns and offers both pass through the visibility helpers, so a record holds
 * nothing from offers the onlooker is not shown. The most viewed come first, an order that
 * `search` falls back on for equally good hits.
 */
import { schemaIdsOf } from "../../allowances/scope";
import type { Context } from "../../context";
import { offersOf, shownCampaigns, type Onlooker } from "../visibility";

/** A campaign as the search index holds it. */
export interface CampaignHit {
  objectID: string;
  name: string;
  brand: string;
  campaignThumbnailUrl: string | null;
  brandLogoUrl: string | null;
  types: string[];
  categories: string[];
  /** Sub-categories and those above them. */
  categoriesIds: string[];
  /**
   * Catalogs to which one of the offers is restricted; empty when none is.
   */
  internalForCatalogIds: string[];
  subventionSchemaIds: string[];
  status: string;
  /** Further texts to be found by. */
  keywords: string[];
  totalViewCount: number;
  /**
   * One point per store. A campaign without stores has an empty list and so is never found by a
   * search within an area.
   */
  _geoloc: { lat: number; lng: number }[];
}

/** All campaigns that a company may see, in one language; the most viewed first. */
export const campaignIndex = (
  onlooker: Onlooker,
  language: Context["language"],
  urlOf: (pictureId: string) => string | null,
): CampaignHit[] =>
  shownCampaigns(onlooker)
    .toSorted((a, b) => b.totalViewCount - a.totalViewCount)
    .map((campaign) => {
      const offers = offersOf(onlooker, campaign);
      // Collected as a set of store objects, so a shop shared by several offers yields a single
      // point.
      const stores = new Set(offers.flatMap((offer) => offer.stores));
      const internal = offers.flatMap(({ onlyInCatalogId }) => onlyInCatalogId ?? []);
      // A parent category gives its id to `categoriesIds` but its name to `keywords`, not to
      // `categories`: searching for that name still finds the campaign, though it ranks below a
      // match in the category's own name.
      return {
        objectID: campaign.id,
        name: campaign.name[language],
        brand: campaign.brand.name,
        campaignThumbnailUrl: urlOf(campaign.coverId),
        brandLogoUrl: urlOf(campaign.brand.logoId),
        types: [...new Set(offers.map(({ type }) => type))],
        categories: campaign.categories.map(({ name }) => name[language]),
        categoriesIds: campaign.categories.flatMap(({ id, parent }) =>
          parent ? [id, parent.id] : [id],
        ),
        internalForCatalogIds: [...new Set(internal)],
        subventionSchemaIds: schemaIdsOf(onlooker.db, campaign),
        status: campaign.status,
        keywords: [
          ...campaign.categories.flatMap(({ parent }) => parent?.name[language] ?? []),
          ...offers.map(({ name }) => name[language]),
        ],
        totalViewCount: campaign.totalViewCount,
        _geoloc: [...stores].map(({ latitude, longitude }) => ({ lat: latitude, lng: longitude })),
      };
    });
