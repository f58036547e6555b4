import { useState } from "react";
import { formatDate, isBefore, isValidDate, parseDate } from "../../../../core/dates/dates";
import type { ValueControl } from "../../binding";
import { DateField, type DateFieldProps } from "./DateField";

export interface DatePickerProps
  extends
    Omit<DateFieldProps, "text" | "onText" | "selected" | "onSelect" | "onLeave" | "ref">,
    ValueControl<Date | null> {
  minDate?: Date | undefined;
  maxDate?: Date | undefined;
}

/** A day as a date; half-typed or forbidden days never become the value. */
export const DatePicker = ({
  ref,
  value = null,
  onChange,
  onBlur,
  minDate,
  maxDate,
  dayPickerProps,
  closesOnSelect = true,
  ...props
}: DatePickerProps) => {
  const [typed, setTyped] = useState<string>();

  const read = (text: string) => {
    setTyped(text);
    if (!text) return onChange?.(null);
    const day = parseDate(text, "L");
    const allowed =
      isValidDate(day) &&
      !(minDate && isBefore(day, new Date(minDate).setHours(0, 0, 0, 0))) &&
      !(maxDate && isBefore(maxDate, day));
    if (allowed) onChange?.(day);
  };

  return (
    <DateField
      {...props}
      ref={ref}
      text={typed ?? (value ? formatDate(value, "L") : "")}
      onText={read}
      selected={value ?? undefined}
      onSelect={(day) => {
        setTyped(undefined);
        onChange?.(day);
      }}
      onLeave={() => {
        setTyped(undefined);
        onBlur?.();
      }}
      closesOnSelect={closesOnSelect}
      dayPickerProps={{ ...dayPickerProps, minDate, maxDate }}
    />
  );
};
DatePicker.bindsValue = true as const;
