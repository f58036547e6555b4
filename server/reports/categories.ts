import type { CategoryRecord, OfferRecord } from "../catalog/records";

/** The main category that an offer counts for: one alone, so that shares add up to the whole. */
const categoryOf = ({ categories, campaign }: OfferRecord): CategoryRecord | undefined => {
  const first = categories[0] ?? campaign.categories[0];
  return first?.parent ?? first;
};

/** Rows by the main category of what they are about. */
export const byCategory = <Row>(rows: Row[], offerOf: (row: Row) => OfferRecord | undefined) => {
  const groups = new Map<CategoryRecord, Row[]>();
  for (const row of rows) {
    const offer = offerOf(row);
    const category = offer && categoryOf(offer);
    if (category) groups.set(category, [...(groups.get(category) ?? []), row]);
  }
  return [...groups];
};
