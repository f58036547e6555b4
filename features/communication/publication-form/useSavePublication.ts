import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import type { Attachments } from "../content-form/attachments";
import { toAudienceInput } from "../content-form/toAudienceInput";
import { useSaveSteps } from "../content-form/useSaveSteps";
import {
  usePublicationUpdateViewQueryUpdateAddAttachmentsMutation,
  usePublicationUpdateViewQueryUpdatePublicationMutation,
  usePublicationUpdateViewQueryUpdateRemoveAttachmentsMutation,
} from "./PublicationForm.generated";
import type { PublicationFormValues } from "./publicationFormSchema";

/** Saves a stored post step by step; a step that fails ends it. Tells whether all went well. */
export const useSavePublication = () => {
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [addAttachments] = usePublicationUpdateViewQueryUpdateAddAttachmentsMutation();
  const [removeAttachments] = usePublicationUpdateViewQueryUpdateRemoveAttachmentsMutation();
  const [updatePublication] = usePublicationUpdateViewQueryUpdatePublicationMutation();

  const saveSteps = useSaveSteps("publicationUpdateView");

  return async (
    publicationId: string,
    storedAttachments: Attachments,
    values: PublicationFormValues,
    changed: Partial<PublicationFormValues>,
  ): Promise<boolean> => {
    const withFiles = (attachmentIds: string[]) => ({
      variables: { publicationId, input: { attachmentIds } },
    });
    const { title, descriptionHTML, cover, cohort } = values;
    const input = {
      ...("title" in changed && { title }),
      ...("descriptionHTML" in changed && { descriptionHTML: formatHtmlForQuery(descriptionHTML) }),
      ...("cover" in changed && { coverId: cover?.id ?? null }),
      ...("cohort" in changed && cohort && toAudienceInput(cohort)),
    };
    return saveSteps(storedAttachments, values.attachments, {
      addFiles: (ids) => addAttachments(withFiles(ids)),
      removeFiles: (ids) => removeAttachments(withFiles(ids)),
      update: () => updatePublication({ variables: { publicationId, input } }),
    });
  };
};
