import type { PaymentAcceptedPageQuery } from "./PaymentAcceptedPage.generated";

type Order = NonNullable<PaymentAcceptedPageQuery["order"]>;

/** The campaigns of an order with the articles bought from each, as search analytics take them. */
export const purchasedCampaigns = ({ orderItemPagination }: Order) => {
  const quantities = new Map<string, number>();
  for (const { node } of orderItemPagination.edges) {
    const id = node.offer.campaign?.id;
    if (id) quantities.set(id, (quantities.get(id) ?? 0) + node.quantity);
  }
  return {
    objectIDs: [...quantities.keys()],
    objectData: [...quantities.values()].map((quantity) => ({ quantity })),
  };
};
