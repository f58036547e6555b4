import { graphqlClient } from "../../../core/graphql/client";
import { openInNewTab } from "../../../core/links/openInNewTab";
import { DownloadCompanyDocumentDocument } from "./HomeCommunicationBlocks.generated";

/** Opens a document's file in a new tab; fails when there is none to open. */
export const downloadCompanyDocument = async (documentId: string): Promise<void> => {
  const { data } = await graphqlClient.query({
    query: DownloadCompanyDocumentDocument,
    variables: { documentId },
  });
  if (!openInNewTab(data?.companyDocument?.file.url))
    throw new Error(`No file to open for document ${documentId}`);
};
