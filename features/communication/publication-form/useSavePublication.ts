import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import type { Attachments } from "../content-form/attachments";
import { useChangedInput } from "../content-form/useChangedInput";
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

  const { saveAttachments, saveContent } = useSaveSteps("publicationUpdateView");

  const changedInput = useChangedInput();
  const held = ({ title, descriptionHTML, cover, cohort }: PublicationFormValues) => ({
    content: {
      title,
      descriptionHTML: formatHtmlForQuery(descriptionHTML),
      // Undefined leaves the picture as it is, null takes it away.
      coverId: cover === null ? null : cover?.id,
    },
    cohort,
  });

  return async (
    publicationId: string,
    storedAttachments: Attachments,
    values: PublicationFormValues,
    stored?: PublicationFormValues,
  ): Promise<boolean> => {
    const withFiles = (attachmentIds: string[]) => ({
      variables: { publicationId, input: { attachmentIds } },
    });
    const areAttachmentsSaved = await saveAttachments(
      storedAttachments,
      values.attachments,
      (ids) => addAttachments(withFiles(ids)),
      (ids) => removeAttachments(withFiles(ids)),
    );
    if (!areAttachmentsSaved) return false;
    const input = changedInput(stored && held(stored), held(values));
    return saveContent(updatePublication({ variables: { publicationId, input } }));
  };
};
