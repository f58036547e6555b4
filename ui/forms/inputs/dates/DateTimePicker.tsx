import { formatDate, isBefore } from "../../../../core/dates/dates";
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

/** A day and a time of day, kept between the bounds. */
export const DateTimePicker = ({ value = null, onChange, ...props }: DatePickerProps) => {
  const t = useFormTexts();
  const { minDate, maxDate, disabled = false, status } = props;
  const time = value ? formatDate(value, "HH:mm") : "";

  const keep = (date: Date) => {
    if (minDate && isBefore(date, minDate)) return minDate;
    return maxDate && isBefore(maxDate, date) ? maxDate : date;
  };

  return (
    <div className="flex w-full gap-2">
      <DatePicker
        {...props}
        value={value}
        onChange={(day) => onChange?.(day && keep(atTime(day, time)))}
      />
      <TextField
        type="time"
        className="w-32 flex-none"
        aria-label={t("date.time")}
        status={status}
        disabled={disabled || !value}
        value={time}
        onChange={({ target }) => {
          if (value && target.value) onChange?.(keep(atTime(value, target.value)));
        }}
      />
    </div>
  );
};
DateTimePicker.bindsValue = true as const;
