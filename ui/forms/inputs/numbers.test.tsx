import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { NumberInput, type NumberInputProps } from "./NumberInput";

afterEach(cleanup);

test.each<[NumberInputProps, string, string]>([
  [{}, "12.5", "12"],
  [{ isFloat: true }, "1.239", "1.24"],
  [{ isFloat: true }, "1.2", "1.2"],
  [{ isFloat: true, fractionDigits: 0 }, "1.239", "1.239"],
])("with %j a typed %s becomes %s", (props, typed, kept) => {
  const onValueChange = vi.fn();
  render(<NumberInput {...props} onValueChange={onValueChange} />);
  fireEvent.change(screen.getByRole("spinbutton"), { target: { value: typed } });
  expect(screen.getByRole("spinbutton")).toHaveProperty("value", kept);
  expect(onValueChange).toHaveBeenCalledWith(Number(kept));
});

test.each([
  [5, "3", "5"],
  [5, "12", "10"],
  [0, "-2", "-2"],
  [5, "", ""],
])("with the least of %s, leaving with %j gives %j", (min, typed, kept) => {
  const heard = vi.fn();
  render(<NumberInput min={min} max={10} onBlur={(event) => heard(event.currentTarget.value)} />);
  const input = screen.getByRole("spinbutton");
  fireEvent.change(input, { target: { value: typed } });
  fireEvent.blur(input);
  expect(heard).toHaveBeenCalledWith(kept);
});
