/*
 * Shows the date picker and the date and time picker on one shared value, then a month calendar
 * filled with items placed around today.
 */
import { useState } from "react";
import { addDays } from "../../core/dates/dates";
import { DatePicker } from "../../ui/forms/inputs/dates/DatePicker";
import { DateTimePicker } from "../../ui/forms/inputs/dates/DateTimePicker";
import { MonthCalendar, type CalendarItem } from "../../ui/forms/inputs/dates/MonthCalendar";
import { Specimen } from "../Specimen";

/**
 * Read once when the module loads, so the items, the first value and the earliest date agree with
 * each other. A page left open past midnight keeps the old day.
 */
const today = new Date();
/**
 * Loaded on the 10th, this puts two items on the 10th, one on the 12th and five on the 7th, which
 * makes one crowded day.
 */
const items: CalendarItem[] = [
  { id: "a", slot: today, title: "Cours de yoga", color: "green" },
  { id: "b", slot: today, title: "Atelier cuisine", color: "orange" },
  { id: "c", slot: addDays(today, 2), title: "Visite du musée des Beaux-Arts", color: "grey" },
  ...["1", "2", "3", "4", "5"].map((id) => ({
    id,
    slot: addDays(today, -3),
    title: `Séance ${id}`,
    color: "orange" as const,
  })),
];

const Dates = () => {
  // Both pickers read and write this, so a choice in one appears in the other. It can become null,
  // and only the first picker sets a minimum date.
  const [date, setDate] = useState<Date | null>(today);
  return (
    <>
      <Specimen title="date, date and time">
        <div className="w-full max-w-xs">
          <DatePicker aria-label="Date" value={date} onChange={setDate} minDate={today} />
        </div>
        <div className="w-full max-w-sm">
          <DateTimePicker aria-label="Date et heure" value={date} onChange={setDate} />
        </div>
      </Specimen>
      <Specimen title="month">
        <MonthCalendar items={items} todayLabel="Aujourd’hui" />
      </Specimen>
    </>
  );
};

export default Dates;
