/*
 * Shows one toggle button for each product type. It holds no state: the pressed types come in as
 * value, and each press hands a new list to onChange.
 */
import type { ProductType } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";

interface ProductTypeTogglesProps {
  value: readonly ProductType[];
  onChange: (types: ProductType[]) => void;
  labels: Record<ProductType, string>;
}

/**
 * Fixes the order of the buttons, whatever the order of the pressed types.
 */
const types: ProductType[] = ["GIFT_CARD", "TICKET"];

/** Which products count; none pressed means all. */
export const ProductTypeToggles = ({ value, onChange, labels }: ProductTypeTogglesProps) => (
  <div className="flex flex-wrap justify-center gap-2">
    {types.map((type) => {
      // A press removes a type that is on and appends one that is off. From GIFT_CARD and TICKET,
      // pressing GIFT_CARD leaves TICKET; pressing it again gives TICKET, GIFT_CARD.
      const isOn = value.includes(type);
      return (
        <Button
          key={type}
          size="small"
          variant={isOn ? "plain" : "stroke"}
          color={isOn ? "primary" : "neutral"}
          aria-pressed={isOn}
          onClick={() => onChange(isOn ? value.filter((one) => one !== type) : [...value, type])}
        >
          {labels[type]}
        </Button>
      );
    })}
  </div>
);
