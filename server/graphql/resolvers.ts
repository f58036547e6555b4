import { allowanceResolvers } from "../allowances/resolvers";
import { actionResolvers } from "../catalog/resolvers/actions";
import { campaignResolvers } from "../catalog/resolvers/campaigns";
import { categoryResolvers } from "../catalog/resolvers/categories";
import { offerResolvers } from "../catalog/resolvers/offers";
import { showcaseResolvers } from "../catalog/resolvers/showcase";
import { filesResolvers } from "../files/resolvers";
import { pictureStockResolvers } from "../files/stock";
import { notificationResolvers } from "../notifications/resolvers";
import { consentResolvers } from "../people/consents";
import { peopleResolvers } from "../people/resolvers";
import { cartResolvers } from "../shopping/cartResolvers";
import { orderResolvers } from "../shopping/orderResolvers";
import type { Resolver, Resolvers } from "../resolvers";

/** Every domain's resolvers. A new domain adds its own here. */
const domains: Resolvers[] = [
  peopleResolvers,
  consentResolvers,
  notificationResolvers,
  filesResolvers,
  pictureStockResolvers,
  actionResolvers,
  campaignResolvers,
  categoryResolvers,
  offerResolvers,
  showcaseResolvers,
  allowanceResolvers,
  cartResolvers,
  orderResolvers,
];

const merged: Resolvers = {};
for (const domain of domains) {
  for (const [type, fields] of Object.entries(domain)) {
    const known = (merged[type] ??= {});
    for (const [field, resolver] of Object.entries(fields)) {
      if (Object.hasOwn(known, field)) throw new Error(`${type}.${field} has two resolvers`);
      known[field] = resolver;
    }
  }
}

export const resolverOf = (type: string, field: string): Resolver | undefined =>
  merged[type]?.[field];
