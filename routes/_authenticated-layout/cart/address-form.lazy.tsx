/*
 * Puts the payment address form at cart/address-form, a step beside the cart with its own address.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PaymentAddressFormPage } from "../../../features/shopping/billing-address-step/PaymentAddressFormPage";

export const Route = createLazyFileRoute("/_authenticated-layout/cart/address-form")({
  component: PaymentAddressFormPage,
});
