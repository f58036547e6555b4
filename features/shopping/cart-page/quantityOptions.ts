import { maxQuantityPerAdd } from "../../../core/pricing/quantityLimits";

interface QuantityOption {
  value: string;
  label: string;
  disabled?: boolean;
}

/**
 * The quantities to choose from. What the cart holds is always among them, so that the control
 * never shows another number than the one that is paid; when there are too many it can't be chosen.
 */
export const quantityOptions = (limit: number, shown: number): QuantityOption[] => {
  const options: QuantityOption[] = Array.from(
    { length: Math.min(limit, maxQuantityPerAdd) },
    (_, i) => ({ value: String(i + 1), label: String(i + 1) }),
  );
  const held = String(shown);
  return options.some(({ value }) => value === held)
    ? options
    : [...options, { value: held, label: held, disabled: true }];
};
