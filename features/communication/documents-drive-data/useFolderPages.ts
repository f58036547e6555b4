import { useState } from "react";
import type { SortDirection } from "../../../core/graphql/types.generated";
import {
  useFolderViewFilesQuery,
  useFolderViewFoldersQuery,
  useFolderViewQuery,
} from "./DocumentsDriveData.generated";
import { defaultPageSize, folderPageSpans, itemPageIndex, placeholderCount } from "./folderPages";

// Others change the drive too: what is shown is always asked for. Two halves of a page that were kept
// in the cache would each take the other's arrival for a change, and ask again.
const fresh = { fetchPolicy: "no-cache", notifyOnNetworkStatusChange: true } as const;

/** A folder's summary, and one page of its subfolders and documents as one list. */
export const useFolderPages = (folderId: string, itemId?: string) => {
  const [sort, setSort] = useState<SortDirection>("DESC");
  const [pageSize, setPageSize] = useState(defaultPageSize);
  const [pageIndex, setPageIndex] = useState(0);
  const [isReady, setIsReady] = useState(false);

  const summary = useFolderViewQuery({
    ...fresh,
    fetchPolicy: "network-only",
    variables: { companyFolderId: folderId, withIds: itemId !== undefined },
    skip: !folderId,
  });
  const folder = summary.loading ? undefined : summary.data?.companyFolder;
  // Each time the summary comes, the view starts at the page of what is looked for.
  if (isReady !== Boolean(folder)) {
    setIsReady(Boolean(folder));
    if (folder) setPageIndex(itemPageIndex(itemId, folder));
  }

  const folderCount = folder?.companyFoldersPagination.totalCount ?? 0;
  const total = folderCount + (folder?.companyDocumentsPagination.totalCount ?? 0);
  const spans = isReady && folder ? folderPageSpans(pageIndex, pageSize, folderCount) : {};
  const common = { companyFolderId: folderId, sort };
  const folders = useFolderViewFoldersQuery({
    ...fresh,
    variables: { ...common, take: 0, skip: 0, ...spans.folders },
    skip: !spans.folders,
  });
  const documents = useFolderViewFilesQuery({
    ...fresh,
    variables: { ...common, take: 0, skip: 0, ...spans.documents },
    skip: !spans.documents,
  });

  return {
    /** Also while it is read again: its title and trail stay. */
    folder: summary.data?.companyFolder,
    isLoading: summary.loading || folders.loading || documents.loading,
    summaryError: summary.error,
    /** There is nothing to try again, nor to add to. */
    hasPageFailed: Boolean(folders.error ?? documents.error),
    retry: () =>
      folder
        ? Promise.all([folders.error && folders.refetch(), documents.error && documents.refetch()])
        : summary.refetch(),
    folders: (spans.folders && folders.data?.companyFolder?.companyFoldersPagination.nodes) ?? [],
    documents:
      (spans.documents && documents.data?.companyFolder?.companyDocumentsPagination.nodes) ?? [],
    placeholders: folder
      ? Math.min(pageSize, Math.max(total - pageIndex * pageSize, 1))
      : placeholderCount,
    sort,
    toggleSort: () => setSort(sort === "DESC" ? "ASC" : "DESC"),
    /** Unset until the summary has come. */
    paging: folder && {
      pageIndex,
      pageCount: Math.ceil(total / pageSize),
      pageSize,
      goToPage: setPageIndex,
      pageSizeChanged: (size: number) => {
        setPageSize(size);
        setPageIndex(0);
      },
    },
  };
};
