import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { DonutChart } from "../../../ui/charts/DonutChart";
import type { SubventionDetailSubventionFragment } from "../allowance-detail-frame/AllowanceDetailFrame.generated";
import { granteeAmount } from "../allowance-record/granteeAmount";
import { getSubventionBudgetDefaults } from "../funnel-state/getSubventionBudgetDefaults";
import type { SubventionDetailGranteeFragment } from "./AllowanceGranteesTab.generated";
import { usedShare } from "./granteeShare";

interface GranteeConsumptionProps {
  subvention: SubventionDetailSubventionFragment;
  row: SubventionDetailGranteeFragment;
}

/** What a household has used, of what it may use. */
export const GranteeConsumption = ({ subvention, row }: GranteeConsumptionProps) => {
  const formatMoney = useFormatMoney("EUR");
  const consumed = row.amountConsumed ?? 0;
  const amount = <strong>{formatMoney(consumed)}</strong>;
  if (subvention.__typename === "SubventionFixedPrice") return amount;
  const each = granteeAmount(subvention.type, getSubventionBudgetDefaults(subvention));
  const max = each * row.grantees.length;
  return (
    <span className="flex items-center gap-2 whitespace-nowrap tabular-nums">
      <DonutChart size={19} values={[{ percent: usedShare(consumed, max) }]} />
      <span>
        {amount} <span className="text-neutral-medium">/ {formatMoney(max)}</span>
      </span>
    </span>
  );
};
