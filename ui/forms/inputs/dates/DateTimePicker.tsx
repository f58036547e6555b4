import { useState } from "react";
import { formatDate, isValidDate } from "../../../../core/dates/dates";
import { TextField } from "../../TextField";
import { useFormTexts } from "../../useFormTexts";
import { DatePicker, type DatePickerProps } from "./DatePicker";

/** The day of one date at the time of another ("HH:mm"). */
const atTime = (day: Date, time: string) => {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  const date = new Date(day);
  date.setHours(hours, minutes, 0, 0);
  return date;
};

const midnight = "00:00";

/** A day between the bounds and a time of day. Midnight stands for a time that isn't chosen yet. */
export const DateTimePicker = ({ value = null, onChange, ...props }: DatePickerProps) => {
  const t = useFormTexts();
  const { disabled = false, status } = props;
  // On its way to 09:00 a time may be 00:00, which must not empty the field.
  const [typed, setTyped] = useState<string>();
  // Half a day has no time: the one chosen before waits for the rest.
  const [kept, setKept] = useState(midnight);
  const isDay = isValidDate(value);
  const time = isDay ? formatDate(value, "HH:mm") : value ? kept : midnight;

  return (
    <div className="flex w-full gap-2">
      <DatePicker
        {...props}
        value={value}
        onChange={(day) => {
          setKept(time);
          onChange?.(day && atTime(day, time));
        }}
      />
      <TextField
        type="time"
        className="w-36 flex-none"
        aria-label={t("date.time")}
        status={status}
        disabled={disabled || !isDay}
        value={typed ?? (time === midnight ? "" : time)}
        onChange={({ target }) => {
          setTyped(target.value);
          if (value && target.value) onChange?.(atTime(value, target.value));
        }}
        onBlur={() => setTyped(undefined)}
      />
    </div>
  );
};
DateTimePicker.bindsValue = true as const;
