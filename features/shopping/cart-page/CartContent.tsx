/*
 * Puts together the page of a filled cart: it works out the stock of the lines, decides whether
 * the cart can be paid, and lays out lines, warnings, summary and payment. Stock is read once for
 * each line, and the same result feeds the alerts, the payment button and the line itself. The
 * allowance switch and the line actions are created here and passed down, so that a change in one
 * place puts the others into their loading state. `refreshCart` and `proceed` go straight through
 * to the payment.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { ErrorMessage } from "../../../ui/feedback/ErrorMessage";
import { CartSubventionBudgetExceededWarning } from "../cart-allowances/CartSubventionBudgetExceededWarning";
import type { FundedCart } from "../cart-allowances/fundedCart";
import { useSubventionsSwitch } from "../cart-allowances/useSubventionsSwitch";
import { CartPayment } from "../cart-checkout/CartPayment";
import { CartPaymentInfo } from "../cart-checkout/CartPaymentInfo";
import { CartSummary } from "../cart-checkout/CartSummary";
import { CartLayout } from "./CartLayout";
import { CartLineItem } from "./CartLineItem";
import { readLineStock } from "./lineStock";
import { UnavailableLinesAlert } from "./UnavailableLinesAlert";
import { useCartLineActions } from "./useCartLineActions";
import { useDatedStocks } from "./useDatedStocks";

interface CartContentProps {
  cart: FundedCart;
  /** False while it is read anew. */
  isReady: boolean;
  loading: boolean;
  proceed: boolean;
  refreshCart: () => Promise<FundedCart | null | undefined>;
}

/** A cart with something in it: the lines, what blocks their payment, and the payment itself. */
export const CartContent = ({ cart, isReady, loading, proceed, refreshCart }: CartContentProps) => {
  const { t } = useTranslation();
  // Lets the focus move to the list when a line is removed; `tabIndex={-1}` makes the list
  // focusable from code without adding a tab stop.
  const list = useRef<HTMLUListElement>(null);
  // Decides where the payment goes: inside the summary when there is room, otherwise in the bar of
  // the layout.
  const hasRoom = useMediaWidth("tablet");
  const funding = useSubventionsSwitch(cart);
  const actions = useCartLineActions(cart.id);
  const lines = cart.cartItemPagination.nodes;
  const datedStocks = useDatedStocks(lines, isReady);
  // `readLineStock` also gets all the lines, not just its own. Line and stock stay paired from
  // here on, so they can't drift apart when filtered.
  const stocked = lines.map((line) => ({ line, stock: readLineStock(line, lines, datedStocks) }));

  const expired = lines.filter(({ hasExpired }) => hasExpired);
  const outOfStock = stocked.filter(({ stock }) => stock.isOutOfStock).map(({ line }) => line);
  // Kept apart from `outOfStock`: such a line isn't listed in the alert for unavailable lines, but
  // gets the message about insufficient stock.
  const isInsufficient = stocked.some(({ stock }) => stock.isExceeded);
  // One expired, sold-out or exceeded line blocks the payment of the whole cart.
  const canCheckout = !expired.length && !outOfStock.length && !isInsufficient;

  // Dims the summary. The allowance switch is left out here and added only for the payment, so the
  // card with the switch doesn't fade while switching.
  const isChanging = loading || actions.isChanging;
  // Built once and placed in one of two spots by `hasRoom`, so there is never more than one
  // payment on the page.
  const payment = (
    <CartPayment
      cart={cart}
      disabled={!canCheckout}
      loading={isChanging || funding.isSwitching}
      proceed={proceed}
      refreshCart={refreshCart}
    />
  );

  return (
    <CartLayout
      bar={!hasRoom && payment}
      side={
        <>
          <CartSummary activeCart={cart} funding={funding} loading={isChanging}>
            {hasRoom && payment}
          </CartSummary>
          <CartPaymentInfo className="mt-6 xl:hidden" />
        </>
      }
    >
      <div className="flex flex-col gap-4 empty:hidden">
        <UnavailableLinesAlert lines={[...expired, ...outOfStock]} />
        <CartSubventionBudgetExceededWarning cart={cart} />
        {isInsufficient && (
          <div className="rounded-lg bg-neutral-lighter p-4" role="alert">
            <ErrorMessage
              hasContainer
              color="neutral-darkest"
              message={t("cart.cart.errors.itemInsufficientStock")}
            />
          </div>
        )}
      </div>
      <ul ref={list} tabIndex={-1} aria-label={t("cart.cart.title")} className="outline-none">
        {stocked.map(({ line, stock }) => (
          <CartLineItem
            key={line.id}
            line={line}
            stock={stock}
            actions={actions}
            loading={actions.isRemoving}
            onRemove={() => {
              // The pressed button goes away: the keyboard goes on from the list.
              list.current?.focus({ preventScroll: true });
              // Focus has to move first, while the button still exists; `preventScroll` keeps the
              // page where it is.
              void actions.remove(line);
            }}
          />
        ))}
      </ul>
      <CartPaymentInfo className="mt-6 hidden xl:flex" />
    </CartLayout>
  );
};
