/*
 * Puts together the page of an employee's claims: the state of payments, the pending requests, the
 * decided ones and the drawer over them. Which drawer is open stands in the URL: `search` is
 * handed to the drawer, and closing or finishing there navigates to this same page with other
 * search values. The sections fetch their own data and don't wait for each other.
 */
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import type { ReimbursementsSearch } from "../advantages-page/advantagesSearchSchema";
import { UserSubventionDrawer } from "../allowance-drawer/UserSubventionDrawer";
import { useFreshReimbursements } from "../reimbursement-detail/useFreshReimbursements";
import {
  useReimbursementsRouteQuery,
  UserPendingReimbursementsListDocument,
  type ReimbursementsRouteViewerFragment,
} from "./ReimbursementsPage.generated";
import { ReimbursementsPageHeader } from "./ReimbursementsPageHeader";
import { UserPaymentsStatus } from "./UserPaymentsStatus";
import { UserPendingReimbursementsList } from "./UserPendingReimbursementsList";
import { UserReimbursementsList } from "./UserReimbursementsList";

interface ReimbursementsPageProps {
  search: ReimbursementsSearch;
  /** As the page was opened. */
  viewer: ReimbursementsRouteViewerFragment;
}

/** All that the employee has claimed, and what is missing before it can be paid. */
export const ReimbursementsPage = ({ search, viewer }: ReimbursementsPageProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "ReimbursementsPageHeader" });
  const navigate = useNavigate();
  // Personal data that are completed here open the way to a request.
  const { data } = useReimbursementsRouteQuery();
  useFreshReimbursements(UserPendingReimbursementsListDocument);

  // Replaces the history entry, so Back doesn't run through drawers that were opened and closed.
  // An empty search removes the drawer's values from the URL.
  const go = (next: ReimbursementsSearch) =>
    void navigate({
      to: "/advantages/reimbursements",
      search: next,
      replace: true,
      resetScroll: false,
    });
  // The header is there twice and CSS shows one: above the payment status on wide screens, below
  // it on narrow ones. Both are mounted, so its query hook runs in both.
  return (
    <>
      <title>{`${t("mobileTitle")} · Plenvo`}</title>
      <MobileAppHeader title={t("mobileTitle")} backTo="/advantages" />
      <PageColumn className="gap-6 md:gap-8">
        <ReimbursementsPageHeader className="max-md:hidden" />
        <UserPaymentsStatus />
        <ReimbursementsPageHeader className="md:hidden" />
        <UserPendingReimbursementsList />
        <UserReimbursementsList />
      </PageColumn>
      <UserSubventionDrawer
        {...search}
        viewer={data?.viewer ?? viewer}
        onClose={() => go({})}
        onSuccess={() => go({ drawerName: "reimbursementFunnel" })}
      />
    </>
  );
};
