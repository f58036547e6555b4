// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { afterEach, expect, test, vi } from "vitest";
import { QueryError } from "./QueryError";

afterEach(cleanup);

test("asks once at a time, and can ask again after another failure", async () => {
  const answers: ((error: Error) => void)[] = [];
  const onRetry = vi.fn(() => new Promise((_, reject) => answers.push(reject)));
  render(<QueryError onRetry={onRetry} />);
  const button = screen.getByRole("button");

  await userEvent.dblClick(button);
  expect(onRetry).toHaveBeenCalledTimes(1);

  answers[0]!(new Error("No connection"));
  await expect.poll(() => button.getAttribute("aria-busy")).toBeNull();
  await userEvent.click(button);
  expect(onRetry).toHaveBeenCalledTimes(2);
});
