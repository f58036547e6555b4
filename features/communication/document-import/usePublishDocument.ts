/*
 * Gives a callback that creates a publication aimed at a company document and then opens its edit
 * page. Errors are shown here and not thrown on, so a caller may leave the promise unawaited.
 */
import { showApiError } from "../../../core/errors/showApiError";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { CompanyDocumentLineFragment } from "../documents-drive-data/DocumentsDriveData.generated";
import { useCreatePublicationMutation } from "./DocumentImport.generated";

/**
 * Stands in for a missing or empty description, in the same shape as a filled one.
 */
const emptyText = { ops: [{ insert: "" }] };

/** Drafts the post that tells of a new document, and opens it in the editor. */
export const usePublishDocument = () => {
  const { id: companyId } = useSelectedCompany();
  const [createPublication] = useCreatePublicationMutation();
  const navigate = useNavigate();

  // An empty name falls back too: name "" with the file "plan.pdf" gives the title "plan.pdf".
  return async ({ id, name, description, file }: CompanyDocumentLineFragment) => {
    try {
      const { data } = await createPublication({
        variables: {
          companyId,
          targetId: id,
          targetType: "COMPANY_DOCUMENT",
          input: {
            title: name || file.originalName,
            description: description ? { ops: [{ insert: description }] } : emptyText,
          },
        },
      });
      // The edit page needs this id, so without one the user stays where they are.
      const publicationId = data?.publicationCreate?.publication.id;
      if (publicationId)
        await navigate({ to: "/admin/feed/update/$publicationId", params: { publicationId } });
    } catch (error) {
      showApiError(error);
    }
  };
};
