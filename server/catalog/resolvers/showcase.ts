/*
 * Answers the storefront's queries for catalogs, campaign selections and what a company or the
 * platform puts forward. Resolvers read the database, company and position from the request's
 * context, narrow the records to what the viewer may see, and hand the list to `listOf` or
 * `pageOf` for paging. Selections and discovers are narrowed by company through `isOpenTo`.
 * Campaigns go through `shownCampaigns`, and lists stored elsewhere are cut down to that result.
 * Reading a single campaign also records a visit.
 */
import type { Context } from "../../context";
import { listOf, type ListArgs } from "../../query/list";
import { mapKey } from "../../map/mapKey";
import { pageOf, type PageArgs } from "../../query/page";
import { countVisit } from "../../reports/visits";
import type { Resolvers } from "../../resolvers";
import { bestDeal } from "../deals";
import type { CampaignRecord, CampaignSelectionRecord, DiscoverRecord } from "../records";
import {
  offersOf,
  ownCatalog,
  platformCatalog,
  shownCampaign,
  shownCampaigns,
} from "../visibility";
import { campaignFields } from "./campaigns";
import { localText } from "./text";

/** Everybody's, and the viewer's company's own. */
const isOpenTo =
  ({ company }: Context) =>
  ({ companyId }: { companyId: string | null }) =>
    companyId === null || companyId === company?.id;

const discoverFields = { company: ({ companyId }: DiscoverRecord) => ({ id: companyId }) };
const selectionFields = {
  isExclusive: ({ companyId }: CampaignSelectionRecord) => companyId !== null,
};

/** What a company puts forward, or else what the platform does. */
const putForward = ({ db }: Context, companyId: string, type: DiscoverRecord["targetType"]) => {
  const entries = db.discovers.where(({ targetType }) => targetType === type);
  // The choice is all or nothing: a single entry of the company's own for this type replaces all
  // of the platform's, which carry a null company. With one own entry and five platform ones, the
  // result holds one target.
  const own = entries.filter((entry) => entry.companyId === companyId);
  return (own.length ? own : entries.filter((entry) => entry.companyId === null)).map(
    ({ target }) => target,
  );
};

interface CatalogArgs extends ListArgs {
  filter?: { categoryIds?: string[] | null } | null;
}

const distance =
  ({ position }: Context) =>
  (campaign: CampaignRecord, context: Context) => {
    if (!position) return null;
    // The nearest store over all the campaign's offers counts. The result is a straight line in
    // degrees, not metres: from 45, 4 to a store at 45.3, 4.4 it is 0.5. Without the length check,
    // a campaign with no stores would yield Infinity from an empty `Math.min` instead of null.
    const stores = offersOf(context, campaign).flatMap((offer) => offer.stores);
    return stores.length
      ? Math.min(
          ...stores.map((store) =>
            Math.hypot(store.latitude - position.latitude, store.longitude - position.longitude),
          ),
        )
      : null;
  };

export const showcaseResolvers: Resolvers = {
  Query: {
    stadiaKey: (_source, _args, { viewer }) => (viewer ? mapKey : null),
    catalog: (_source, _args, { db, company }) =>
      ownCatalog(db, company?.id) ?? platformCatalog(db) ?? null,
    campaignSelection: (
      _source,
      { campaignSelectionId }: { campaignSelectionId: string },
      context,
    ) => {
      const selection = context.db.campaignSelections.get(campaignSelectionId);
      // Another company's selection gives the same null as an unknown id, so the answer does not
      // reveal that it exists.
      return selection && isOpenTo(context)(selection) ? selection : null;
    },
    campaignSelectionsPagination: (_source, args: ListArgs, context) =>
      listOf(context.db.campaignSelections.where(isOpenTo(context)), args, selectionFields),
    discoverPagination: (_source, args: ListArgs, context) =>
      listOf(context.db.discovers.where(isOpenTo(context)), args, discoverFields),
  },

  Catalog: {
    provinces: (_catalog, _args, { db }) =>
      [...new Set(db.stores.all().map(({ address }) => address.province))].toSorted(),
    campaign: (_catalog, { campaignId }: { campaignId: string }, context) => {
      const campaign = shownCampaign(context, campaignId);
      // This read has a side effect: it counts a visit, but only once the campaign has proved
      // visible to the viewer.
      if (campaign) countVisit(context, campaign);
      return campaign ?? null;
    },
    campaignPagination: (_catalog, { filter, ...args }: CatalogArgs, context) => {
      // A missing or null list keeps all campaigns, while an empty array keeps none, because an
      // array is truthy and includes nothing. Asking for a parent category also finds campaigns
      // filed under its children, but only one level up is looked at.
      const ids = filter?.categoryIds;
      const campaigns = shownCampaigns(context).filter(
        ({ categories }) =>
          !ids ||
          categories.some(
            ({ id, parent }) => ids.includes(id) || (parent && ids.includes(parent.id)),
          ),
      );
      return listOf(campaigns, args, {
        relevance: ({ totalViewCount }) => totalViewCount,
        distance: (campaign) => distance(context)(campaign, context),
      });
    },
    bestDealPagination: (_catalog, args: PageArgs, context) => {
      const deals = shownCampaigns(context).map((campaign) => ({
        campaign,
        worth: bestDeal(offersOf(context, campaign)).worth,
      }));
      // Both bounds are strict, so deals worth exactly 0 or 100 drop out. The sort is stable, so
      // equal deals keep the order of `shownCampaigns`.
      const best = deals
        .filter(({ worth }) => worth > 0 && worth < 100)
        .toSorted((a, b) => b.worth - a.worth);
      return pageOf(
        best.map(({ campaign }) => campaign),
        args,
      );
    },
  },

  CampaignSelection: {
    name: localText("name"),
    description: localText("description"),
    descriptionHTML: localText("descriptionHTML"),
    cover: ({ coverId }: CampaignSelectionRecord, _args, { db }) =>
      db.pictures.get(coverId) ?? null,
    campaignPagination: ({ campaigns }: CampaignSelectionRecord, args: ListArgs, context) => {
      // The set compares by identity, so this relies on a selection holding the very campaign
      // objects that `shownCampaigns` returns, not copies.
      const shown = new Set(shownCampaigns(context));
      return listOf(
        campaigns.filter((campaign) => shown.has(campaign)),
        args,
        campaignFields(context),
      );
    },
  },

  Company: {
    catalog: ({ id }: { id: string }, { orDefault }: { orDefault?: boolean | null }, { db }) =>
      ownCatalog(db, id) ?? (orDefault ? platformCatalog(db) : undefined) ?? null,
    discoverCatalogCampaignPagination: ({ id }: { id: string }, args: PageArgs, context) => {
      // Typed as unknown so that `has` accepts the targets of `putForward`, whose type is not
      // narrowed to campaigns.
      const shown = new Set<unknown>(shownCampaigns(context));
      return pageOf(
        putForward(context, id, "CAMPAIGN").filter((campaign) => shown.has(campaign)),
        args,
      );
    },
    discoverCategoryPagination: ({ id }: { id: string }, args: PageArgs, context) =>
      pageOf(putForward(context, id, "CATEGORY"), args),
  },
};
