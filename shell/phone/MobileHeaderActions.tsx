import { CatalogSearchBar } from "../../features/catalog/header-search/CatalogSearchBar";
import { CartButton } from "../header/CartButton";
import { useSelectedCompany } from "../layout/AuthenticatedLayoutContext";
import { isMenuDark } from "../menu/menuColor";
import { NotificationButton } from "../notifications/NotificationButton";

type Action = "search" | "notification" | "cart";

const all: readonly Action[] = ["search", "notification", "cart"];

export const MobileHeaderActions = ({ actions = all }: { actions?: readonly Action[] }) => {
  const company = useSelectedCompany();
  return (
    <>
      {actions.includes("search") && <CatalogSearchBar showSearchButton />}
      {actions.includes("notification") && <NotificationButton />}
      {actions.includes("cart") && <CartButton isBackgroundDark={isMenuDark(company)} />}
    </>
  );
};
