import { useState } from "react";
import {
  LoneNumberInput,
  type LoneNumberInputProps,
} from "../../../ui/forms/inputs/LoneNumberInput";

/** One end of a range. Criteria can't hold a text that is no number, so it is remembered here. */
export const AmountBound = ({
  value = null,
  onChange,
  ...props
}: LoneNumberInputProps) => {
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
