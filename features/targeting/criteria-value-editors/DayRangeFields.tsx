import type { ComponentProps } from "react";
import { isValidDate } from "../../../core/dates/dates";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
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
      renderInput={({ bound, onChange, ...input }) => (
        <DatePicker
          {...input}
          // A half-typed day never changes who is meant.
          onChange={(day) => (!day || isValidDate(day)) && onChange(day)}
          disabled={disabled}
          {...(bound === "min" ? { maxDate: max } : { minDate: min })}
        />
      )}
    />
  );
};
