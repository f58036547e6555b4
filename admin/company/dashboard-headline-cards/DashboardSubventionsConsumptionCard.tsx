import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { useComputePercentAndProgress } from "../../allowances/company-allowances-page/useComputePercentAndProgress";
import { DashboardKpi } from "./DashboardKpi";
import { HeadlineCard } from "./HeadlineCard";

interface DashboardSubventionsConsumptionCardProps {
  /** In cents. */
  budgetTotalValue: number;
  budgetConsumedValue: number;
}

/** How much of the allowances' budget has been used. */
export const DashboardSubventionsConsumptionCard = ({
  budgetTotalValue,
  budgetConsumedValue,
}: DashboardSubventionsConsumptionCardProps) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardSubventionsConsumptionCard",
  });
  const formatMoney = useFormatMoney();
  const formatPercent = useFormatPercent();
  const { percent, budgetConsumptionLeft } = useComputePercentAndProgress(
    budgetConsumedValue,
    budgetTotalValue,
  );
  return (
    <HeadlineCard>
      <DashboardKpi
        title={t("title")}
        tooltipText={t("consumptionTooltip")}
        tooltipId="dashboard-consumption"
        value={formatPercent(percent)}
        scope={t("scope")}
      />
      <Tooltip
        id="dashboard-budget-left"
        placement="top"
        label={t("tooltip", {
          value: formatMoney(budgetConsumptionLeft),
          count: budgetConsumptionLeft / 100,
        })}
      >
        <div className="mb-2 flex flex-wrap justify-between gap-x-3 font-bold tabular-nums">
          <span className="text-primary-dark">{formatMoney(budgetConsumedValue)}</span>
          <span className="text-neutral-medium">{formatMoney(budgetTotalValue)}</span>
        </div>
        <ProgressBar value={percent} variant="thick" />
      </Tooltip>
    </HeadlineCard>
  );
};
