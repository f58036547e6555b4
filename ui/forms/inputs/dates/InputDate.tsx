import { useController } from "react-hook-form";
import {
  formatDate,
  formatIsoDate,
  isValidDate,
  parseDate,
  parseTypedDay,
} from "../../../../core/dates/dates";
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
  const held = String(field.value ?? "");
  const day = parseDate(held, "YYYY-MM-DD");
  const selected = isValidDate(day) ? day : undefined;

  return (
    <DateField
      {...props}
      ref={field.ref}
      name={name}
      text={selected ? formatDate(selected, "L") : held}
      onText={(typed) => {
        const date = parseTypedDay(typed);
        field.onChange(isValidDate(date) ? formatIsoDate(date) : typed);
      }}
      selected={selected}
      onSelect={(chosen) => field.onChange(formatIsoDate(chosen))}
      onLeave={field.onBlur}
    />
  );
};
InputDate.usesController = true as const;
