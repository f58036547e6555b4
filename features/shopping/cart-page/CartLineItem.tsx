/*
 * Lays out one line of the cart: remove button, product with ticket names and allowance, quantity,
 * price, and the reason when it can't be bought. It derives what the line allows from the stock it
 * is given and from the line's allowance, and passes that on to the parts. Changes to quantity and
 * names go through the shared `actions`, while removal goes to the parent, which also looks after
 * the focus. The component keeps no state of its own.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { IconButton } from "../../../ui/controls/IconButton";
import { coverOnLeave } from "../../../ui/coverOnLeave";
import { CartLineItemAvailability } from "./CartLineItemAvailability";
import { CartLineItemHolders } from "./CartLineItemHolders";
import { CartLineItemPrice } from "./CartLineItemPrice";
import { CartLineItemProduct } from "./CartLineItemProduct";
import { CartLineItemQuantitySelect } from "./CartLineItemQuantitySelect";
import { CartLineItemSubvention } from "./CartLineItemSubvention";
import { lineQuantityLimit, readLineAllowance } from "./lineAllowance";
import type { CartLine, LineStock } from "./lineStock";
import type { CartLineActions } from "./useCartLineActions";

interface CartLineItemProps {
  line: CartLine;
  /**
   * Its `stock` may be null. The quantity limit is then worked out from infinity, so stock sets no
   * bound of its own.
   */
  stock: LineStock;
  actions: CartLineActions;
  /** Something is being removed from the cart. */
  loading: boolean;
  onRemove: () => void;
}

export const CartLineItem = ({ line, stock, actions, loading, onRemove }: CartLineItemProps) => {
  const { t } = useTranslation();
  // `metadata` may be missing, which means that no names are needed.
  const { name, metadata: needs } = line.productVariant.product;
  // Falsy when the line has no allowance; the allowance block is then left out and the quantity
  // isn't locked by an expired one.
  const allowance = readLineAllowance(line);
  // Colours the remove button as the way out. The text of the line turns grey only when it is sold
  // out or a removal is running, not when it has expired.
  const isUnavailable = stock.isOutOfStock || line.hasExpired;
  // One required field is enough. It has two effects: the link to edit the names appears, and the
  // quantity is locked, so the number of tickets can't change here apart from the names that
  // belong to them. `Boolean` turns missing values into false.
  const needsHolders = Boolean(
    needs?.beneficiaryBirthdateRequired ||
    needs?.beneficiaryFirstNameRequired ||
    needs?.beneficiaryLastNameRequired,
  );

  return (
    <li
      ref={coverOnLeave}
      className={cn(
        "grid grid-cols-[auto_minmax(0,1fr)] items-center gap-x-4 gap-y-3 border-b border-neutral-lighter py-5 @xl:grid-cols-[auto_minmax(0,1fr)_auto]",
        (stock.isOutOfStock || loading) && "text-neutral-medium",
      )}
    >
      <div className="col-span-2 @xl:col-span-1 @xl:col-start-2 @xl:row-start-1">
        <CartLineItemProduct
          line={line}
          isDimmed={loading}
          holders={
            needsHolders && (
              <CartLineItemHolders
                line={line}
                disabled={loading}
                onSubmit={(holders) => actions.setHolders(line, holders)}
              />
            )
          }
        >
          {allowance && <CartLineItemSubvention line={line} allowance={allowance} />}
        </CartLineItemProduct>
      </div>
      <IconButton
        icon="TrashOutline"
        label={t("cart.cartLineItem.remove", { name })}
        color={isUnavailable ? "danger" : "neutral"}
        disabled={loading}
        onClick={onRemove}
        className="-ml-2 @xl:col-start-1 @xl:row-start-1"
      />
      <div className="flex items-center justify-between gap-4 @xl:col-start-3 @xl:row-start-1 @xl:flex-row-reverse">
        <CartLineItemQuantitySelect
          name={name}
          quantity={line.quantity}
          isSoldOut={stock.isOutOfStock}
          totalProductQuantity={lineQuantityLimit(
            stock.stock ?? Number.POSITIVE_INFINITY,
            allowance,
          )}
          disabled={needsHolders || loading || (allowance?.isExpired ?? false)}
          onChange={(quantity) => actions.setQuantity(line, quantity)}
        />
        <CartLineItemPrice line={line} allowance={allowance} />
      </div>
      <div className="col-span-full empty:hidden">
        <CartLineItemAvailability line={line} stock={stock} />
      </div>
    </li>
  );
};
