/*
 * Creates the empty, typed tables that the seeding fills and the visibility rules read. Each call
 * gives a fresh set, so two databases share no records through it. Many records hold others
 * directly, such as a campaign its offers, so a record added to a table must also be linked where
 * its owner lists it.
 */
import { Collection } from "../collection";
import type {
  BrandRecord,
  CampaignRecord,
  CampaignSelectionRecord,
  CatalogRecord,
  CategoryRecord,
  ClaimedCouponRecord,
  DiscoverRecord,
  FavoriteRecord,
  NetPromoterScoreRecord,
  OfferRecord,
  ProductRecord,
  ProductVariantRecord,
  StoreRecord,
} from "./records";

export const createCatalogTables = () => ({
  catalogs: new Collection<CatalogRecord>(),
  categories: new Collection<CategoryRecord>(),
  brands: new Collection<BrandRecord>(),
  stores: new Collection<StoreRecord>(),
  campaigns: new Collection<CampaignRecord>(),
  offers: new Collection<OfferRecord>(),
  products: new Collection<ProductRecord>(),
  productVariants: new Collection<ProductVariantRecord>(),
  campaignSelections: new Collection<CampaignSelectionRecord>(),
  discovers: new Collection<DiscoverRecord>(),
  favorites: new Collection<FavoriteRecord>(),
  claimedCoupons: new Collection<ClaimedCouponRecord>(),
  netPromoterScores: new Collection<NetPromoterScoreRecord>(),
});
