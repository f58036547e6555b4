// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { DateTimePicker } from "./DateTimePicker";

afterEach(cleanup);

const Visit = ({ at, timeRequired = false }: { at: Date; timeRequired?: boolean }) => {
  const [date, setDate] = useState<Date | null>(at);
  return (
    <>
      <DateTimePicker value={date} onChange={setDate} timeRequired={timeRequired} />
      <output>{date?.toString()}</output>
    </>
  );
};
const time = () => screen.getByLabelText("date.time");
const type = (value: string) => fireEvent.change(time(), { target: { value } });

test("a day typed anew keeps its time, and half of one is no day", () => {
  render(<Visit at={new Date(2027, 0, 5, 14, 30)} />);
  const day = screen.getAllByRole("textbox")[0]!;
  for (const [text, expected] of [
    ["01/06/202", "Invalid Date"],
    ["1/6/2028", new Date(2028, 0, 6, 14, 30).toString()],
  ] as const) {
    fireEvent.change(day, { target: { value: text } });
    expect(day).toHaveProperty("value", text);
    expect(screen.getByRole("status").textContent).toBe(expected);
  }
  fireEvent.blur(day);
  expect(day).toHaveProperty("value", "01/06/2028");
});

test("a day comes with midnight, or without a time where one must be chosen", () => {
  const { rerender } = render(<Visit at={new Date(2027, 0, 5)} />);
  expect(time()).toHaveProperty("value", "00:00");
  rerender(<Visit at={new Date(2027, 0, 5)} timeRequired />);
  expect(time()).toHaveProperty("value", "");
  type("14:00");
  expect(screen.getByRole("status").textContent).toBe(new Date(2027, 0, 5, 14).toString());

  // The first digit of "09:00".
  time().focus();
  type("00:00");
  expect(time()).toHaveProperty("value", "00:00");
  time().blur();
  expect(time()).toHaveProperty("value", "");
});

test("half a time is neither stored nor written back while somebody writes", () => {
  const at = new Date(2027, 0, 5, 9, 30);
  render(<Visit at={at} />);
  time().focus();
  // Firefox empties the field when as much as an attribute changes.
  const before = time().outerHTML;
  type("");
  expect(time()).toHaveProperty("value", "");
  expect(time().outerHTML).toBe(before);
  expect(screen.getByRole("status").textContent).toBe(at.toString());
  time().blur();
  expect(time()).toHaveProperty("value", "09:30");
});
