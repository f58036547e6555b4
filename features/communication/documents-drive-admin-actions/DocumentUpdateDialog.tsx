import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import {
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
  const { data, loading, refetch } = useCompanyDocumentUpdateInfoQuery({
    variables: { companyDocumentId: documentId },
  });
  const [updateDocument] = useCompanyDocumentUpdateMutation();
  const refreshDrive = useRefreshDrive();

  const update = async (values: DocumentTexts, changed: Partial<DocumentTexts>) => {
    const input = onlyChanged(values, changed);
    if (!input) return;
    try {
      await updateDocument({ variables: { companyDocumentId: documentId, input } });
    } finally {
      // After a failure too: the answer alone may have been lost.
      refreshDrive();
    }
  };

  const document = data?.companyDocument;
  if (document)
    return (
      <DocumentUpdateForm documentInfo={document} onSubmit={update} onClose={onDocumentUpdated} />
    );
  if (loading) return <Loader className="mx-auto" />;
  const retry = () => {
    // It may be gone: the list behind must tell so too.
    refreshDrive();
    return refetch();
  };
  return <QueryError size="small" onRetry={retry} />;
};
