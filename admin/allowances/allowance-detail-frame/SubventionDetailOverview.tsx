import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { SubventionBudgetConsumptionCard } from "./SubventionBudgetConsumptionCard";
import { SubventionBudgetTimeLeftCard } from "./SubventionBudgetTimeLeftCard";
import { useSubventionDetail } from "./SubventionDetailContext";
import { SubventionDetailInfoCard } from "./SubventionDetailInfoCard";
import { SubventionDetailReadyStartCard } from "./SubventionDetailReadyStartCard";

/** Where the allowance stands: when it begins, or what has been used and how long it still runs. */
export const SubventionDetailOverview = () => {
  const { subvention } = useSubventionDetail();
  useTrackOnMount("a_benefits_benefits-detail_view", {
    benefit_id: subvention?.id ?? "",
    benefit_name: subvention?.name ?? "",
  });
  if (!subvention) return null;
  return (
    <div className="flex flex-col gap-4 md:gap-6">
      {subvention.state === "READY" ? (
        <SubventionDetailReadyStartCard subvention={subvention} />
      ) : (
        <div className="grid gap-4 lg:grid-cols-2 md:gap-6">
          <SubventionBudgetConsumptionCard subvention={subvention} />
          <SubventionBudgetTimeLeftCard subvention={subvention} />
        </div>
      )}
      <SubventionDetailInfoCard subvention={subvention} />
    </div>
  );
};
