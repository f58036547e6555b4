import { useRef } from "react";
import type { NewsletterEditInput } from "../../../core/graphql/types.generated";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import {
  useNewsletterFormCreateMutation,
  useNewsletterFormUpdateMutation,
} from "./NewsletterEditor.generated";
import type { NewsletterFormValues } from "./newsletterFormSchema";
import { toNewsletterInput } from "./toNewsletterInput";
import type { useCorrectNewsletter } from "./useCorrectNewsletter";

/**
 * Saves what the form holds and gives the newsletter's id. Saves follow each other, whatever asked
 * for them: only the first creates a newsletter, and an older text never replaces a newer one.
 */
export const useSaveNewsletter = (
  companyId: string,
  newsletterId: string | undefined,
  correct: ReturnType<typeof useCorrectNewsletter>,
) => {
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [create] = useNewsletterFormCreateMutation();
  const [edit] = useNewsletterFormUpdateMutation();
  const latest = useRef<Promise<unknown>>(Promise.resolve());

  const update = async (
    id: string,
    input: NewsletterEditInput,
    before: Pick<NewsletterEditInput, "replyToEmail">,
  ) => {
    // Null takes back the address that was there.
    const reply = before.replyToEmail && !input.replyToEmail ? { replyToEmail: null } : {};
    const { data } = await edit({ variables: { newsletterId: id, input: { ...input, ...reply } } });
    if (!data?.newsletterEdit) throw new Error("Newsletter update failed");
  };
  const draft = useDraftOnce(async (input: NewsletterEditInput) => {
    const { data } = await create({ variables: { companyId, input } });
    if (!data?.newsletterAdd) throw new Error("Newsletter creation failed");
    return data.newsletterAdd.newsletter.id;
  }, update);

  const save = async (
    values: NewsletterFormValues,
    changed: Partial<NewsletterFormValues>,
  ): Promise<string> => {
    if (!newsletterId) return draft.store(toNewsletterInput(values, formatHtmlForQuery));
    const { stored, input } = await correct(values, changed);
    // Of what a colleague has sent meanwhile there is nothing to save: sending shows it.
    if (stored.status === "DRAFT" || Object.keys(changed).length)
      await update(newsletterId, input, stored);
    return newsletterId;
  };

  return (
    values: NewsletterFormValues,
    changed: Partial<NewsletterFormValues>,
  ): Promise<string> => {
    // The form goes on with its own.
    const held = { ...values };
    const saved = latest.current.then(() => save(held, changed));
    latest.current = saved.catch(() => undefined);
    return saved;
  };
};
