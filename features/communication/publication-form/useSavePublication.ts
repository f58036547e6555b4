/*
 * Turns the form's values into the requests that bring a stored post up to date, and leaves
 * running them to saveSteps. Attachments travel in requests of their own, while title, text, cover
 * and audience go together in one update. It doesn't publish, so creating and editing can both use
 * it.
 */
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import { toAudienceInput, type StoredAudience } from "../../targeting/audience/toAudienceInput";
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
    before: Pick<PublicationFormValues, "attachments" | "cover">,
    { title, descriptionHTML, attachments, cover, cohort }: PublicationFormValues,
    audience?: StoredAudience | null,
  ): Promise<boolean> => {
    const withFiles = (attachmentIds: string[]) => ({
      variables: { publicationId, input: { attachmentIds } },
    });
    // The cover has three cases: one chosen sends its id, none now but one before sends null, and
    // none at either time leaves coverId out. Likewise, without a cohort the update says nothing
    // about the audience.
    const input = {
      title,
      descriptionHTML: formatHtmlForQuery(descriptionHTML),
      // Null takes back the one that was there.
      ...((cover || before.cover) && { coverId: cover?.id ?? null }),
      ...(cohort && toAudienceInput(cohort, audience)),
    };
    // Gets the attachments before and after, and calls back with the ids for each request. The
    // update carries no attachments, so files change only through the other two callbacks.
    return saveSteps(before.attachments, attachments, {
      addFiles: (ids) => addAttachments(withFiles(ids)),
      removeFiles: (ids) => removeAttachments(withFiles(ids)),
      update: () => updatePublication({ variables: { publicationId, input } }),
    });
  };
};
