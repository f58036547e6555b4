import { useState } from "react";
import { useController } from "react-hook-form";
import { formatDate, formatIsoDate, isValidDate, parseDate } from "../../../../core/dates/dates";
import { DateField, type DateFieldProps } from "./DateField";

interface InputDateProps extends Omit<
  DateFieldProps,
  "text" | "onText" | "selected" | "onSelect" | "onLeave" | "name"
> {
  name: string;
}

/** A day of a form, held as "YYYY-MM-DD"; text that is no date is held as typed, and so refused. */
export const InputDate = ({ name, ...props }: InputDateProps) => {
  const { field } = useController({ name });
  // Read strictly: half-typed text would mark some other day.
  const day = parseDate(String(field.value), "YYYY-MM-DD");
  const selected = isValidDate(day) ? day : undefined;
  const [text, setText] = useState(selected ? formatDate(selected, "L") : "");

  return (
    <DateField
      {...props}
      ref={field.ref}
      name={name}
      text={text}
      onText={(typed) => {
        setText(typed);
        const date = parseDate(typed, "L");
        field.onChange(isValidDate(date) ? formatIsoDate(date) : typed);
      }}
      selected={selected}
      onSelect={(chosen) => {
        setText(formatDate(chosen, "L"));
        field.onChange(formatIsoDate(chosen));
      }}
      onLeave={field.onBlur}
    />
  );
};
InputDate.usesController = true as const;
