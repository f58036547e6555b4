import { useRef, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Button } from "../../../ui/controls/Button";
import { cn } from "../../../ui/cn";
import "./addToCartButton.css";

interface AddToCartButtonProps {
  /** In cents, of all articles; null while it isn't known. */
  total: number | null;
  currency: string;
  disabled: boolean;
  loading: boolean;
  /** The last press was refused, often for good. */
  isRefused: boolean;
  onClick: () => void;
  /** What stands in the way: wherever the button is, it stands above it. */
  children?: ReactNode;
}

/**
 * Of the first offer it stays at the bottom of the window while the offer is in sight, once it can be
 * used; so does the reason when it was refused.
 */
export const AddToCartButton = ({
  total,
  currency,
  disabled,
  loading,
  isRefused,
  onClick,
  children,
}: AddToCartButtonProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "campaignDetails.offers.offer.product.button",
  });
  const formatMoney = useFormatMoney();
  // A press takes the focus from the amount, which may correct it and turn the button on meanwhile.
  const beganDisabled = useRef(false);
  return (
    <div className={cn("add-to-cart", (!disabled || isRefused) && "add-to-cart--ready")}>
      {children}
      <Button
        fluid
        iconLeft="CartOutline"
        disabled={disabled}
        loading={loading}
        onPointerDown={() => {
          beganDisabled.current = disabled;
        }}
        // The keyboard's clicks have no detail.
        onClick={({ detail }) => {
          if (detail === 0 || !beganDisabled.current) onClick();
        }}
      >
        {total === null ? t("add") : `${t("addToCart")} ${formatMoney(total, currency)}`}
      </Button>
    </div>
  );
};
