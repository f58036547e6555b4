import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import type { SubventionFunnelState } from "../funnel-state/subventionFunnel";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";

export interface SubventionSummaryProps {
  subventionState: SubventionFunnelState;
  /** It is the funnel's last screen, on which the allowance is validated. */
  isFunnelFinalStep?: boolean;
  onClose?: () => void;
  onSubventionValidated?: (subvention: SubventionFragment) => void;
}

/** All that has been chosen of an allowance. */
export const SubventionSummary = ({ subventionState: { subvention } }: SubventionSummaryProps) => (
  <div className="p-6">
    <OverlayTitle>{subvention?.name}</OverlayTitle>
  </div>
);
