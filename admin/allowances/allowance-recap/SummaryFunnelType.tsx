/*
 * Shows in the recap whether the allowance was built freely or from a template.
 */
import { useTranslation } from "react-i18next";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { SubventionFunnelType } from "../funnel-state/subventionFunnel";
import { SummaryListItem } from "./SummaryListItem";
import { SummarySection } from "./SummarySection";

interface SummaryFunnelTypeProps {
  subvention: SubventionFragment;
  funnelType: SubventionFunnelType;
}

export const SummaryFunnelType = ({ subvention, funnelType }: SummaryFunnelTypeProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary.funnelType" });
  // Any funnel type other than CUSTOM reads as a template.
  const isCustom = funnelType === SubventionFunnelType.CUSTOM;
  // No step is handed over, so the section shows no edit link: this choice can't be gone back to
  // from here.
  return (
    <SummarySection title={t("title")} subvention={subvention}>
      <SummaryListItem text={t(isCustom ? "custom" : "template")} />
    </SummarySection>
  );
};
