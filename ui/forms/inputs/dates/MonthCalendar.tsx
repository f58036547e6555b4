import { useState, type ReactNode } from "react";
import { formatDate, isSameDay } from "../../../../core/dates/dates";
import { cn } from "../../../cn";
import { Button } from "../../../controls/Button";
import { Text } from "../../../text/Text";
import { useFormTexts } from "../../useFormTexts";
import { monthWeeks } from "./monthDays";
import "./monthCalendar.css";

export interface CalendarItem {
  id: string;
  slot: Date;
  title: string;
  color: "green" | "grey" | "orange";
}

interface MonthCalendarProps {
  items: readonly CalendarItem[];
  initialMonth?: Date | undefined;
  onDayClick?: (day: Date) => void;
  todayLabel: string;
  /** Stands beside the name of the month. */
  header?: ReactNode;
  className?: string;
}

const shownItems = 3;

const Day = ({
  day,
  today,
  items,
  onClick,
}: {
  day: Date;
  today: Date;
  items: readonly CalendarItem[];
  onClick: (() => void) | undefined;
}) => (
  <button
    type="button"
    className={cn("month-day", isSameDay(day, today) && "month-day--today")}
    // Who goes by keyboard stops only where there is something.
    tabIndex={items.length ? 0 : -1}
    onClick={onClick}
  >
    <span className="month-day__number">{day.getDate()}</span>
    <span className="sr-only">{formatDate(day, "MMMM")}</span>
    <span className="month-day__items">
      {items.slice(0, shownItems).map((item) => (
        <span key={item.id} className={`month-item month-item--${item.color}`}>
          {item.title}
        </span>
      ))}
      {items.length > shownItems && (
        <span className="month-day__more">+{items.length - shownItems}</span>
      )}
    </span>
  </button>
);

/** A month with what happens on its days. */
export const MonthCalendar = ({
  items,
  initialMonth,
  onDayClick,
  todayLabel,
  header,
  className,
}: MonthCalendarProps) => {
  const t = useFormTexts();
  const [today] = useState(() => new Date());
  const [month, setMonth] = useState(initialMonth ?? today);
  const weeks = monthWeeks(month);
  const move = (months: number) =>
    setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));

  return (
    <div className={cn("flex w-full flex-col gap-4", className)}>
      <div className="flex flex-wrap items-center justify-between gap-3">
        <div className="flex items-center gap-1">
          <Button
            iconOnly="chevronLeft"
            variant="ghost"
            color="neutral"
            size="small"
            aria-label={t("date.previousMonth")}
            onClick={() => move(-1)}
          />
          <Button
            iconOnly="chevronRight"
            variant="ghost"
            color="neutral"
            size="small"
            aria-label={t("date.nextMonth")}
            onClick={() => move(1)}
          />
          <Text type="heading-4" as="p" aria-live="polite" className="capitalize">
            {formatDate(month, "MMMM YYYY")}
          </Text>
        </div>
        <div className="flex flex-wrap items-center gap-3">
          <Button
            variant="stroke"
            color="neutral"
            size="small"
            onClick={() => setMonth(new Date())}
          >
            {todayLabel}
          </Button>
          {header}
        </div>
      </div>
      <table className="month-grid">
        <thead>
          <tr>
            {/* Any week will do for the names of the days: this one begins on a Monday. */}
            {monthWeeks(new Date(2024, 0))[0]!.map((day) => (
              <th key={day!.getDay()} scope="col" abbr={formatDate(day, "dddd")}>
                {formatDate(day, "ddd")}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {weeks.map((week, i) => (
            <tr key={i}>
              {week.map((day, column) => (
                <td key={column}>
                  {day && (
                    <Day
                      day={day}
                      today={today}
                      items={items.filter(({ slot }) => isSameDay(slot, day))}
                      onClick={onDayClick && (() => onDayClick(day))}
                    />
                  )}
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
};
