// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import DeltaEditor from "./DeltaEditor";

// Its source map is missing, which would be reported.
vi.mock("quill-next/dist/quill.snow.css", () => ({}));

test("the description is left with all its tools, not from one to the next", () => {
  const onBlur = vi.fn();
  render(<DeltaEditor placeholder="Description" onBlur={onBlur} />);
  const text = screen.getByRole("textbox", { name: "Description" });
  const [tool, nextTool] = screen.getAllByRole("button");
  fireEvent.focusOut(tool!, { relatedTarget: nextTool });
  fireEvent.focusOut(nextTool!, { relatedTarget: text });
  expect(onBlur).not.toHaveBeenCalled();
  fireEvent.focusOut(text, { relatedTarget: document.body });
  expect(onBlur).toHaveBeenCalledOnce();
});
