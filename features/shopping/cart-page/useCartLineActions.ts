/*
 * Gives the cart's lines their three actions: setting a quantity, naming holders and removing.
 * Each sends its mutation through run, which counts it as running, hands a failure to the action's
 * error handler, has the cart queries read again and answers true or false. A failed mutation is
 * caught there, so callers test the answer instead of catching.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import type { CartItemBeneficiaryInput } from "../../../core/graphql/types.generated";
import { useAttempt } from "../../../core/notices/useAttempt";
import { toast } from "../../../core/notices/toasts";
import {
  useCartItemUpdateMutation,
  useCartRemoveItemMutation,
  useCartUpdateItemQuantityMutation,
} from "./CartLineItem.generated";
import type { CartLine } from "./lineStock";
import { removalProperties } from "./removalProperties";

/** What a person does to the lines of their cart. `isChanging` while amounts may still move. */
export const useCartLineActions = (cartId: string) => {
  const { t } = useTranslation();
  const { track } = useTracking();
  const attempt = useAttempt();
  const client = useApolloClient();
  const [changeQuantity] = useCartUpdateItemQuantityMutation();
  const [changeHolders] = useCartItemUpdateMutation();
  const [removeItem] = useCartRemoveItemMutation();
  // A count rather than a flag, since actions can overlap: when the first of two ends it falls
  // from 2 to 1, and isChanging stays true until the second is done.
  const [running, setRunning] = useState(0);
  const [isRemoving, setIsRemoving] = useState(false);

  /** Tells whether it worked. The whole cart is read again, since allowances share it anew. */
  const run = async (action: () => Promise<unknown>, onError: (error: unknown) => unknown) => {
    // The updater form is needed because overlapping actions would otherwise write back a count
    // from an older render.
    setRunning((count) => count + 1);
    let isDone = true;
    await attempt(() =>
      action().catch((error: unknown) => {
        // The catch settles the promise normally, so this flag is the only trace of the failure
        // that run can return.
        isDone = false;
        onError(error);
      }),
    );
    // Without an answer nobody knows what the cart holds now, so it is read after failures too.
    await client.refetchQueries({ include: ["ViewerCart", "ViewerCartButton"] }).catch(() => {});
    setRunning((count) => count - 1);
    return isDone;
  };
  // Shared by the actions: setQuantity adds its own codes to these, the others use them through
  // showError.
  const unexpected = {
    "cart/already-paid": () => toast.error(t("cart.cartModal.errors.alreadyPaid")),
    default: () => toast.error(t("errors:default")),
  };
  const showError = (error: unknown) => matchApiError(error, unexpected);

  const tooMany = () => toast.error(t("CartLineItemQuantitySelect.quantityError"));
  // Settles only after the cart was read again, so a caller that awaits it sends its next quantity
  // after that. The line's day goes along if there is one; otherwise the input has no metadata at
  // all.
  const setQuantity = ({ id, metadata }: CartLine, quantity: number) =>
    run(
      () =>
        changeQuantity({
          variables: {
            cartId,
            cartItemId: id,
            input: { quantity, ...(metadata?.date && { metadata: { date: metadata.date } }) },
          },
        }),
      (error) =>
        matchApiError(error, {
          "cart-item/exceed-subvention-quantity": tooMany,
          "cart-item/exceed-subvention-percentage-budget": tooMany,
          "cart-item/exceed-subvention-total-budget": () =>
            toast.error(t("campaignDetails.offers.offer.maxBudgetExceeded")),
          ...unexpected,
        }),
    );

  const setHolders = async (
    { id, quantity, productVariant }: CartLine,
    beneficiaries: CartItemBeneficiaryInput[],
  ) => {
    const variables = {
      cartId,
      cartItemId: id,
      input: { quantity, metadata: { beneficiaries } },
    };
    const isDone = await run(() => changeHolders({ variables }), showError);
    if (isDone)
      toast.success(
        `"${productVariant.product.name}" ${t("cart.cartLineItem.updateSuccessMessage")}`,
      );
    return isDone;
  };

  const remove = async (line: CartLine) => {
    const variables = { cartId, cartItemId: line.id };
    // Stays true through the reading of the cart as well, since run settles after it. It is one
    // flag for the whole cart and doesn't tell which line is leaving.
    setIsRemoving(true);
    const isDone = await run(() => removeItem({ variables }), showError);
    setIsRemoving(false);
    // The error handler has had its turn by now; success message and tracking are for removals
    // that worked.
    if (!isDone) return;
    toast.success(`"${line.productVariant.product.name}" ${t("cart.cart.deletionSuccessMessage")}`);
    // Uses the line as it was handed in, which still has its figures after the cart was read again
    // without it.
    track("u_checkout_remove-offer-from-cart", removalProperties(line, cartId));
  };

  return { setQuantity, setHolders, remove, isRemoving, isChanging: running > 0 };
};

export type CartLineActions = ReturnType<typeof useCartLineActions>;
