import type { CampaignRecord, CategoryRecord, OfferRecord } from "../catalog/records";
import type { Database } from "../database";
import type { AllowanceRecord } from "./records";

const isWithin = (campaign: CampaignRecord, categories: CategoryRecord[]) =>
  categories.length === 0 ||
  campaign.categories.some(
    (own) => categories.includes(own) || (own.parent !== null && categories.includes(own.parent)),
  );

/** A category beside some of its own sub-categories only says where those belong. */
const narrowed = (categories: CategoryRecord[]): CategoryRecord[] =>
  categories.filter((category) => !categories.some(({ parent }) => parent === category));

/** The categories to which an allowance is limited, by itself or by its schema; none for no limit. */
const categoriesOf = (db: Database, allowance: AllowanceRecord): CategoryRecord[] =>
  allowance.onlyCategories.length
    ? narrowed(allowance.onlyCategories)
    : (db.subventionSchemas.get(allowance.schemaId)?.categories ?? []);

/** Whether an allowance pays for a campaign's gift cards and tickets. */
const coversCampaign = (
  db: Database,
  allowance: AllowanceRecord,
  campaign: CampaignRecord,
): boolean =>
  allowance.onlyCampaigns.length
    ? allowance.onlyCampaigns.includes(campaign)
    : isWithin(campaign, categoriesOf(db, allowance));

/** Only what is bought here can be paid here. */
export const isForSale = (offer: OfferRecord): boolean => "product" in offer;

export const covers = (db: Database, allowance: AllowanceRecord, offer: OfferRecord): boolean =>
  isForSale(offer) && coversCampaign(db, allowance, offer.campaign);

/** The schemas that would cover a campaign, as the search index holds them. */
export const schemaIdsOf = (db: Database, campaign: CampaignRecord): string[] =>
  campaign.offers.some(isForSale)
    ? db.subventionSchemas
        .where(({ categories }) => isWithin(campaign, categories))
        .map(({ id }) => id)
    : [];

/** The search index's filter for the campaigns on which an allowance can be spent. */
export const facetAttributesOf = (allowance: AllowanceRecord): string => {
  const forSale = "(types:GIFT_CARD OR types:TICKET)";
  const { onlyCampaigns, onlyCategories, schemaId } = allowance;
  const anyOf = (attribute: string, ids: string[]) =>
    `(${ids.map((id) => `${attribute}:"${id}"`).join(" OR ")}) AND ${forSale}`;
  if (onlyCampaigns.length)
    return anyOf(
      "objectID",
      onlyCampaigns.map(({ id }) => id),
    );
  if (onlyCategories.length)
    return anyOf(
      "categoriesIds",
      narrowed(onlyCategories).map(({ id }) => id),
    );
  return schemaId ? anyOf("subventionSchemaIds", [schemaId]) : forSale;
};
