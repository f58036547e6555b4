import type { AdvantageDetailFragment } from "./AllowanceDetail.generated";

type Edge = Pick<
  AdvantageDetailFragment,
  | "amountTotal"
  | "amountConsumed"
  | "quantityTotal"
  | "quantityConsumed"
  | "remainingReimbursementRequests"
> & { node: Pick<AdvantageDetailFragment["node"], "__typename" | "spendingModes"> };

/** It can be spent on offers. A discount in percent ends with its articles. */
export const canSeeOffers = ({ node, quantityTotal, quantityConsumed }: Edge): boolean =>
  Boolean(node.spendingModes?.includes("APP")) &&
  (node.__typename !== "SubventionDiscountPercentage" ||
    !quantityTotal ||
    (quantityConsumed !== null && quantityConsumed < quantityTotal));

/** Expenses can be claimed against it, as long as something is left of it. */
export const canAskForMoney = (edge: Edge): boolean =>
  edge.node.__typename === "SubventionFund" &&
  Boolean(edge.node.spendingModes?.includes("REIMBURSEMENT")) &&
  edge.amountConsumed !== edge.amountTotal &&
  edge.remainingReimbursementRequests !== 0;
