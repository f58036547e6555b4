/*
 * Counts claimed coupons by category for one company, going through each coupon's user and offer.
 */
import type { CompanyOfferClickCategoryArgsFilter } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { CompanyRecord } from "../people/records";
import { matches } from "../query/filter";
import { byCategory } from "./categories";

/** The promo codes that a company's people have asked for, by category, the most first. */
export const categoryClicks = (
  { id }: CompanyRecord,
  { filter }: { filter?: CompanyOfferClickCategoryArgsFilter | null },
  { db }: Context,
) => {
  // The filter's createdAt is tested against the time of claiming.
  const clicks = db.claimedCoupons.where(
    (coupon) =>
      db.users.get(coupon.userId)?.companyId === id &&
      matches(coupon, filter, { createdAt: ({ claimedAt }) => claimedAt }),
  );
  const edges = byCategory(clicks, ({ offerId }) => db.offers.get(offerId))
    .map(([node, rows]) => ({ node, clickCount: rows.length }))
    .toSorted((a, b) => b.clickCount - a.clickCount)
    .map((edge, index) => ({ cursor: String(index), ...edge }));
  // Both totals come from the edges, so a coupon whose offer or category can't be found counts in
  // neither. Two categories with 3 and 2 clicks give a totalCount of 2 and a clickCount of 5.
  return {
    totalCount: edges.length,
    clickCount: edges.reduce((total, { clickCount }) => total + clickCount, 0),
    edges,
  };
};
