/*
 * Brings stored attachments in line with the wanted ones and then updates the content. The steps
 * run in the order add, remove, update, and each starts only when the one before went well. Files
 * sent in failed tries are remembered in a ref, so a later try can still remove them.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { tellGone } from "../../../ui/forms/tellGone";
import type { Attachments } from "./attachments";

const idsOf = (files: Attachments) => (files ?? []).map(({ id }) => id);

interface Steps {
  addFiles: (attachmentIds: string[]) => Promise<unknown>;
  removeFiles: (attachmentIds: string[]) => Promise<unknown>;
  update: () => Promise<unknown>;
}

/** Saves stored content step by step; a step that fails ends it. Tells whether all went well. */
export const useSaveSteps = (view: "articleUpdateView" | "publicationUpdateView") => {
  const { t } = useTranslation("communication", { keyPrefix: `views.${view}.errors` });

  // By tries that failed later on: these files may be stored all the same.
  const added = useRef<readonly string[]>([]);

  const succeeds = async (step: Promise<unknown>, errorText: string): Promise<boolean> => {
    try {
      await step;
      return true;
    } catch (error) {
      // The error ends here: the person is told, and the caller only learns false.
      matchApiError(error, {
        "article/not-found": tellGone,
        "publication/not-found": tellGone,
        default: () => toast.error(t(errorText)),
      });
      return false;
    }
  };

  return async (before: Attachments, after: Attachments, steps: Steps): Promise<boolean> => {
    const stored = idsOf(before);
    const wanted = idsOf(after);
    // Compared with the stored files alone, so a file from a failed try that is still wanted is
    // sent again.
    const toAdd = wanted.filter((id) => !stored.includes(id));
    // With "a" stored, "b" added by a failed try and "a" and "c" wanted, "c" is added and "b"
    // removed.
    const there = new Set([...stored, ...added.current]);
    const toRemove = [...there].filter((id) => !wanted.includes(id));
    // Noted before the first step runs, since even an add that fails may have stored something.
    added.current = [...new Set([...added.current, ...toAdd])];
    const isSaved =
      (toAdd.length === 0 || (await succeeds(steps.addFiles(toAdd), "addAttachmentFailed"))) &&
      (toRemove.length === 0 ||
        (await succeeds(steps.removeFiles(toRemove), "removeAttachmentFailed"))) &&
      (await succeeds(steps.update(), "updateFailed"));
    if (isSaved) added.current = [];
    return isSaved;
  };
};
