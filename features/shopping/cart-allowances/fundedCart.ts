import type { ViewerCartQuery } from "../cart-page/CartPage.generated";

/** The viewer's cart with everything that its screens read. */
export type FundedCart = NonNullable<NonNullable<ViewerCartQuery["viewer"]>["activeCart"]>;
export type FundEdge = FundedCart["subventionsPagination"]["edges"][number];

/** Some allowances have rules that must be told where they are used. */
export const legalNoticeOf = ({ node }: FundEdge): string | null | undefined =>
  node.subventionSchema?.legalNotice;
