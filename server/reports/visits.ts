/*
 * Records who looks at which campaign, and counts these looks for a company's dashboard. Writing
 * and counting meet only in the campaignVisits table: countVisit keeps repeated requests out when
 * it writes, so the counts can simply take the number of rows.
 */
import type { CampaignRecord } from "../catalog/records";
import type { Context } from "../context";
import type { CompanyRecord } from "../people/records";
import { groupBy } from "../query/groupBy";
import { pageOf, type PageArgs } from "../query/page";

const halfHour = 30 * 60 * 1000;

/** Counts a look at a campaign. Its page asks several times, which is one look. */
export const countVisit = (
  { db, now, viewer, company }: Context,
  campaign: CampaignRecord,
): void => {
  if (!viewer || !company) return;
  const moment = now();
  // The id holds the number of the half hour since 1970, so the table itself tells a repeat. Looks
  // at 10:01 and 10:29 share an id and count once; 10:29 and 10:31 fall on either side of a
  // boundary and count twice.
  const id = [viewer.id, campaign.id, Math.floor(moment.getTime() / halfHour)].join(" ");
  if (db.campaignVisits.get(id)) return;
  db.campaignVisits.insert({
    __typename: "CampaignVisit",
    id,
    companyId: company.id,
    userId: viewer.id,
    campaign,
    createdAt: moment.toISOString(),
  });
};

const visitsOf = ({ id }: CompanyRecord, { db }: Context) =>
  db.campaignVisits.where(({ companyId }) => companyId === id);

export const totalVisits = (company: CompanyRecord, context: Context): number =>
  visitsOf(company, context).length;

/** The brands that a company's people look at, the most viewed first. */
export const brandViews = (company: CompanyRecord, args: PageArgs, context: Context) => {
  const visits = visitsOf(company, context);
  // Brands with equally many views are ordered by name, which keeps the pages stable.
  const brands = [...groupBy(visits, ({ campaign }) => campaign.brand)]
    .map(([node, views]) => ({ node, viewCount: views.length }))
    .toSorted((a, b) => b.viewCount - a.viewCount || a.node.name.localeCompare(b.node.name));
  const { totalCount, edges } = pageOf(brands, args);
  // Here viewCount covers all the company's visits, not just those of the brands on this page.
  // Each edge is flattened, so that the brand's own viewCount stands beside its node and cursor.
  return {
    totalCount,
    viewCount: visits.length,
    edges: edges.map(({ cursor, node }) => ({ cursor, ...node })),
  };
};
