/*
 * Gives the shapes of the catalogue's rows; nothing here runs. A campaign lists its offers and
 * each offer points back to its campaign, as a product and its offer point to each other, so a
 * walk through them can go round for ever and JSON.stringify throws on such a cycle. Resolvers
 * compare campaigns and categories by object identity, so a copy of a record no longer matches the
 * original. The __typename literals tell the members of a union apart.
 */
import type { Entity } from "../collection";

/** A text of the catalogue; the request's language decides. */
export interface LocalText {
  fr: string;
  en: string;
}

// Records of the catalogue hold one another rather than ids: filters and answers reach through them.

export interface CatalogRecord extends Entity {
  __typename: "Catalog";
  /** Null for the platform's own, which companies without one use. */
  companyId: string | null;
}

export interface CategoryRecord extends Entity {
  __typename: "Category";
  name: LocalText;
  /**
   * Null at the top level. The resolvers look one step up and no further, so a third level would
   * not be counted in the first.
   */
  parent: CategoryRecord | null;
  tags: string[];
  /**
   * Put straight behind the context's origin with nothing added, so the slash between them has to
   * be in one of the two.
   */
  iconPath: string;
  backgroundPath: string;
}

export interface BrandRecord extends Entity {
  __typename: "Brand";
  name: string;
  logoId: string;
  descriptionHTML: LocalText;
}

export interface StoreRecord extends Entity {
  __typename: "Store";
  brandId: string;
  address: {
    __typename: "Address";
    id: string;
    address1: string;
    address2: null;
    zip: string;
    city: string;
    /** Region code. */
    province: string;
    country: "FR";
    formattedAddress: string;
  };
  latitude: number;
  longitude: number;
}

export type PublicationState = "DRAFT" | "PUBLISHED" | "UNPUBLISHED";

export interface CampaignRecord extends Entity {
  __typename: "Campaign";
  name: LocalText;
  status: PublicationState;
  startsAt: string;
  endsAt: string | null;
  createdAt: string;
  brand: BrandRecord;
  /**
   * Key of a row in the picture store; the cover resolves to null when there is no such row.
   */
  coverId: string;
  descriptionHTML: LocalText;
  instructionsHTML: LocalText;
  categories: CategoryRecord[];
  /** The one catalogue that shows the campaign; null for all. */
  onlyInCatalogId: string | null;
  totalViewCount: number;
  /**
   * The campaign resolvers read these through offersOf, which takes the context as well, rather
   * than from here.
   */
  offers: OfferRecord[];
}

/**
 * Check __typename before reading an amount: it comes with a currency in a flat discount and
 * without one in a percentage.
 */
export type VoucherRecord = { id: string } & (
  | {
      __typename: "VoucherAmountCurrencyUpdate";
      currency: "EUR";
      previousAmount: number;
      nextAmount: number;
    }
  | { __typename: "VoucherFlatDiscount"; amount: number; currency: "EUR" }
  | { __typename: "VoucherPercentDiscount"; amount: number }
  | { __typename: "VoucherReward"; quantity: number | null; reward: LocalText }
);

interface OfferBaseRecord extends Entity {
  /**
   * Not tied to __typename by the types: the compiler accepts any pair of the two, so narrow on
   * __typename to reach the fields of one kind.
   */
  type: "BASE" | "COUPON_CLAIMABLE" | "COUPON_PUBLIC" | "GIFT_CARD" | "TICKET" | "URL";
  status: PublicationState;
  name: LocalText;
  descriptionHTML: LocalText;
  startsAt: string;
  endsAt: string | null;
  campaign: CampaignRecord;
  brand: BrandRecord;
  /** Place in its campaign. */
  position: number;
  url: { __typename: "Url"; id: string; href: string } | null;
  voucher: VoucherRecord | null;
  availableOnline: boolean;
  availableCountry: boolean;
  displayNoMoreItemsAvailableMessage: boolean;
  categories: CategoryRecord[];
  stores: StoreRecord[];
  /** Where its price holds; empty for everywhere. */
  cities: string[];
  onlyInCatalogId: string | null;
}

interface CouponPublicOffer extends OfferBaseRecord {
  __typename: "OfferCouponPublic";
  coupon: { __typename: "Coupon"; id: string; value: string; expiresAt: string | null };
}

export interface CouponClaimableOffer extends OfferBaseRecord {
  __typename: "OfferCouponClaimable";
  /**
   * In minutes, counted from an earlier claim by the same person; null sets no wait.
   */
  claimInterval: number | null;
  /**
   * Claims per person; null and 0 both set no limit.
   */
  claimCountMax: number | null;
  /**
   * Goes down by one with each claim. Null counts as none left here, unlike in a product variant.
   */
  inventoryQuantity: number | null;
  expiresAt: string | null;
}

export interface ProductOffer extends OfferBaseRecord {
  __typename: "OfferGiftCard" | "OfferTicket";
  product: ProductRecord;
}

export type OfferRecord =
  | CouponPublicOffer
  | CouponClaimableOffer
  | ProductOffer
  | (OfferBaseRecord & { __typename: "OfferBase" | "OfferUrl" });

export type DiscountRecord = { id: string } & (
  | { __typename: "DiscountFlat"; amountOff: number; percentOffComputed: number | null }
  | { __typename: "DiscountPercentage"; percentOff: number }
);

export interface ProductRecord extends Entity {
  __typename: "Product";
  name: LocalText;
  type: "GIFT_CARD" | "TICKET";
  brand: BrandRecord;
  offer: ProductOffer;
  expiresAt: string | null;
  expiresInDays: number | null;
  discount: DiscountRecord | null;
  metadata: {
    beneficiaryFirstNameRequired: boolean;
    beneficiaryLastNameRequired: boolean;
    beneficiaryBirthdateRequired: boolean;
    sharedBeneficaryInformation: boolean;
    dateRequired: boolean;
    timeRequired: boolean;
  };
  variants: ProductVariantRecord[];
}

/**
 * A type rather than an interface, since an interface cannot extend a union. A range has no
 * priceValue, so narrow on __typename before reading a price.
 */
export type ProductVariantRecord = Entity & {
  product: ProductRecord;
  priceCurrency: "EUR";
  /** Null, -1 and 11 mean without limit. */
  inventoryQuantity: number | null;
} & (
    | { __typename: "ProductVariantPriceFixed" | "ProductVariantPriceDynamic"; priceValue: number }
    | { __typename: "ProductVariantPriceRange"; priceMin: number; priceMax: number }
  );

export interface CampaignSelectionRecord extends Entity {
  __typename: "CampaignSelection";
  name: LocalText;
  coverId: string;
  description: LocalText;
  descriptionHTML: LocalText;
  campaigns: CampaignRecord[];
  /** Null for everybody's. */
  companyId: string | null;
}

export interface DiscoverRecord extends Entity {
  __typename: "Discover";
  companyId: string | null;
  targetType: "CAMPAIGN" | "CATEGORY" | "INTERNAL_OFFERS";
  /**
   * Not tied to targetType by the types, so a reader has to check for null and then look at the
   * target's own __typename.
   */
  target: CampaignRecord | CategoryRecord | null;
}

/**
 * The toggle removes a row it finds for the same person and campaign before it would add another,
 * which keeps them to one.
 */
export interface FavoriteRecord extends Entity {
  __typename: "Favorite";
  userId: string;
  campaign: CampaignRecord;
  createdAt: string;
}

export interface ClaimedCouponRecord extends Entity {
  __typename: "ClaimedCoupon";
  userId: string;
  offerId: string;
  value: string;
  /**
   * Parsed back into a time to tell whether the claim interval has passed.
   */
  claimedAt: string;
}

export interface NetPromoterScoreRecord extends Entity {
  __typename: "NetPromoterScore";
  userId: string;
  campaignId: string;
  /**
   * The type allows any number; checkScore narrows it to 0, 1 or 2 before it is stored.
   */
  score: number;
  comment: string | null;
}
