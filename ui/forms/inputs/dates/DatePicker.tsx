import { useState } from "react";
import { formatDate, isValidDate, parseTypedDay } from "../../../../core/dates/dates";
import type { ValueControl } from "../../binding";
import { DateField, type DateFieldProps } from "./DateField";

export interface DatePickerProps
  extends
    Omit<DateFieldProps, "text" | "onText" | "selected" | "onSelect" | "onLeave" | "ref">,
    ValueControl<Date | null> {
  /** What the calendar offers. Other days can be typed, and are for the form's rules to refuse. */
  minDate?: Date | undefined;
  maxDate?: Date | undefined;
}

/** A day as a date; text that is no day is held as an invalid one, and so refused. */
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
  const [unread, setUnread] = useState("");
  const selected = value && isValidDate(value) ? value : undefined;

  return (
    <DateField
      {...props}
      ref={ref}
      text={selected ? formatDate(selected, "L") : value ? unread : ""}
      onText={(text) => {
        setUnread(text);
        onChange?.(text ? parseTypedDay(text) : null);
      }}
      selected={selected}
      onSelect={(day) => onChange?.(day)}
      onLeave={() => {
        // The text was forgotten with an earlier screen: as with numbers, only a form's field is empty then.
        if (value && !selected && !unread && props.name) onChange?.(null);
        onBlur?.();
      }}
      closesOnSelect={closesOnSelect}
      dayPickerProps={{ ...dayPickerProps, minDate, maxDate }}
    />
  );
};
DatePicker.bindsValue = true as const;
