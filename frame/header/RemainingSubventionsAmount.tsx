import type { ReactNode } from "react";
import { useSelectedCompany } from "../layout/AuthenticatedLayoutContext";
import { useRemainingSubventionsButtonQuery } from "./RemainingSubventionsAmount.generated";

interface RemainingSubventionsAmountProps {
  /** Also for people without allowances, who have nothing left: the place kept for it doesn't close. */
  keepsPlace?: boolean;
  /** Draws what is left of the viewer's allowances, in cents. */
  children: (amount: number, isLoading: boolean) => ReactNode;
}

export const RemainingSubventionsAmount = ({
  keepsPlace = false,
  children,
}: RemainingSubventionsAmountProps) => {
  const { features, featureConfig } = useSelectedCompany();
  const { data, loading } = useRemainingSubventionsButtonQuery();
  if (!features?.subventions || !featureConfig?.config?.piggyBankEnabled) return null;
  if (loading && !data) return children(0, true);

  const viewer = data?.viewer;
  const total = viewer?.activeSubventionTotalAmount;
  if (typeof total === "number")
    return children(total - (viewer?.activeSubventionConsumedAmount ?? 0), false);
  return viewer && keepsPlace ? children(0, false) : null;
};
