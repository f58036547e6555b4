/*
 * Checks how a page is split between subfolders and documents, and on which page a given item
 * stands.
 */
import { expect, test } from "vitest";
import type { FolderViewQuery } from "./DocumentsDriveData.generated";
import { folderPageSpans, itemPageIndex } from "./folderPages";

// Folders are written as [skip, take], documents as [take, skip]. With 25 subfolders, page 2 holds
// the last 5 and leaves room for 5 documents; page 3 then skips those 5, as 1 * 10 - 5 = 5.
test.each([
  [0, 10, [0, 10], undefined],
  [0, 25, [0, 10], undefined],
  [2, 25, [20, 10], [5, 0]],
  [3, 25, undefined, [10, 5]],
  [1, 10, [10, 10], [10, 0]],
  [2, 10, undefined, [10, 10]],
  [1, 0, undefined, [10, 10]],
  [0, 3, [0, 10], [7, 0]],
])("page %i of a folder with %i subfolders", (pageIndex, folderCount, folders, documents) => {
  const spans = folderPageSpans(pageIndex, 10, folderCount);
  expect(spans.folders && [spans.folders.skip, spans.folders.take]).toEqual(folders);
  expect(spans.documents && [spans.documents.take, spans.documents.skip]).toEqual(documents);
});

/**
 * Ids count from 1, so "folder-11" has index 10.
 */
const listOf = (name: string, count: number) => ({
  totalCount: count,
  nodes: Array.from({ length: count }, (_, index) => ({ id: `${name}-${index + 1}` })),
});
const folder = {
  companyFoldersPagination: listOf("folder", 12),
  companyDocumentsPagination: listOf("document", 30),
} as FolderViewQuery["companyFolder"];

// Documents come after all 12 subfolders: "document-8" is at 12 + 7 = 19, still on page 1, and
// "document-9" at 20 opens page 2.
test.each([
  ["folder-11", 1],
  ["document-8", 1],
  ["document-9", 2],
  ["elsewhere", 0],
  [undefined, 0],
])("%s opens its page", (itemId, pageIndex) => {
  expect(itemPageIndex(itemId, folder)).toBe(pageIndex);
});
