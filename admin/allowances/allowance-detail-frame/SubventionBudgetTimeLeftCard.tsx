import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { Card } from "../../../ui/controls/Card";
import { Figure } from "../company-allowances-page/Figure";
import type { SubventionDetailSubventionFragment } from "./AllowanceDetailFrame.generated";
import { PeriodBar } from "./PeriodBar";
import { elapsedShare, timeLeft } from "./timeLeft";

export const SubventionBudgetTimeLeftCard = ({
  subvention: { startsAt, endsAt, state },
}: {
  subvention: SubventionDetailSubventionFragment;
}) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionBudgetTimeLeftCard" });
  const now = useNow();
  const left = state !== "COMPLETED" && endsAt ? timeLeft(endsAt, now) : "";
  const isOver = state === "COMPLETED" || (endsAt !== null && !left);
  return (
    <Card className="flex flex-col justify-between gap-5">
      <Figure label={t("timeLeft.label")}>{isOver ? t("timeLeft.over") : left}</Figure>
      <PeriodBar
        startsAt={startsAt}
        endsAt={endsAt}
        percent={elapsedShare({ startsAt, endsAt }, now)}
      />
    </Card>
  );
};
