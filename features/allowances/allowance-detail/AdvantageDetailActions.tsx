import { isSubventionFund } from "../../../core/pricing/typeguards";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { AdvantageActionCard } from "./AdvantageActionCard";
import { AdvantageStickyNote } from "./AdvantageStickyNote";
import type { AdvantageSummaryProps } from "./advantageSummary";
import { canAskForMoney, canSeeOffers } from "./allowanceActions";
import { SubventionPlenvoCardBanner } from "./SubventionPlenvoCardBanner";

interface AdvantageDetailActionsProps extends AdvantageSummaryProps {
  onClose: () => void;
}

export const AdvantageDetailActions = ({ edge, ended, onClose }: AdvantageDetailActionsProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageDetail" });
  const { track } = useTracking();
  const { node } = edge;
  const asksForMoney = !ended && canAskForMoney(edge);
  const isExhausted = (edge.amountTotal ?? 0) - (edge.amountConsumed ?? 0) <= 0;

  return (
    <div className="flex flex-col gap-3 empty:hidden">
      {isSubventionFund(node) && node.subventionSchema?.smartCardStatus === "AVAILABLE" && (
        <SubventionPlenvoCardBanner
          compact
          onClick={() => track("u_benefits_knowmore-smartcard-banner-benefit-detail_click")}
        />
      )}
      {canSeeOffers(edge) && (
        <AdvantageActionCard
          to="/catalog"
          search={{ sub: [node.id] }}
          onClick={onClose}
          disabled={ended}
          icon="SearchOutline"
          label={t("seeTips.label")}
          subtitle={t("seeTips.subtitle")}
        />
      )}
      {asksForMoney && (
        <AdvantageActionCard
          to="/advantages"
          search={{ subventionId: node.id, drawerName: "reimbursementFunnel" }}
          resetScroll={false}
          disabled={isExhausted}
          icon="RefreshOutline"
          label={t("reimbursment.label")}
          subtitle={t(isExhausted ? "reimbursment.subtitleEmpty" : "reimbursment.subtitle")}
        />
      )}
      {asksForMoney && node.reimbursementPolicy && (
        <AdvantageStickyNote
          label={t("reimbursement.stickyNote.label")}
          text={node.reimbursementPolicy}
        />
      )}
    </div>
  );
};
