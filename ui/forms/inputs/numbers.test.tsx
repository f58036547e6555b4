// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { LoneNumberInput } from "./LoneNumberInput";
import { NumberInput, type NumberInputProps } from "./NumberInput";

afterEach(cleanup);

/** Holds the number, as a form does. */
const Held = ({ onChange, ...props }: NumberInputProps) => {
  const [value, setValue] = useState<number | null>(null);
  const change = (next: number | null) => {
    setValue(next);
    onChange?.(next);
  };
  return <NumberInput {...props} value={value} onChange={change} />;
};

test.each<[NumberInputProps, string, string]>([
  [{}, "12.5", "12"],
  [{ isFloat: true }, "1.239", "1.24"],
  [{ isFloat: true }, "1.2", "1.2"],
  [{ isFloat: true, fractionDigits: 0 }, "1.239", "1.239"],
])("with %j a typed %s becomes %s", (props, typed, kept) => {
  const onChange = vi.fn();
  render(<Held {...props} onChange={onChange} />);
  fireEvent.change(screen.getByRole("spinbutton"), {
    target: { value: typed },
  });
  expect(screen.getByRole("spinbutton")).toHaveProperty("value", kept);
  expect(onChange).toHaveBeenCalledWith(Number(kept));
});

test.each([
  [5, "3", "5"],
  [5, "12", "10"],
  [0, "-2", "-2"],
  [5, "", ""],
])("with the least of %s, leaving with %j gives %j", (min, typed, kept) => {
  render(<Held min={min} max={10} />);
  const input = screen.getByRole("spinbutton");
  fireEvent.change(input, { target: { value: typed } });
  fireEvent.blur(input);
  expect(input).toHaveProperty("value", kept);
});

test("the arrow keys count on, within the bounds", () => {
  render(<Held isFloat step={0.1} max={0.3} />);
  const input = screen.getByRole("spinbutton");
  for (const value of ["0.1", "0.2", "0.3", "0.3"]) {
    fireEvent.keyDown(input, { key: "ArrowUp" });
    expect(input).toHaveProperty("value", value);
  }
});

test("a criterion whose text was forgotten with an earlier screen never turns into none", () => {
  const onChange = vi.fn();
  render(<LoneNumberInput value={Number.NaN} onChange={onChange} />);
  const input = screen.getByRole("spinbutton");
  fireEvent.focus(input);
  fireEvent.blur(input);
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.keyDown(input, { key: "Escape" });
  expect(onChange).toHaveBeenCalledWith(null);
});
