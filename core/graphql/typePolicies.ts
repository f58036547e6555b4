/*
 * Tells the cache how to combine a new answer with what it holds, field by field. Growing lists
 * use one of two shared policies, depending on whether their position comes from a skip or from a
 * page and limit; other fields replace their list or merge their objects. A list's policy has to
 * match the arguments its queries send, since a wrong offset would lay a page over the wrong rows.
 * Policies made without key arguments keep one list per parent object, whatever the filter.
 */
import type { FieldPolicy, TypePolicies } from "@apollo/client";
import { pageIndexedPagination, replaceListPolicy, skipOffsetPagination } from "./pagination";

/**
 * These arguments decide which stored list an answer belongs to. Page, limit and skip are left out
 * on purpose of growing: were they part of the key, each page would become a list of its own.
 */
const list = ["filter", "sorter"];
const bySkip = skipOffsetPagination(list);
const byPage = pageIndexedPagination(list);
/**
 * Lets queries that select different fields of the same object add to each other, where the later
 * would otherwise replace the earlier.
 */
const mergeObjects: FieldPolicy = { merge: true };

/** Fields that grow, are replaced whole or are merged; every other one keeps its latest value. */
export const typePolicies: TypePolicies = {
  Query: {
    fields: {
      campaignPagination: bySkip,
      brandsPagination: bySkip,
      categoriesPagination: bySkip,
      offersPagination: bySkip,
      articlesPagination: bySkip,
      subventionReimbursementRequestPagination: bySkip,
      favoritePagination: byPage,
      orderItemPagination: byPage,
      discoverPagination: bySkip,
    },
  },
  CompanyAdmin: { fields: { gatheringPagination: byPage } },
  Gathering: { fields: { sessions: replaceListPolicy(), sessionsInfo: mergeObjects } },
  GatheringSession: {
    fields: { prices: replaceListPolicy(), viewerRegistrations: replaceListPolicy() },
  },
  Campaign: { fields: { offersPagination: bySkip } },
  CampaignSelection: { fields: { campaignPagination: byPage } },
  Brand: { fields: { offersPagination: bySkip } },
  Category: { fields: { childrenPagination: bySkip, campaignPagination: bySkip } },
  ArticleCategory: { fields: { articlesPagination: bySkip } },
  User: {
    fields: {
      notificationsPagination: bySkip,
      subventionPagination: byPage,
      gatheringPagination: byPage,
      gatheringSessionPagination: byPage,
      orderPagination: bySkip,
      // Read by several screens, which each want something else of it.
      beneficiariesPagination: mergeObjects,
    },
  },
  UserPreferences: { fields: { properties: mergeObjects } },
  Company: {
    fields: {
      discoverCatalogCampaignPagination: pageIndexedPagination(),
      newDiscoverCampaignPagination: bySkip,
      publicationsPagination: bySkip,
      subventionPagination: byPage,
      subventionInvoicePagination: bySkip,
      features: mergeObjects,
      featureConfig: mergeObjects,
      beneficiaryPagination: pageIndexedPagination(),
      pointsOfContactPagination: bySkip,
      questionCategoryPagination: bySkip,
    },
  },
  MangopayWallet: { fields: { mangopayBankwireDirectPayInPagination: bySkip } },
  Catalog: {
    fields: {
      campaignPagination: pageIndexedPagination([...list, "position"]),
      bestDealPagination: byPage,
    },
  },
  UserIntegrationConnectorConfig: { fields: { synchronisationsPagination: byPage } },
  CampaignCardInfos: { keyFields: ["campaignId"], merge: true },
};
