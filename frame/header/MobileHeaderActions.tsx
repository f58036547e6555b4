/*
 * Picks which of the search, notification and cart buttons a phone header shows. The list passed
 * in decides only which ones appear; their order stays fixed.
 */
import { use } from "react";
import { CartButton } from "./CartButton";
import { NotificationButton } from "./NotificationButton";
import { HeaderSearchContext } from "./HeaderSearchContext";

type Action = "search" | "notification" | "cart";

const all: readonly Action[] = ["search", "notification", "cart"];

/** Phone headers are white, whatever the company's colour. */
export const MobileHeaderActions = ({ actions = all }: { actions?: readonly Action[] }) => {
  // Null without a provider above, so nothing is drawn for search even when listed.
  const search = use(HeaderSearchContext);
  return (
    <>
      {actions.includes("search") && search}
      {actions.includes("notification") && <NotificationButton />}
      {actions.includes("cart") && <CartButton />}
    </>
  );
};
