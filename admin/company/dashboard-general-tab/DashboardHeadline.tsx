import { DashboardSavingsCard } from "../dashboard-headline-cards/DashboardSavingsCard";
import { DashboardSubventionsConsumptionCard } from "../dashboard-headline-cards/DashboardSubventionsConsumptionCard";
import { DashboardUsersCard } from "../dashboard-headline-cards/DashboardUsersCard";
import { DashboardWalletBalanceCard } from "../dashboard-headline-cards/DashboardWalletBalanceCard";
import type { DashboardGeneralTabCompanyFragment } from "./DashboardGeneralTab.generated";

interface DashboardHeadlineProps {
  company: DashboardGeneralTabCompanyFragment;
  hasSubventions: boolean;
}

/** The company's figures since its launch. */
export const DashboardHeadline = ({ company, hasSubventions }: DashboardHeadlineProps) => (
  <div className="grid gap-4 sm:grid-cols-2 lg:min-h-50 lg:auto-cols-fr lg:grid-flow-col lg:grid-cols-none">
    <DashboardUsersCard
      invitedCount={company.invitedUsers.totalCount}
      registeredCount={company.activatedUser.totalCount}
      totalUsersCount={company.totalUsers.totalCount}
    />
    <DashboardSavingsCard company={company} />
    {hasSubventions && (
      <>
        <DashboardSubventionsConsumptionCard
          budgetTotalValue={company.subventionPagination.budgetTotalBigInt ?? 0}
          budgetConsumedValue={company.subventionPagination.budgetConsumedBigInt ?? 0}
        />
        <DashboardWalletBalanceCard
          walletBalanceValue={company.mangopayUser?.defaultWallet?.balance ?? 0}
        />
      </>
    )}
  </div>
);
