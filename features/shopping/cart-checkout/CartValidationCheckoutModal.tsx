/*
 * Asks for a last confirmation before an order: it lists the allowances that will be used, or
 * shows a plain sentence when there are none, and ends with the pay button. Nothing is sent from
 * here, as the button only calls `onConfirm` and the parent reports progress through `isBusy`. The
 * only state is whether the short rest after opening is over; until then the button ignores
 * pointer presses.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { rested } from "../../../core/timing/rested";
import { useMountEffect } from "../../../core/timing/useMountEffect";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { legalNoticeOf, type FundedCart } from "../cart-allowances/fundedCart";
import { LegalNotice } from "../cart-allowances/LegalNotice";

interface CartValidationCheckoutModalProps {
  cart: FundedCart;
  /**
   * Comes ready for display and appears on the button only when the total is above zero; otherwise
   * the button just confirms.
   */
  formattedTotalAmount: string;
  isBusy: boolean;
  onConfirm: () => void;
}

/** What a person agrees to before they pay. */
export const CartValidationCheckoutModal = ({
  cart,
  formattedTotalAmount,
  isBusy,
  onConfirm,
}: CartValidationCheckoutModalProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  // On phones it opens under the finger that has just pressed "pay", and an order is final.
  const [isRested, setIsRested] = useState(false);
  // `void` makes the effect return nothing, so the promise isn't mistaken for a cleanup function.
  // Without the switch to true, the button would go on ignoring presses.
  useMountEffect(() => void rested().then(() => setIsRested(true)));
  // An allowance counts only when the cart's switch is on, it is enabled itself and an amount is
  // selected. Of two enabled ones with 500 and 0 selected, only the first is listed. With the
  // switch off the list is empty, whatever the edges hold, and the plain sentence is shown.
  const used = cart.useSubventions
    ? cart.subventionsPagination.edges.filter(
        ({ isEnabled, selectedAmount }) => isEnabled && selectedAmount > 0,
      )
    : [];
  return (
    <div className="flex flex-col gap-5">
      {used.length > 0 ? (
        <div>
          {/* These two sentences are French in every language. */}
          <Text lang="fr">{t("cart.cartModal.allowance")}</Text>
          <ul className="mt-3 flex flex-col gap-2">
            {used.map((edge) => {
              // Not every allowance has a notice; without one, the entry shows just the name and
              // the amount.
              const legalNotice = legalNoticeOf(edge);
              return (
                <li key={edge.node.id} className="rounded-lg bg-primary-lightest px-4 py-3">
                  <Text>
                    <strong>{edge.node.name}</strong> ({formatMoney(edge.selectedAmount)})
                  </Text>
                  {legalNotice && (
                    <LegalNotice legalNotice={legalNotice} texts="cart.cartModal.legal" />
                  )}
                </li>
              );
            })}
          </ul>
          <Divider top={4} bottom={4} />
          <Text lang="fr">
            <Translation i18nKey="cart.cartModal.help" />
          </Text>
        </div>
      ) : (
        <Text>{t("cart.cartModal.order")}</Text>
      )}
      <Alert>
        <Translation i18nKey="cart.cartModal.alert" />
      </Alert>
      <Button
        fluid
        loading={isBusy}
        onClick={onConfirm}
        className={cn(!isRested && "pointer-events-none")}
      >
        {t("cart.cart.footer.confirmCart")}
        {cart.amounts.totalAmountAfterTaxes > 0 && (
          <>
            {" - "}
            <Translation
              i18nKey="cart.cart.footer.payButton"
              values={{ amount: formattedTotalAmount }}
              components={{ 1: <strong /> }}
            />
          </>
        )}
      </Button>
    </div>
  );
};
