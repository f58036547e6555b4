/*
 * Shows the summary card of the cart: allowance controls, totals, a possible warning, then the
 * children. The allowance edges are read once here, and the result decides both whether the
 * controls appear and whether the totals get a funding row. The card holds no state: the switch
 * comes in through `funding` and is handed on whole.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { Card } from "../../../ui/controls/Card";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { CartSubventionManager } from "../cart-allowances/CartSubventionManager";
import type { FundedCart } from "../cart-allowances/fundedCart";
import type { SubventionsSwitch } from "../cart-allowances/useSubventionsSwitch";
import { CartTotals } from "./CartTotals";

interface CartSummaryProps {
  activeCart: FundedCart;
  funding: SubventionsSwitch;
  /** Amounts are about to change. */
  loading: boolean;
  /** The payment button, where it stands here. */
  children?: ReactNode;
}

/** Who pays what of the cart, and how the total comes about. */
export const CartSummary = ({ activeCart, funding, loading, children }: CartSummaryProps) => {
  const { t } = useTranslation();
  const { features } = useSelectedCompany();
  const { edges } = activeCart.subventionsPagination;
  // One allowance with money left is enough: remaining amounts of 0 and 500 give true, and an
  // empty list gives false. The company's feature flag hides only the controls, while the funding
  // row in the totals depends on this value and the cart's own switch.
  const isFundable = edges.some(({ remainingSubventionAmount }) => remainingSubventionAmount > 0);

  return (
    <Card className={cn("flex flex-col gap-5 transition-opacity", loading && "opacity-50")}>
      {features?.subventions && isFundable && (
        <>
          <CartSubventionManager cart={activeCart} {...funding} />
          <Divider top={0} bottom={0} />
        </>
      )}
      <CartTotals cart={activeCart} isFunded={activeCart.useSubventions && isFundable} />
      {edges.some(({ isAdjustedForMinimumPayment }) => isAdjustedForMinimumPayment) && (
        <Alert color="warning">{t("cart.cart.footer.isAdjustedForMinimumPayment")}</Alert>
      )}
      {children}
    </Card>
  );
};
