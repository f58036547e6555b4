import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { Card } from "../../../ui/controls/Card";
import { Figure } from "../company-allowances-page/Figure";
import type { SubventionDetailReadyStartCardSubventionFragment } from "./AllowanceDetailFrame.generated";
import { PeriodBar } from "./PeriodBar";

export const SubventionDetailReadyStartCard = ({
  subvention: { startsAt, endsAt },
}: {
  subvention: SubventionDetailReadyStartCardSubventionFragment;
}) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionDetailReadyStartCard" });
  return (
    <Card className="flex flex-col gap-5">
      <Figure label={t("startAt")}>{startsAt && formatDate(startsAt, "L")}</Figure>
      <PeriodBar startsAt={startsAt} endsAt={endsAt} />
    </Card>
  );
};
