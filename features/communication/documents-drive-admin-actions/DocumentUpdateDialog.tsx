/*
 * Loads a document's texts and puts them in an edit form, with a loader or a retry in its place
 * while there is no document. The form gets two functions: one reads the document afresh before
 * saving, the other stores the texts and refreshes the drive.
 */
import { useApolloClient } from "@apollo/client/react";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import {
  CompanyDocumentUpdateInfoDocument,
  useCompanyDocumentUpdateInfoQuery,
  useCompanyDocumentUpdateMutation,
} from "./DocumentsDriveAdminActions.generated";
import { DocumentUpdateForm, type DocumentTexts } from "./DocumentUpdateForm";
import { useRefreshDrive } from "./useRefreshDrive";

interface DocumentUpdateDialogProps {
  documentId: string;
  onDocumentUpdated: () => void;
}

export const DocumentUpdateDialog = ({
  documentId,
  onDocumentUpdated,
}: DocumentUpdateDialogProps) => {
  const client = useApolloClient();
  const variables = { companyDocumentId: documentId };
  const { data, loading, refetch } = useCompanyDocumentUpdateInfoQuery({ variables });
  const [updateDocument] = useCompanyDocumentUpdateMutation();
  const refreshDrive = useRefreshDrive();

  // Bypasses the cache both ways: the answer comes from the server, and it isn't written back, so
  // the data under the open form doesn't change.
  const read = async () => {
    const answer = await client.query({
      query: CompanyDocumentUpdateInfoDocument,
      variables,
      fetchPolicy: "no-cache",
    });
    return answer.data?.companyDocument;
  };

  // There is no catch, so a failure still reaches the form after the refresh.
  const update = async (input: DocumentTexts) => {
    try {
      await updateDocument({ variables: { ...variables, input } });
    } finally {
      // After a failure too: the answer alone may have been lost.
      refreshDrive();
    }
  };

  // Tested before loading, so a form with typed text isn't swapped for the loader while data is
  // there.
  const document = data?.companyDocument;
  if (document)
    return (
      <DocumentUpdateForm
        documentInfo={document}
        read={read}
        onSubmit={update}
        onClose={onDocumentUpdated}
      />
    );
  if (loading) return <Loader className="mx-auto" />;
  const retry = () => {
    // It may be gone: the list behind must tell so too.
    refreshDrive();
    return refetch();
  };
  return <QueryError size="small" onRetry={retry} />;
};
