/*
 * Puts the search, notification and cart buttons into a phone header, all three unless a page asks
 * for fewer.
 */
import { CatalogSearchBar } from "../../features/catalog/header-search/CatalogSearchBar";
import { CartButton } from "../header/CartButton";
import { NotificationButton } from "../notifications/NotificationButton";

type Action = "search" | "notification" | "cart";

/**
 * Decides what is shown, not the order: cart before search in a list still draws search first.
 */
const all: readonly Action[] = ["search", "notification", "cart"];

/** Phone headers are white, whatever the company's colour. */
export const MobileHeaderActions = ({ actions = all }: { actions?: readonly Action[] }) => (
  <>
    {actions.includes("search") && <CatalogSearchBar showSearchButton />}
    {actions.includes("notification") && <NotificationButton />}
    {actions.includes("cart") && <CartButton />}
  </>
);
