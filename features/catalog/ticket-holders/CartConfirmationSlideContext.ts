import { createContext, useContext } from "react";
import type { CartConfirmationSlideFragment } from "./TicketHolders.generated";

export interface ConfirmedItem {
  item: CartConfirmationSlideFragment;
  /** Articles in the whole cart. */
  totalCount: number;
}

interface CartConfirmationSlideValue {
  /** What was put into the cart last, until the person has seen it. */
  currentCartConfirmationSlide?: ConfirmedItem | undefined;
  setCurrentCartConfirmationSlide: (item: ConfirmedItem | undefined) => void;
}

export const CartConfirmationSlideContext = createContext<CartConfirmationSlideValue | undefined>(
  undefined,
);

export const useCartConfirmationSlide = (): CartConfirmationSlideValue => {
  const value = useContext(CartConfirmationSlideContext);
  if (!value) throw new Error("Offers must stand within a CartConfirmationSlideContext");
  return value;
};
