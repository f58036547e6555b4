import { useState } from "react";
import { LoneNumberInput } from "../../../ui/forms/inputs/LoneNumberInput";
import type { NumberInputProps } from "../../../ui/forms/inputs/NumberInput";

/** One end of a range. Criteria can't hold a text that is no number, so it is remembered here. */
export const AmountBound = ({ value = null, onChange, ...props }: NumberInputProps) => {
  const [isUnreadable, setIsUnreadable] = useState(false);
  return (
    <LoneNumberInput
      {...props}
      value={isUnreadable && value === null ? Number.NaN : value}
      onChange={(next) => {
        setIsUnreadable(Number.isNaN(next));
        onChange?.(next);
      }}
    />
  );
};
