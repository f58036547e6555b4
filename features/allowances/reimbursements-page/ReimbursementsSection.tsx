/*
 * Draws one titled group of requests, each row a link that opens its request on the reimbursements
 * page. It fetches nothing and keeps the order it is given.
 */
import { ReimbursementLegend } from "../reimbursement-proofs/ReimbursementLegend";
import type { ReimbursementListItemFragment } from "../allowance-detail/AllowanceDetail.generated";
import { ReimbursementLink } from "../allowance-detail/ReimbursementLink";
import { ReimbursementListItem } from "../allowance-detail/ReimbursementListItem";

interface ReimbursementsSectionProps {
  title: string;
  /**
   * An empty list would still draw the heading and an empty frame, so the pending list checks the
   * length before it comes here.
   */
  reimbursements: readonly ReimbursementListItemFragment[];
}

export const ReimbursementsSection = ({ title, reimbursements }: ReimbursementsSectionProps) => (
  <section>
    <ReimbursementLegend as="h2" className="mb-2">
      {title}
    </ReimbursementLegend>
    <ul className="rounded-xl border border-neutral-lighter px-4 md:px-6">
      {reimbursements.map((reimbursement) => (
        <li key={reimbursement.id} className="border-b border-neutral-lighter last:border-0">
          <ReimbursementLink to="/advantages/reimbursements" reimbursementId={reimbursement.id}>
            <ReimbursementListItem reimbursement={reimbursement} />
          </ReimbursementLink>
        </li>
      ))}
    </ul>
  </section>
);
