import { Suspense, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { Dialog } from "../../../ui/overlays/Dialog";
import { Translation } from "../../../ui/text/Translation";
import type { FundedCart } from "../cart-allowances/fundedCart";
import { CartValidationCheckoutModal } from "./CartValidationCheckoutModal";
import { hasEndedAllowance } from "./hasEndedAllowance";
import { useCheckout } from "./useCheckout";

const UserDataFormModal = patientLazy(
  () => import("../../account/payment-provider-personal-data/UserDataFormModal"),
);

interface CartPaymentProps {
  cart: FundedCart;
  disabled: boolean;
  loading: boolean;
  proceed: boolean;
  refreshCart: () => Promise<FundedCart | null | undefined>;
}

/** The button that pays, and what it asks first. */
export const CartPayment = ({
  cart,
  disabled,
  loading,
  proceed,
  refreshCart,
}: CartPaymentProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney(cart.amounts.currency);
  const [isOpen, setIsOpen] = useState(false);
  // Of the cart that the person saw around the button: it may be read anew behind the dialog.
  const [agreed, setAgreed] = useState(cart);
  const [missingData, setMissingData] = useState<string[]>();
  const { checkOut, isBusy } = useCheckout({
    cartId: cart.id,
    refreshCart,
    onMissingData: (fields) => {
      setIsOpen(false);
      setMissingData(fields);
    },
    onChanged: () => setIsOpen(false),
  });
  const total = cart.amounts.totalAmountAfterTaxes;
  const formattedTotalAmount = formatMoney(total);

  const start = () => {
    if (hasEndedAllowance(cart)) {
      toast.error(t("cart.cart.errors.subventionExpiredPrecheck"));
      return;
    }
    setAgreed(cart);
    setIsOpen(true);
    // An order that costs nothing is placed at once: nobody would confirm it.
    if (proceed && total > 0) void checkOut(cart);
  };

  return (
    <>
      <Button fluid disabled={disabled} loading={loading} onClick={start}>
        {total === 0 ? (
          t("cart.cart.footer.confirmCart")
        ) : (
          <Translation
            i18nKey="cart.cart.footer.payButton"
            values={{ amount: formattedTotalAmount }}
            components={{ 1: <strong /> }}
          />
        )}
      </Button>
      <Dialog
        opened={isOpen}
        onOpenChange={setIsOpen}
        title={t("cart.cartModal.title")}
        // While the order is being placed, closing would leave in doubt whether it was.
        persistent={isBusy}
        closable={!isBusy}
      >
        <CartValidationCheckoutModal
          cart={cart}
          formattedTotalAmount={formattedTotalAmount}
          isBusy={isBusy}
          onConfirm={() => void checkOut(agreed)}
        />
      </Dialog>
      {missingData && (
        <Suspense>
          <UserDataFormModal
            isModalOpen
            purpose="payment"
            mangopayParamError={missingData}
            onClose={() => setMissingData(undefined)}
            onSuccess={() => {
              setIsOpen(true);
              void checkOut(agreed);
            }}
          />
        </Suspense>
      )}
    </>
  );
};
