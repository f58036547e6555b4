import { useTranslation } from "react-i18next";
import { QuantityStepper } from "../../../ui/forms/inputs/QuantityStepper";

interface OfferQuantitySelectProps {
  /** 0 while there is no stock. */
  quantity: number;
  onQuantityChange: (quantity: number) => void;
  min?: number;
  max: number;
  disabled?: boolean;
  incrementTooltip?: string | undefined;
}

export const OfferQuantitySelect = ({
  quantity,
  onQuantityChange,
  min = 1,
  max,
  disabled = false,
  incrementTooltip = "",
}: OfferQuantitySelectProps) => {
  const { t } = useTranslation();
  return (
    <QuantityStepper
      aria-label={t("cart.cartConfirmationSlide.quantity")}
      value={quantity}
      onChange={onQuantityChange}
      min={quantity === 0 ? Math.min(min, 0) : 1}
      max={Math.max(max, quantity)}
      disabled={disabled || quantity === 0}
      incrementTooltip={incrementTooltip}
    />
  );
};
