import { DayPicker, type PropsBase, type PropsSingleRequired } from "react-day-picker";
import { useState } from "react";
import { addYears } from "../../../../core/dates/dates";
import { useLocalization } from "../../../../core/i18n/LocalizationProvider";
import "./calendar.css";

export interface CalendarOptions
  extends Omit<PropsBase, "mode" | "required">, Partial<Omit<PropsSingleRequired, "mode">> {
  fromYear?: number;
  /** The first and the last day that may be chosen. */
  minDate?: Date | undefined;
  maxDate?: Date | undefined;
}

interface DatePickerCalendarProps extends Omit<CalendarOptions, "onSelect"> {
  /** Hears every chosen day, also the one that was chosen already. */
  onSelect?: (day: Date) => void;
}

/** A month of days; heavy, so it loads when a calendar first opens. */
const DatePickerCalendar = ({
  fromYear = 1900,
  minDate,
  maxDate,
  onSelect,
  ...options
}: DatePickerCalendarProps) => {
  const { dateLocale } = useLocalization();
  const [today] = useState(() => new Date());
  // While it loads, its panel keeps the focus for it.
  const [isAwaited] = useState(() => document.activeElement?.matches(".calendar-panel") ?? false);
  return (
    <DayPicker
      // eslint-disable-next-line jsx-a11y/no-autofocus -- the person has just opened the calendar
      autoFocus={isAwaited}
      mode="single"
      required
      className="calendar"
      captionLayout="dropdown"
      locale={dateLocale}
      startMonth={minDate ?? new Date(fromYear, 0)}
      endMonth={maxDate ?? addYears(today, 10)}
      disabled={[
        ...(minDate ? [{ before: minDate }] : []),
        ...(maxDate ? [{ after: maxDate }] : []),
      ]}
      {...options}
      selected={options.selected}
      onSelect={(_selected, day) => onSelect?.(day)}
    />
  );
};
export default DatePickerCalendar;
