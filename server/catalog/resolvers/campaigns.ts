/*
 * Answers queries for campaigns and fills in the fields that a stored campaign, campaign edge or
 * brand lacks. Campaigns and their offers come in through the visibility functions, and pass from
 * there to filtering, sorting and paging or to the deal and allowance calculations. What depends
 * on the viewer, such as favourites and scores, is looked up per request and never written to the
 * record.
 */
import type { CampaignPaginationArgsFilter } from "../../../core/graphql/types.generated";
import { discountsOnCampaign, fundsOnCampaign } from "../../allowances/offers";
import { schemaIdsOf } from "../../allowances/scope";
import { usageOf } from "../../allowances/usage";
import type { Context } from "../../context";
import { pictureUrl } from "../../files/resolvers";
import type { Fields } from "../../query/fields";
import { matches } from "../../query/filter";
import { listOf, type ListArgs } from "../../query/list";
import { pageOf } from "../../query/page";
import { sortRows } from "../../query/sort";
import type { Resolvers } from "../../resolvers";
import { reservedOf } from "../../shopping/carts";
import { bestDeal } from "../deals";
import type { BrandRecord, CampaignRecord, CategoryRecord, OfferRecord } from "../records";
import { offersOf, shownCampaign, shownCampaigns } from "../visibility";
import { listCategories } from "./categories";
import { localText } from "./text";

/**
 * A category without a parent stands for itself. The Set drops repeats by identity and keeps the
 * first order: two categories under A and a top-level B give A, B.
 */
const parentsOf = ({ categories }: CampaignRecord): CategoryRecord[] => [
  ...new Set(categories.map((category) => category.parent ?? category)),
];

/** How often each value occurs, for the choices of a filter. */
const countValues = (values: string[]) =>
  [...new Set(values)].map((value) => ({
    value,
    count: values.filter((other) => other === value).length,
  }));

/**
 * Without a viewer the id is undefined, which equals no stored userId, so the answer is false.
 */
const isFavorite = ({ db, viewer }: Context, campaign: CampaignRecord): boolean =>
  db.favorites.find(
    (favorite) => favorite.userId === viewer?.id && favorite.campaign === campaign,
  ) !== undefined;

const cardInfos = (campaign: CampaignRecord, context: Context) => {
  // The edge's bestOffer comes from the same call on the same offers, so the discount on a card
  // belongs to that offer.
  const { deal } = bestDeal(offersOf(context, campaign));
  return {
    campaignId: campaign.id,
    isFavorite: isFavorite(context, campaign),
    discount: deal,
    fundSubventionsCount: fundsOnCampaign(context, campaign).length,
  };
};

/**
 * Used by listOf when it works on campaigns. An offer is spread into a new object before its
 * categories are replaced, so the stored one stays as it is: an offer in a category under A is
 * seen with both that category and A.
 */
export const campaignFields = (context: Context): Fields<CampaignRecord> => ({
  // Gives both languages, whichever one the request asks for.
  name: ({ name }) => [name.fr, name.en],
  // What is in a category is in the one above it too.
  offers: (campaign) =>
    offersOf(context, campaign).map((offer) => ({
      ...offer,
      categories: offer.categories.flatMap((own) => (own.parent ? [own, own.parent] : [own])),
    })),
});

export const campaignResolvers: Resolvers = {
  Query: {
    campaign: (_source, { campaignId }: { campaignId: string }, context) =>
      shownCampaign(context, campaignId) ?? null,
    campaignPagination: (
      _source,
      { filter, ...args }: ListArgs & { filter?: CampaignPaginationArgsFilter | null },
      context,
    ) => {
      // The scheme is taken out because a campaign record has no such field; it is looked up
      // through schemaIdsOf below, and listOf gets the rest. A null filter becomes an empty one.
      const { subventionSchemaId: schemaId, ...rest } = filter ?? {};
      const all = shownCampaigns(context);
      return listOf(
        schemaId
          ? all.filter((campaign) => schemaIdsOf(context.db, campaign).includes(schemaId))
          : all,
        { ...args, filter: rest },
        campaignFields(context),
      );
    },
    campaignCardInformations: (_source, { campaignIds }: { campaignIds: string[] }, context) =>
      campaignIds.flatMap((id) => {
        // An id that is unknown or hidden is dropped without an error, so the answer can be
        // shorter than the question. Match cards by campaignId, not by place.
        const campaign = shownCampaign(context, id);
        return campaign ? [cardInfos(campaign, context)] : [];
      }),
  },

  Campaign: {
    name: localText("name"),
    descriptionHTML: localText("descriptionHTML"),
    instructionsHTML: localText("instructionsHTML"),
    cover: ({ coverId }: CampaignRecord, _args, { db }) => db.pictures.get(coverId) ?? null,
    coverURL: ({ coverId }: CampaignRecord, _args, context) => pictureUrl(context, coverId),
    // The same address as coverURL; no smaller picture is asked for.
    thumbnailURL: ({ coverId }: CampaignRecord, _args, context) => pictureUrl(context, coverId),
    // An offer counts as internal once it is bound to one catalogue.
    hasInternalOffer: (campaign: CampaignRecord, _args, context) =>
      offersOf(context, campaign).some(({ onlyInCatalogId }) => onlyInCatalogId !== null),
    isFavorite: (campaign: CampaignRecord, _args, context) => isFavorite(context, campaign),
    cardInfos: (campaign: CampaignRecord, _args, context) => cardInfos(campaign, context),
    netPromoterScore: ({ id }: CampaignRecord, _args, { db, viewer }) =>
      db.netPromoterScores.find(
        ({ campaignId, userId }) => campaignId === id && userId === viewer?.id,
      ) ?? null,
    categoriesPagination: ({ categories }: CampaignRecord, args: ListArgs, context) =>
      listCategories(categories, args, context),
    parentCategoriesPagination: (campaign: CampaignRecord, args: ListArgs, context) =>
      listCategories(parentsOf(campaign), args, context),
    offersPagination: (campaign: CampaignRecord, args: ListArgs, context) => {
      // Filtered here rather than through listOf, because the counts below need the matching
      // offers before they are cut into a page.
      const offers = offersOf(context, campaign).filter((offer) =>
        matches<OfferRecord>(offer, args.filter),
      );
      // The counts cover the whole filtered list, not the page. Offers with the cities Paris and
      // Lyon, Paris, and none give Paris 2 and Lyon 1; an offer that holds everywhere adds to no
      // city.
      return {
        ...pageOf(sortRows(offers, args.sorter), args),
        types: countValues(offers.map(({ type }) => type)),
        locations: countValues(offers.flatMap(({ cities }) => cities)),
      };
    },
    // The reserved amount is looked up by the user of the grant and the allowance together, so
    // each discount is set against its own share of the cart.
    viewerDiscountSubventionsWithUsage: (campaign: CampaignRecord, _args, context) =>
      discountsOnCampaign(context, campaign).map((granted) =>
        // Beside what waits in the cart, so that the next article costs there what it costs here.
        usageOf(granted, reservedOf(context, granted.grant.userId, granted.allowance.id)),
      ),
  },

  CatalogCampaignEdge: {
    bestOffer: ({ node }: { node: CampaignRecord }, _args, context) =>
      bestDeal(offersOf(context, node)).offer,
    parentCategories: ({ node }: { node: CampaignRecord }) => parentsOf(node),
  },

  RewardDiscount: { description: localText("description") },

  Brand: {
    descriptionHTML: localText("descriptionHTML"),
    logo: ({ logoId }: BrandRecord, _args, { db }) => db.pictures.get(logoId) ?? null,
    logoURL: ({ logoId }: BrandRecord, _args, context) => pictureUrl(context, logoId),
  },
};
