import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { Card } from "../../../ui/controls/Card";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { BudgetBar } from "../company-allowances-page/BudgetBar";
import { Figure } from "../company-allowances-page/Figure";
import { Percent } from "../company-allowances-page/Percent";
import { useComputePercentAndProgress } from "../company-allowances-page/useComputePercentAndProgress";
import type { SubventionBudgetConsumptionCardFragment } from "./AllowanceDetailFrame.generated";

export const SubventionBudgetConsumptionCard = ({
  subvention: { budgetConsumedBigInt, budgetTotalBigInt, granteesFrozenAt, state },
}: {
  subvention: SubventionBudgetConsumptionCardFragment;
}) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionBudgetConsumptionCard" });
  const now = useNow();
  const consumed = budgetConsumedBigInt ?? 0;
  const total = budgetTotalBigInt ?? 0;
  const { percent } = useComputePercentAndProgress(consumed, total);
  const mayChange = state !== "COMPLETED" && !(granteesFrozenAt && granteesFrozenAt <= now);
  return (
    <Card className="flex flex-col justify-between gap-5">
      <Figure label={t("cosumption.label")}>
        <Percent value={percent} />
        {mayChange && (
          <Text as="span" type="caption" className="font-normal text-neutral-medium">
            <Translation
              i18nKey="translation:SubventionBudgetConsumptionCard.message"
              components={{ line: <span className="block" /> }}
            />
          </Text>
        )}
      </Figure>
      <BudgetBar consumed={consumed} total={total} percent={percent} />
    </Card>
  );
};
