import type { ComponentProps } from "react";
import { LoneDatePicker } from "../../../ui/forms/inputs/dates/LoneDatePicker";
import { RangeFields } from "./RangeFields";

interface DayRangeFieldsProps extends Omit<
  ComponentProps<typeof RangeFields<Date>>,
  "renderInput"
> {
  disabled: boolean;
  /** Each calendar offers only what the other day allows. */
  isBounded?: boolean;
}

export const DayRangeFields = ({ disabled, isBounded = true, ...props }: DayRangeFieldsProps) => {
  const { min, max } = isBounded ? props.range : {};
  return (
    <RangeFields
      {...props}
      // A whole date needs more room than a phone has for two.
      className="gap-y-2 sm:grid-cols-2"
      renderInput={({ bound, ...input }) => (
        <LoneDatePicker
          {...input}
          disabled={disabled}
          {...(bound === "min" ? { maxDate: max } : { minDate: min })}
        />
      )}
    />
  );
};
