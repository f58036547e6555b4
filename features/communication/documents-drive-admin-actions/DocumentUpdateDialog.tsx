import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import {
  useCompanyDocumentUpdateInfoQuery,
  useCompanyDocumentUpdateMutation,
} from "./DocumentsDriveAdminActions.generated";
import { DocumentUpdateForm } from "./DocumentUpdateForm";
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

  const update = async (input: { name: string; description: string }) => {
    await updateDocument({ variables: { companyDocumentId: documentId, input } });
    refreshDrive();
    onDocumentUpdated();
  };

  const document = data?.companyDocument;
  if (document) return <DocumentUpdateForm documentInfo={document} onSubmit={update} />;
  if (loading) return <Loader className="mx-auto" />;
  const retry = () => {
    // It may be gone: the list behind must tell so too.
    refreshDrive();
    return refetch();
  };
  return <QueryError size="small" onRetry={retry} />;
};
