import { useState } from "react";
import { formatDate, isValidDate } from "../../../../core/dates/dates";
import { useFormTexts } from "../../useFormTexts";
import { DatePicker, type DatePickerProps } from "./DatePicker";
import { TimeField } from "./TimeField";

interface DateTimePickerProps extends DatePickerProps {
  /** A time must be chosen. Midnight, with which a day comes, then stands for none. */
  timeRequired?: boolean;
}

/** The day of one date at the time of another ("HH:mm"). */
const atTime = (day: Date, time: string) => {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  const date = new Date(day);
  date.setHours(hours, minutes, 0, 0);
  return date;
};

/** A day between the bounds and a time of day. */
export const DateTimePicker = ({
  value = null,
  onChange,
  timeRequired = false,
  ...props
}: DateTimePickerProps) => {
  const t = useFormTexts();
  const { disabled = false, status } = props;
  // Half a day has no time: the one chosen before waits for the rest.
  const [kept, setKept] = useState("");
  const isDay = isValidDate(value);
  const time = isDay ? formatDate(value, "HH:mm") : value ? kept : "";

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
      <TimeField
        className="w-36 flex-none"
        aria-label={t("date.time")}
        status={status}
        disabled={disabled || !isDay}
        value={timeRequired && time === "00:00" ? "" : time}
        onChange={(chosen) => value && onChange?.(atTime(value, chosen))}
      />
    </div>
  );
};
DateTimePicker.bindsValue = true as const;
