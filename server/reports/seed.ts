/*
 * Invents a past for the activated people of each company: campaigns they have looked at and
 * coupon codes they have claimed. All draws come from one generator with a fixed seed, so the
 * order of the loops and of the calls within them decides the result.
 */
import type { Database } from "../database";
import { createRandom } from "../random";

const day = 24 * 60 * 60 * 1000;

/** What people have looked at and which codes they asked for. The demo accounts begin afresh. */
export const seedReports = (db: Database, now: Date): void => {
  const { between, next, pick } = createRandom(12_101);
  const people = db.users.where(
    ({ companyId, status, email }) =>
      companyId !== null && status === "ACTIVATED" && !email.endsWith("@demo.example"),
  );
  // Sorted by views because the draw below favours low positions.
  const campaigns = db.campaigns
    .where(({ status, onlyInCatalogId }) => status === "PUBLISHED" && onlyInCatalogId === null)
    .toSorted((a, b) => b.totalViewCount - a.totalViewCount);
  const codes = db.offers.where(({ type }) => type === "COUPON_CLAIMABLE");

  for (const user of people) {
    const daysHere = Math.floor((now.getTime() - Date.parse(user.createdAt)) / day);
    // A moment between the person's arrival and now. For somebody who arrived less than a day ago
    // daysHere is 0, and the moment is now itself.
    const somedayHere = () => new Date(now.getTime() - next() * daysHere * day).toISOString();
    // Cubing a draw between 0 and 1 pulls it towards 0: with 80 campaigns, 0.5 becomes 0.125 and
    // picks position 10 rather than 40. Without campaigns nothing is found and nothing inserted.
    for (let visit = between(0, 12); visit > 0; visit -= 1) {
      // The popular ones far more often.
      const campaign = campaigns[Math.floor(next() ** 3 * campaigns.length)];
      if (campaign)
        db.campaignVisits.insert({
          __typename: "CampaignVisit",
          id: `${user.id} earlier ${visit}`,
          companyId: user.companyId ?? "",
          userId: user.id,
          campaign,
          createdAt: somedayHere(),
        });
    }
    // There must be at least one offer to pick from, as its id is read at once.
    if (codes.length)
      for (let claim = between(0, 2); claim > 0; claim -= 1)
        db.claimedCoupons.insert({
          __typename: "ClaimedCoupon",
          id: `claimed-${user.id}-${claim}`,
          userId: user.id,
          offerId: pick(codes).id,
          value: `PLV${between(100_000, 999_999)}`,
          claimedAt: somedayHere(),
        });
  }
};
