/*
 * Opens the cart and passes on proceed, which is true, false or undefined once the search is
 * checked.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { CartPage } from "../../../features/shopping/cart-page/CartPage";

const CartRoute = () => <CartPage proceed={Route.useSearch().proceed} />;

export const Route = createLazyFileRoute("/_authenticated-layout/cart/")({ component: CartRoute });
