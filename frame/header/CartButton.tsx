/*
 * Links to the cart from the header, with the quantity of items in the viewer's active cart as its
 * badge count and in its label.
 */
import { useTranslation } from "react-i18next";
import { useViewerCartButtonQuery } from "./CartButton.generated";
import { HeaderIconLink } from "./HeaderIconLink";
import type { HeaderIconLook } from "./headerIconClass";

export const CartButton = (look: HeaderIconLook) => {
  const { t } = useTranslation();
  const { data } = useViewerCartButtonQuery();
  // Zero while the query loads, and without a viewer or an active cart.
  const count = data?.viewer?.activeCart?.cartItemsQuantity ?? 0;
  return (
    <HeaderIconLink
      to="/cart"
      icon="CartOutline"
      label={t("navigation.header.cart", { count })}
      count={count}
      color="primary"
      {...look}
    />
  );
};
