/*
 * Tells the person that the payment was refused and leads back to the cart.
 */
import { ButtonImage } from "../../../ui/pictures/pictures";
import { PaymentResult } from "./PaymentResult";

export const PaymentRefusedPage = () => (
  <PaymentResult texts="cart.paymentRefused" imgSrc={ButtonImage} to="/cart" />
);
