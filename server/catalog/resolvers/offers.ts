/*
 * Fills in the fields of offers and products and prices a variant for a chosen date. The kinds of
 * offer share one set of resolvers, to which the claimable coupon adds the viewer's own codes.
 * Lists already held by the record are paged as they are, while discounts and claimed coupons are
 * looked up through the context.
 */
import { ApiError } from "../../errors";
import { listOf, type ListArgs } from "../../query/list";
import type { Resolver, Resolvers } from "../../resolvers";
import { discountsOnOffer } from "../../allowances/offers";
import { stockLeft, toInventoryQuantity } from "../../shopping/stock";
import { priceOn } from "../dynamicPrice";
import type { OfferRecord, ProductRecord, StoreRecord } from "../records";
import { shownOffer } from "../visibility";
import { listCategories } from "./categories";
import { localText } from "./text";

const storeFields = {
  // Gives the search the street line, postcode and city of a store; its region code and brand are
  // not among them.
  search: ({ address }: StoreRecord) => [address.address1, address.zip, address.city],
};

/**
 * Shared by reference between the kinds of offer, so a field added here appears on them all, the
 * claimable coupon included through its spread.
 */
const offerFields: Record<string, Resolver> = {
  name: localText("name"),
  descriptionHTML: localText("descriptionHTML"),
  categoriesPagination: ({ categories }: OfferRecord, args: ListArgs, context) =>
    listCategories(categories, args, context),
  storePagination: ({ stores }: OfferRecord, args: ListArgs) => listOf(stores, args, storeFields),
  subventionsPagination: (offer: OfferRecord, args: ListArgs, context) =>
    listOf(discountsOnOffer(context, offer), args),
};

export const offerResolvers: Resolvers = {
  Query: {
    productVariantGetDynamicPrice: (
      _source,
      { productVariantId, input }: { productVariantId: string; input: { date: string } },
      context,
    ) => {
      const variant = context.db.productVariants.get(productVariantId);
      // The variant has no visibility of its own and follows its product's offer. A hidden offer
      // gives the same error as an unknown variant.
      if (!variant || !shownOffer(context, variant.product.offer.id))
        throw new ApiError("product-variant/not-found", "Unknown variant");
      const price = priceOn(variant, new Date(input.date), context.now());
      const left = stockLeft(context, variant, input.date);
      // Without a price the empty result goes back as it is, with no stock. Otherwise the quantity
      // stands after the spread, so the stock left for that date wins over any quantity in the
      // price.
      return price && { ...price, inventoryQuantity: toInventoryQuantity(left) };
    },
  },

  OfferBase: offerFields,
  OfferUrl: offerFields,
  OfferCouponPublic: offerFields,
  OfferGiftCard: offerFields,
  OfferTicket: offerFields,
  OfferCouponClaimable: {
    ...offerFields,
    // Without a viewer no userId matches, and the list is empty rather than an error.
    viewerClaimedCouponsPagination: ({ id }: OfferRecord, args: ListArgs, { db, viewer }) =>
      listOf(
        db.claimedCoupons.where(({ offerId, userId }) => offerId === id && userId === viewer?.id),
        args,
      ),
  },

  VoucherReward: { reward: localText("reward") },

  Product: {
    name: localText("name"),
    productVariantPagination: ({ variants }: ProductRecord, args: ListArgs) =>
      listOf(variants, args),
  },
};
