/*
 * Draws the item held in the cart confirmation context: product, quantity, a gift card's amount,
 * and the two ways on. The link leads to the cart and shows its total count, while the other
 * button clears the shared context value. The component keeps its own copy of the last item, so
 * clearing the context doesn't blank what is already drawn.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { ProductType } from "../../../core/graphql/types.generated";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Divider } from "../../../ui/controls/Divider";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { useCartConfirmationSlide } from "./CartConfirmationSlideContext";

/** What was just put into the cart, and the way on. */
export const CartConfirmationSlide = ({ className }: { className?: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.cartConfirmationSlide" });
  const formatMoney = useFormatMoney();
  const { currentCartConfirmationSlide, setCurrentCartConfirmationSlide } =
    useCartConfirmationSlide();
  // The drawer around it must not be empty while it closes.
  const [last, setLast] = useState(currentCartConfirmationSlide);
  // Setting state while rendering makes React render again at once with the new item, with no
  // effect in between. The comparison with `last` ends this after one extra round; without it the
  // render would loop.
  if (currentCartConfirmationSlide && currentCartConfirmationSlide !== last)
    setLast(currentCartConfirmationSlide);
  // The context's item wins. Once it is cleared, the copy steps in, so name and quantity stay as
  // they were.
  const current = currentCartConfirmationSlide ?? last;
  // This is reached only as long as the context has held no item since this component was mounted.
  if (!current) return null;

  const { product } = current.item.productVariant;
  const { amounts, metadata, quantity } = current.item;
  return (
    <div className={cn("flex flex-col", className)}>
      <div className="hidden items-center gap-3 md:flex">
        <KitIcon name="CheckCircleOutline" size={24} className="shrink-0 text-primary-dark" />
        <Text type="heading-3" as="h2">
          {t("title")}
        </Text>
      </div>
      <Divider className="hidden md:block" />
      <Text type="large" semibold>
        {product.name}
        {metadata?.date && ` - ${formatDate(metadata.date, "L")}`}
      </Text>
      <Text className="hidden text-neutral-medium md:block">{product.brand.name}</Text>
      {product.type === ProductType.GiftCard && (
        <Text className="mt-2">
          {t("giftCard")} <strong>{formatMoney(amounts.amount)}.</strong>
        </Text>
      )}
      <Text className="mt-2 text-neutral-dark">
        {t("quantity")} : {quantity}
      </Text>
      <div className="mt-6 flex flex-col gap-3">
        <ButtonLink to="/cart" fluid>
          {t("goToCart")} ({current.totalCount})
        </ButtonLink>
        <Button fluid variant="stroke" onClick={() => setCurrentCartConfirmationSlide(undefined)}>
          {t("continue")}
        </Button>
      </div>
    </div>
  );
};
