// @vitest-environment happy-dom
import { renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { UploadItem } from "../../../ui/uploads/useUploadList";
import { useSaveSteps } from "./useSaveSteps";

const file = (id: string): UploadItem => ({
  id,
  src: "",
  mimeType: "application/pdf",
  name: id,
  size: 1,
  status: "SUCCESS",
});

// The hook must stay mounted between both tries, as it remembers the added file in a ref.
test("a file that a failed try had added, and that is taken out since, is removed", async () => {
  const { result } = renderHook(() => useSaveSteps("articleUpdateView"));
  const addFiles = vi.fn(() => Promise.resolve());
  const removeFiles = vi.fn(() => Promise.resolve());
  const save = (after: UploadItem[], update: () => Promise<void>) =>
    result.current([file("old")], after, { addFiles, removeFiles, update });

  // Adding "new" succeeds and the update then fails, so "new" may be stored although the save
  // answers false.
  expect(await save([file("old"), file("new")], () => Promise.reject(new TypeError()))).toBe(false);
  // The files before are still "old" alone. Only the remembered "new" can lead to its removal.
  expect(await save([file("old")], () => Promise.resolve())).toBe(true);
  expect(addFiles.mock.calls).toEqual([[["new"]]]);
  expect(removeFiles.mock.calls).toEqual([[["new"]]]);
});
