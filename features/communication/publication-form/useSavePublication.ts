import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import { attachmentChanges, type Attachments } from "../content-form/attachments";
import { toAudienceInput } from "../content-form/toAudienceInput";
import {
  usePublicationUpdateViewQueryUpdateAddAttachmentsMutation,
  usePublicationUpdateViewQueryUpdatePublicationMutation,
  usePublicationUpdateViewQueryUpdateRemoveAttachmentsMutation,
} from "./PublicationForm.generated";
import type { PublicationFormValues } from "./publicationFormSchema";

/** Saves a stored post step by step; a step that fails ends it. Tells whether all went well. */
export const useSavePublication = () => {
  const { t } = useTranslation("communication", { keyPrefix: "views.publicationUpdateView" });
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [addAttachments] = usePublicationUpdateViewQueryUpdateAddAttachmentsMutation();
  const [removeAttachments] = usePublicationUpdateViewQueryUpdateRemoveAttachmentsMutation();
  const [updatePublication] = usePublicationUpdateViewQueryUpdatePublicationMutation();

  const succeeds = async (step: Promise<unknown>, errorText: string): Promise<boolean> => {
    try {
      await step;
      return true;
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t(`errors.${errorText}`)) });
      return false;
    }
  };

  return async (
    publicationId: string,
    storedAttachments: Attachments,
    { title, descriptionHTML, attachments, cover, cohort }: PublicationFormValues,
  ): Promise<boolean> => {
    const { added, removed } = attachmentChanges(storedAttachments, attachments);
    const send = (attachmentIds: string[]) => ({
      variables: { publicationId, input: { attachmentIds } },
    });
    if (added.length && !(await succeeds(addAttachments(send(added)), "addAttachmentFailed")))
      return false;
    if (
      removed.length &&
      !(await succeeds(removeAttachments(send(removed)), "removeAttachmentFailed"))
    )
      return false;
    const input = {
      title,
      descriptionHTML: formatHtmlForQuery(descriptionHTML),
      // Undefined leaves the picture as it is, null takes it away.
      coverId: cover === null ? null : cover?.id,
      ...(cohort && toAudienceInput(cohort)),
    };
    return succeeds(updatePublication({ variables: { publicationId, input } }), "updateFailed");
  };
};
