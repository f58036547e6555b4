import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { attachmentChanges, type Attachments } from "./attachments";

type Send = (attachmentIds: string[]) => Promise<unknown>;

/** Saves stored content step by step. Each step tells whether it went well, or why it did not. */
export const useSaveSteps = (view: "articleUpdateView" | "publicationUpdateView") => {
  const { t } = useTranslation("communication", { keyPrefix: `views.${view}.errors` });

  const succeeds = async (step: Promise<unknown>, errorText: string): Promise<boolean> => {
    try {
      await step;
      return true;
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t(errorText)) });
      return false;
    }
  };

  return {
    saveContent: (update: Promise<unknown>) => succeeds(update, "updateFailed"),
    saveAttachments: async (before: Attachments, after: Attachments, add: Send, remove: Send) => {
      const { added, removed } = attachmentChanges(before, after);
      return (
        (added.length === 0 || (await succeeds(add(added), "addAttachmentFailed"))) &&
        (removed.length === 0 || (await succeeds(remove(removed), "removeAttachmentFailed")))
      );
    },
  };
};
