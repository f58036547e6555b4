/*
 * Shows one page of a folder: its subfolders, then its documents, then the page bar. The lists,
 * states and paging come ready from useFolderPages; this component picks what to draw for them and
 * adds the highlights that administrators see on documents.
 */
import { QueryError } from "../../../ui/feedback/QueryError";
import { DocumentLine } from "./DocumentLine";
import { useFolderViewHighlightsQuery } from "./DocumentsDriveData.generated";
import { DriveList } from "./DriveList";
import { DrivePageBar } from "./DrivePageBar";
import type { CompanyDriveBasePath } from "./driveBasePath";
import { EmptyFolder } from "./EmptyFolder";
import { FolderLine } from "./FolderLine";
import { FolderLineSkeletons } from "./FolderLineSkeleton";
import type { useFolderPages } from "./useFolderPages";

interface FolderContentProps {
  /**
   * The whole result of the hook, called once in FolderView, so that title, sort button and list
   * share one state.
   */
  pages: ReturnType<typeof useFolderPages>;
  isAdmin: boolean;
  isRoot: boolean;
  basePath: CompanyDriveBasePath;
}

export const FolderContent = ({ pages, isAdmin, isRoot, basePath }: FolderContentProps) => {
  const { folders, documents, paging, summaryError } = pages;
  // Not asked for unless the user is an administrator, as the pin alone makes use of it.
  const highlights = useFolderViewHighlightsQuery({
    fetchPolicy: "cache-and-network",
    skip: !isAdmin,
  });
  // Targets can be of other types, so the type name is checked before the id. Until the highlights
  // arrive it finds nothing.
  const highlightOf = (documentId: string) =>
    highlights.data?.highlightPagination.nodes.find(
      ({ target }) => target?.__typename === "CompanyDocument" && target.id === documentId,
    );

  // The order matters: loading comes first, as the lists are empty then too, and a failed half
  // must not pass for an empty folder. If one half of a mixed page fails, the other's lines stay
  // and the error stands below them.
  const lines = () => {
    if (pages.isLoading) return <FolderLineSkeletons count={pages.placeholders} />;
    if (summaryError) return <QueryError onRetry={pages.retry} />;
    if (!folders.length && !documents.length && !pages.hasPageFailed) return <EmptyFolder />;
    return (
      <>
        {(folders.length > 0 || documents.length > 0) && (
          <DriveList>
            {folders.map((folder) => (
              <FolderLine key={folder.id} {...{ folder, isAdmin, isRoot, basePath }} />
            ))}
            {documents.map((document) => (
              <DocumentLine
                key={document.id}
                documentLine={document}
                highlight={highlightOf(document.id)}
                {...{ isAdmin, isRoot }}
              />
            ))}
          </DriveList>
        )}
        {pages.hasPageFailed && <QueryError size="small" onRetry={pages.retry} />}
      </>
    );
  };

  // The paging is unset until the summary has come, and an empty folder has a page count of 0;
  // neither shows a bar.
  return (
    <>
      {lines()}
      {paging && paging.pageCount > 0 && <DrivePageBar {...paging} />}
    </>
  );
};
