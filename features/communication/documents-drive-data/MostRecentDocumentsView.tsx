/*
 * Lists the company's documents page by page, whichever folder they lie in. Page size and index
 * are kept here and become the query's take and skip. While a page loads skeletons take the place
 * of lines, and the bar keeps its count from the previous answer.
 */
import { useState } from "react";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { QueryError } from "../../../ui/feedback/QueryError";
import { DocumentLine } from "./DocumentLine";
import { useFolderViewDocumentsMostRecentQuery } from "./DocumentsDriveData.generated";
import { DriveList } from "./DriveList";
import { DrivePageBar } from "./DrivePageBar";
import { EmptyFolder } from "./EmptyFolder";
import { FolderLineSkeletons } from "./FolderLineSkeleton";
import { defaultPageSize, placeholderCount } from "./folderPages";

/** The documents of all folders, the last changed first. */
export const MostRecentDocumentsView = () => {
  const company = useSelectedCompany();
  const [pageSize, setPageSize] = useState(defaultPageSize);
  // Counts from 0: at a size of 10, index 2 skips 20 documents.
  const [pageIndex, setPageIndex] = useState(0);
  // Cached lines show at once while the network is asked again; the status notifications make
  // loading true during a retry too.
  const { data, previousData, loading, error, refetch } = useFolderViewDocumentsMostRecentQuery({
    variables: { companyId: company.id, take: pageSize, skip: pageIndex * pageSize },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });
  // Unset while a page without cached data loads, and also where the company has no drive.
  const drive = data?.company?.drive;
  const documents = drive?.allDocumentsPagination.nodes ?? [];
  // Known from the page before while the next one loads, so that the bar stays.
  const total =
    (drive ?? previousData?.company?.drive)?.allDocumentsPagination.totalCount ?? documents.length;

  // An error alone does not replace lines that are already there: it takes over just when no data
  // came.
  if (!loading && error && !data) return <QueryError onRetry={() => refetch()} />;
  // Waits for loading to end, as a page still on its way has no documents either.
  if (!loading && !documents.length) return <EmptyFolder />;
  return (
    <>
      {documents.length ? (
        <DriveList>
          {documents.map((document) => (
            <DocumentLine
              key={document.id}
              documentLine={document}
              isRoot
              showParent={document.parent?.id !== drive?.id}
            />
          ))}
        </DriveList>
      ) : (
        <FolderLineSkeletons count={placeholderCount} />
      )}
      {total > 0 && (
        <DrivePageBar
          pageIndex={pageIndex}
          pageCount={Math.ceil(total / pageSize)}
          pageSize={pageSize}
          goToPage={setPageIndex}
          pageSizeChanged={(size) => {
            // Both change together. At index 4, going from 10 to 50 a page would otherwise skip
            // 200 documents instead of 40.
            setPageSize(size);
            setPageIndex(0);
          }}
        />
      )}
    </>
  );
};
