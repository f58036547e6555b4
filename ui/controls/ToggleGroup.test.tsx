// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { afterEach, expect, test, vi } from "vitest";
import { ToggleGroup } from "./ToggleGroup";

afterEach(cleanup);

const options = ["list", "map"].map((value) => ({ value, label: value }));

// Each row holds the clearable flag, the arguments of the expected calls and the final pressed
// state. Without clearable the second press is ignored, so there is one call; with it, the second
// call carries "".
test.each([
  [false, [["map"]], "true"],
  [true, [["map"], [""]], "false"],
])("pressing the chosen option again, clearable: %s", async (clearable, calls, pressed) => {
  const onChange = vi.fn();
  // The value stays "list" throughout, so the pressed state checked below comes from the group's
  // own state.
  render(<ToggleGroup options={options} value="list" clearable={clearable} onChange={onChange} />);
  const map = screen.getByRole("button", { name: "map" });
  await userEvent.click(map);
  await userEvent.click(map);
  expect(onChange.mock.calls).toEqual(calls);
  expect(map.getAttribute("aria-pressed")).toBe(pressed);
});
