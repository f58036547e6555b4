import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../shell/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { Card } from "../../../ui/controls/Card";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { CartSubventionManager } from "../cart-allowances/CartSubventionManager";
import type { FundedCart } from "../cart-allowances/fundedCart";
import { useSubventionsSwitch } from "../cart-allowances/useSubventionsSwitch";
import { CartPayment } from "./CartPayment";
import { CartTotals } from "./CartTotals";

interface CartSummaryProps {
  activeCart: FundedCart;
  submitDisabled: boolean;
  /** Amounts are about to change. */
  loading: boolean;
  /** The person comes back from giving an address: the checkout goes on by itself. */
  proceed: boolean;
  refreshCart: () => Promise<string | undefined>;
}

export const CartSummary = ({
  activeCart,
  submitDisabled,
  loading,
  proceed,
  refreshCart,
}: CartSummaryProps) => {
  const { t } = useTranslation();
  const { features } = useSelectedCompany();
  const funding = useSubventionsSwitch(activeCart);
  const { edges } = activeCart.subventionsPagination;
  const isFundable = edges.some(({ remainingSubventionAmount }) => remainingSubventionAmount > 0);
  const isChanging = loading || funding.isSwitching;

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
        <Alert color="warning" variant="ghost">
          {t("cart.cart.footer.isAdjustedForMinimumPayment")}
        </Alert>
      )}
      <CartPayment
        cart={activeCart}
        disabled={submitDisabled}
        loading={isChanging}
        proceed={proceed}
        refreshCart={refreshCart}
      />
    </Card>
  );
};
