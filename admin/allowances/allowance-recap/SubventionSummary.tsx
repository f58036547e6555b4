import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Alert } from "../../../ui/feedback/Alert";
import { QueryError } from "../../../ui/feedback/QueryError";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useSubventionBudget } from "../budget-simulator/useSubventionBudget";
import { isSubventionDraftOrConfirmed } from "../funnel-state/getSubventionFunnelStep";
import { SubventionFunnelStep, type SubventionFunnelState } from "../funnel-state/subventionFunnel";
import { SummaryBudget } from "./SummaryBudget";
import { SummaryCategoriesBrands } from "./SummaryCategoriesBrands";
import { SummaryConfirmation } from "./SummaryConfirmation";
import { SummaryFunnelType } from "./SummaryFunnelType";
import { SummaryGrantees } from "./SummaryGrantees";
import { SummaryName, type SummaryNameHandle } from "./SummaryName";
import { SummarySpendingModes } from "./SummarySpendingModes";

export interface SubventionSummaryProps {
  subventionState: SubventionFunnelState;
  /** It is the funnel's last screen, on which the allowance is validated. */
  isFunnelFinalStep?: boolean;
  onClose?: () => void;
  onSubventionValidated?: () => void;
  className?: string;
}

/** All that has been chosen of an allowance. */
export const SubventionSummary = ({
  subventionState: { currentStep, funnelType, subvention },
  isFunnelFinalStep = false,
  onClose,
  onSubventionValidated,
  className,
}: SubventionSummaryProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary" });
  const name = useRef<SummaryNameHandle>(null);
  const formatMoney = useFormatMoney();
  const budget = useSubventionBudget({ subvention });
  const isFunded = budget.hasEnoughFundForNewSubvention;
  const isKnown = !budget.loading && !budget.error;

  return (
    <div className={cn("flex flex-col gap-5 p-4 md:p-8", className)}>
      {subvention && <SummaryName ref={name} subvention={subvention} />}
      {currentStep < SubventionFunnelStep.CONFIRMED ? (
        <Text className="text-neutral-medium">{t("description")}</Text>
      ) : (
        <div className="flex items-center justify-between gap-4 rounded-xl bg-primary px-5 py-4 text-on-primary">
          <Text semibold>{t("afterDraft")}</Text>
          <KitIcon name="CheckCircleOutline" size={24} className="shrink-0" />
        </div>
      )}
      {subvention && (
        <>
          {funnelType && <SummaryFunnelType subvention={subvention} funnelType={funnelType} />}
          {subvention.spendingModes && (
            <SummarySpendingModes subvention={subvention} onClose={onClose} />
          )}
          <SummaryCategoriesBrands subvention={subvention} onClose={onClose} />
          {subvention.cohort && <SummaryGrantees subvention={subvention} onClose={onClose} />}
          {subvention.startsAt && <SummaryBudget subvention={subvention} onClose={onClose} />}
        </>
      )}
      <div className="flex items-baseline justify-between gap-4 border-t border-neutral-lighter pt-5">
        <Text type="subtitle" as="h3" bold>
          {t("total.title")}
        </Text>
        <Text type="heading-2" as="p" className="tabular-nums">
          {budget.amountValue ? formatMoney(budget.amountValue) : "-"}
        </Text>
      </div>
      {budget.error && <QueryError size="small" onRetry={budget.refetch} />}
      {subvention && isKnown && !isFunded && isSubventionDraftOrConfirmed(subvention.state) && (
        <Alert color="danger">
          <Translation i18nKey="translation:SubventionSummary.notEnoughFund" />
        </Alert>
      )}
      {isFunnelFinalStep && subvention?.startsAt && (
        <SummaryConfirmation
          subvention={subvention}
          isFunded={isKnown && isFunded}
          saveName={async () => name.current?.save()}
          onRefused={() => void budget.refetch().catch(() => {})}
          onClose={onClose}
          onSubventionValidated={onSubventionValidated}
        />
      )}
    </div>
  );
};
