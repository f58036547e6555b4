/*
 * Compares the consumed budget with the total as a percentage and a bar, next to the number of
 * running allowances. One hook supplies the amounts, the count and the state of loading. The
 * percentage is derived once and given to both the large number and the bar, so the two agree.
 * OverviewCard decides whether a loader, an error or the figures appear.
 */
import { useTranslation } from "react-i18next";
import { useSubventionBudget } from "../budget-simulator/useSubventionBudget";
import { BudgetBar } from "./BudgetBar";
import { Figure } from "./Figure";
import { Percent } from "./Percent";
import { OverviewCard } from "./OverviewCard";
import { useComputePercentAndProgress } from "./useComputePercentAndProgress";

/** How much of the running allowances has been used. */
export const CompanySubventionsConsumption = () => {
  const { t } = useTranslation("translation", { keyPrefix: "CompanySubventionsConsumption" });
  const { budgetConsumed, budgetTotal, totalCount, loading, error, refetch } =
    useSubventionBudget();
  // Rounded up, so 1 cent of 100,000 already shows as 1 %. A total of 0 gives 0 instead of a
  // division by zero.
  const { percent } = useComputePercentAndProgress(budgetConsumed, budgetTotal);
  return (
    <OverviewCard
      loading={loading}
      error={error}
      onRetry={refetch}
      figures={[
        <Figure
          key="used"
          label={t("cosumption.label")}
          tooltip={t("cosumption.tooltip")}
          scope={t("scope")}
        >
          <Percent value={percent} />
        </Figure>,
        <Figure key="running" label={t("actives.label")} tooltip={t("actives.tooltip")}>
          {totalCount}
        </Figure>,
      ]}
    >
      <BudgetBar
        consumed={budgetConsumed}
        total={budgetTotal}
        percent={percent}
        consumedHint={t("spendings.tooltip")}
        totalHint={t("totalBudget.tooltip")}
      />
    </OverviewCard>
  );
};
