import type { ReactNode } from "react";
import { useSelectedCompany } from "../layout/AuthenticatedLayoutContext";
import { useRemainingSubventionsButtonQuery } from "./RemainingSubventionsAmount.generated";

interface RemainingSubventionsAmountProps {
  /** Draws what is left of the viewer's allowances, in cents. */
  children: (amount: number, isLoading: boolean) => ReactNode;
}

export const RemainingSubventionsAmount = ({ children }: RemainingSubventionsAmountProps) => {
  const { features, featureConfig } = useSelectedCompany();
  const { data, loading } = useRemainingSubventionsButtonQuery();
  if (!features?.subventions || !featureConfig?.config?.piggyBankEnabled) return null;
  if (loading && !data) return children(0, true);

  const total = data?.viewer?.activeSubventionTotalAmount;
  if (typeof total !== "number") return null;
  return children(total - (data?.viewer?.activeSubventionConsumedAmount ?? 0), false);
};
