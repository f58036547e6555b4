import type { FolderViewQuery } from "./DocumentsDriveData.generated";

export const defaultPageSize = 10;
export const largestPageSize = 50;
/** Lines drawn while nobody knows how many there will be. */
export const placeholderCount = 8;

interface Span {
  take: number;
  skip: number;
}

/**
 * What one page shows of a folder: its subfolders come first, its documents follow. Both are asked
 * for at once, as the summary tells on which page the subfolders end.
 */
export const folderPageSpans = (
  pageIndex: number,
  pageSize: number,
  folderCount: number,
): { folders?: Span; documents?: Span } => {
  const lastFolderPage = Math.floor(folderCount / pageSize);
  const foldersOnIt = folderCount % pageSize;
  if (pageIndex > lastFolderPage)
    return {
      documents: { take: pageSize, skip: (pageIndex - lastFolderPage) * pageSize - foldersOnIt },
    };
  return {
    folders: { take: pageSize, skip: pageIndex * pageSize },
    ...(pageIndex === lastFolderPage && { documents: { take: pageSize - foldersOnIt, skip: 0 } }),
  };
};

/** The page on which a subfolder or document stands; the first one for anything else. */
export const itemPageIndex = (
  itemId: string | undefined,
  folder: FolderViewQuery["companyFolder"],
): number => {
  if (!itemId || !folder) return 0;
  const { companyFoldersPagination: folders, companyDocumentsPagination: documents } = folder;
  const place = [
    [folders.nodes, 0] as const,
    [documents.nodes, folders.totalCount] as const,
  ].flatMap(([nodes, before]) => {
    const index = nodes?.findIndex(({ id }) => id === itemId) ?? -1;
    return index < 0 ? [] : [before + index];
  })[0];
  return Math.floor((place ?? 0) / defaultPageSize);
};
