// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { SearchInput } from "./SearchInput";

test("who has typed and presses elsewhere has searched before the press counts", () => {
  const onSearch = vi.fn<(text: string) => void>();
  render(<SearchInput onSearch={onSearch} />);
  const field = screen.getByRole("searchbox");
  fireEvent.change(field, { target: { value: "boyer" } });
  expect(onSearch).not.toHaveBeenCalled();
  fireEvent.blur(field);
  expect(onSearch.mock.calls).toEqual([["boyer"]]);
});
