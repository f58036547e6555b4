import { graphqlClient } from "../../../core/graphql/client";
import { saveFile } from "../../../core/links/saveFile";
import { DownloadCompanyDocumentDocument } from "./DocumentDownload.generated";

/** Saves a document's file; fails when there is none. A tab opened after the answer is refused by Safari. */
export const downloadCompanyDocument = async (documentId: string): Promise<void> => {
  const { data } = await graphqlClient.query({
    query: DownloadCompanyDocumentDocument,
    variables: { documentId },
    // Addresses expire, and what a server says of an expired one would take this page's place.
    fetchPolicy: "no-cache",
  });
  if (!saveFile(data?.companyDocument?.file.url))
    throw new Error(`No file to save for document ${documentId}`);
};
