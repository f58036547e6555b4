/*
 * Builds the product behind a ticket or gift card offer, with its discount and variants, and
 * stores them all. Product, offer and variants refer to one another, so the order in `addProduct`
 * matters: the product is made with no variants, then the variants, then the offer, and only then
 * do the tables get them. The `sort` of the prices decides the kind and number of variants and
 * whether a discount is possible.
 */
import type { Random } from "../../random";
import type { Sale } from "../data/shelves";
import type {
  DiscountRecord,
  LocalText,
  ProductOffer,
  ProductRecord,
  ProductVariantRecord,
} from "../records";
import { stableId } from "../stableId";
import { addOffer, inDays, shared, type Setting } from "./offerBase";

/** Mostly plenty, sometimes a few, sometimes none; null, -1 and 11 are without limit. */
const stocks = [null, null, -1, 11, 240, 85, 24, 6, 3, 0];

const discountOf = (
  random: Random,
  id: string,
  prices: Prices,
  most: number,
): DiscountRecord | null => {
  const price = firstPrice(prices);
  // One draw picks the kind: below 0.12 no discount, up to 0.75 a percentage, above that a flat
  // amount.
  const draw = random.next();
  if (draw < 0.12) return null;
  const percentOff = random.between(3, most);
  if (draw < 0.75) return { __typename: "DiscountPercentage", id: `discount-${id}`, percentOff };
  // Rounds to steps of 50, with 50 as the least. 20 percent of 2990 gives 598, so 600 off, which
  // is then shown as 20.1 percent. 3 percent of 500 would round to 0 and becomes 50.
  const amountOff = Math.max(50, Math.round((price * percentOff) / 5000) * 50);
  return {
    __typename: "DiscountFlat",
    id: `discount-${id}`,
    amountOff,
    percentOffComputed: hasOnePrice(prices) ? Number(((amountOff / price) * 100).toFixed(1)) : null,
  };
};

/**
 * Fixed prices give one variant for each value, in order; the other two sorts give a single
 * variant.
 */
export type Prices =
  | { sort: "fixed"; values: number[] }
  | { sort: "dated"; from: number }
  | { sort: "range"; min: number; max: number };

/**
 * The base for a flat discount: the first of several fixed values, or the bottom of a range. An
 * empty list counts as 0.
 */
const firstPrice = (prices: Prices): number => {
  if (prices.sort === "fixed") return prices.values[0] ?? 0;
  return prices.sort === "dated" ? prices.from : prices.min;
};

/** Otherwise an amount off is another percentage for each value. */
const hasOnePrice = (prices: Prices) => prices.sort === "fixed" && prices.values.length === 1;

const variantsOf = (
  product: ProductRecord,
  prices: Prices,
  random: Random,
): ProductVariantRecord[] => {
  // A function and not a shared object, so that each variant gets its own id and its own stock
  // draw. Only tickets with fixed prices have a stock here; null stands for the rest.
  const common = (index: number) => ({
    id: stableId(`variant ${product.id} ${index}`),
    product,
    priceCurrency: "EUR" as const,
    inventoryQuantity:
      product.type === "TICKET" && prices.sort === "fixed" ? random.pick(stocks) : null,
  });
  if (prices.sort === "fixed")
    return prices.values.map((priceValue, index) => ({
      ...common(index),
      __typename: "ProductVariantPriceFixed",
      priceValue,
    }));
  if (prices.sort === "dated")
    return [{ ...common(0), __typename: "ProductVariantPriceDynamic", priceValue: prices.from }];
  return [
    {
      ...common(0),
      __typename: "ProductVariantPriceRange",
      priceMin: prices.min,
      priceMax: prices.max,
    },
  ];
};

/** A gift card or tickets, with the product behind the offer. */
export const addProduct = (
  setting: Setting,
  sale: Sale,
  name: LocalText,
  position: number,
  prices: Prices,
  cities: string[] = [],
): void => {
  const { db, random, now, campaign, stores } = setting;
  // The expiry moves from the offer to the product: tickets always get a date, a year ahead if
  // none was drawn, while gift cards get a number of days instead.
  const { expiresAt, ...base } = shared(setting, sale, name, position);
  const isTicket = sale === "tickets" || sale === "dated";
  // Names are asked for on about half of the dated tickets, and a birthdate only where names are.
  const isNamed = sale === "dated" && random.next() < 0.5;
  const product: ProductRecord = {
    __typename: "Product",
    id: stableId(`product ${base.id}`),
    // Carts and receipts show it without its brand beside it.
    name: { fr: `${campaign.brand.name} – ${name.fr}`, en: `${campaign.brand.name} – ${name.en}` },
    type: isTicket ? "TICKET" : "GIFT_CARD",
    brand: campaign.brand,
    // Each holds the other.
    get offer() {
      // `offer` is declared further down, and the getter delays the read until then. Reading
      // `product.offer` earlier, or spreading `product`, which runs the getter, would throw.
      return offer;
    },
    expiresAt: isTicket ? (expiresAt ?? inDays(now, 365)) : null,
    expiresInDays: isTicket ? null : random.pick([180, 365, 730]),
    discount:
      prices.sort === "dated" ? null : discountOf(random, base.id, prices, isTicket ? 35 : 12),
    metadata: {
      beneficiaryFirstNameRequired: isNamed,
      beneficiaryLastNameRequired: isNamed,
      beneficiaryBirthdateRequired: isNamed && random.next() < 0.4,
      sharedBeneficaryInformation: false,
      dateRequired: sale === "dated",
      timeRequired: sale === "dated" && random.next() < 0.3,
    },
    variants: [],
  };
  // Has to follow the product, because each variant holds it and takes its id and type from it.
  product.variants = variantsOf(product, prices, random);
  // When cities are given, only the shops in those cities are kept.
  const offer: ProductOffer = {
    ...base,
    __typename: isTicket ? "OfferTicket" : "OfferGiftCard",
    type: isTicket ? "TICKET" : "GIFT_CARD",
    cities,
    stores: cities.length ? stores.filter(({ address }) => cities.includes(address.city)) : stores,
    product,
  };
  addOffer(db, offer);
  db.products.insert(product);
  for (const variant of product.variants) db.productVariants.insert(variant);
};
