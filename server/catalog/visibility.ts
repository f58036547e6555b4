/*
 * Decides which campaigns and offers someone may see, from publication status, dates and the
 * catalogue of their company. `isShown` makes one test for an onlooker, which the lookups apply to
 * campaigns and offers alike. Platform staff skip that test for a single campaign and its offers,
 * but not in the list of campaigns or in `shownOffer`. `offersOf` doesn't check the campaign
 * itself, so it should get one that has already been looked up.
 */
import type { Database } from "../database";
import type { UserRecord } from "../people/records";
import type { CampaignRecord, CatalogRecord, OfferRecord, PublicationState } from "./records";

/** Who looks, and when. */
export interface Onlooker {
  db: Database;
  company: { id: string } | null;
  now: () => Date;
  viewer?: Pick<UserRecord, "role"> | null;
}

/** The company's own catalogue. */
export const ownCatalog = (
  db: Database,
  companyId: string | undefined,
): CatalogRecord | undefined =>
  companyId === undefined
    ? undefined
    : db.catalogs.find((catalog) => catalog.companyId === companyId);

export const platformCatalog = (db: Database): CatalogRecord | undefined =>
  db.catalogs.find(({ companyId }) => companyId === null);

interface Shown {
  status: PublicationState;
  startsAt: string;
  endsAt: string | null;
  onlyInCatalogId: string | null;
}

/** Published, running, and not another company's own. */
const isShown = ({ db, company, now }: Onlooker) => {
  const moment = now().toISOString();
  const catalogId = ownCatalog(db, company?.id)?.id;
  // Moment and catalogue are fixed when the test is made, so make a new one for each request. ISO
  // strings from `toISOString` sort by time, so plain comparison works; the start counts as
  // running, the end no longer. Without a company, `catalogId` is undefined and equals no
  // catalogue id, so only unrestricted records pass.
  return ({ status, startsAt, endsAt, onlyInCatalogId }: Shown) =>
    status === "PUBLISHED" &&
    startsAt <= moment &&
    (endsAt === null || endsAt > moment) &&
    (onlyInCatalogId === null || onlyInCatalogId === catalogId);
};

/** The platform's staff look at a campaign before and after its time. They can't buy any of it. */
const isPreview = ({ viewer }: Onlooker) => viewer?.role === "SUPERADMIN";

export const shownCampaigns = (onlooker: Onlooker): CampaignRecord[] =>
  onlooker.db.campaigns.where(isShown(onlooker));

export const shownCampaign = (onlooker: Onlooker, id: string): CampaignRecord | undefined => {
  const campaign = onlooker.db.campaigns.get(id);
  return campaign && (isPreview(onlooker) || isShown(onlooker)(campaign)) ? campaign : undefined;
};

export const shownOffer = (onlooker: Onlooker, id: string | undefined): OfferRecord | undefined => {
  const offer = onlooker.db.offers.get(id);
  const show = isShown(onlooker);
  // The campaign is tested too, because an offer can be published while its campaign is still a
  // draft.
  return offer && show(offer) && show(offer.campaign) ? offer : undefined;
};

/** In the campaign's own order. */
export const offersOf = (onlooker: Onlooker, campaign: CampaignRecord): OfferRecord[] =>
  campaign.offers
    .filter(isPreview(onlooker) ? () => true : isShown(onlooker))
    .toSorted((a, b) => a.position - b.position);
