import { useRef } from "react";
import type {
  NewsletterAddInput,
  NewsletterEditInput,
} from "../../../core/graphql/types.generated";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import {
  useNewsletterFormCreateMutation,
  useNewsletterFormUpdateMutation,
} from "./NewsletterEditor.generated";
import { ToldError } from "../content-form/ToldError";
import type { NewsletterFormValues } from "./newsletterFormSchema";
import { toNewsletterInput, toNewsletterUpdate } from "./toNewsletterInput";

/**
 * Saves what the form holds and gives the newsletter's id. Saves follow each other, whatever asked
 * for them: only the first creates a newsletter, and an older text never replaces a newer one.
 */
export const useSaveNewsletter = (
  companyId: string,
  newsletterId: string | undefined,
  isOvertaken: (changed: Partial<NewsletterFormValues>) => Promise<boolean>,
) => {
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [create] = useNewsletterFormCreateMutation();
  const [edit] = useNewsletterFormUpdateMutation();
  const latest = useRef<Promise<unknown>>(Promise.resolve());

  const correct = async (id: string, input: NewsletterEditInput) => {
    const { data } = await edit({ variables: { newsletterId: id, input } });
    if (!data?.newsletterEdit) throw new Error("Newsletter update failed");
  };
  const draft = useDraftOnce(async (input: NewsletterAddInput) => {
    const { data } = await create({ variables: { companyId, input } });
    if (!data?.newsletterAdd) throw new Error("Newsletter creation failed");
    return data.newsletterAdd.newsletter.id;
  }, correct);

  const save = async (
    input: NewsletterAddInput,
    changed: Partial<NewsletterFormValues>,
  ): Promise<string> => {
    if (!newsletterId) return draft.store(input);
    if (await isOvertaken(changed)) throw new ToldError();
    const update = toNewsletterUpdate(input, changed);
    if (update) await correct(newsletterId, update);
    return newsletterId;
  };

  return (
    values: NewsletterFormValues,
    changed: Partial<NewsletterFormValues>,
  ): Promise<string> => {
    const input = toNewsletterInput(values, formatHtmlForQuery);
    const saved = latest.current.then(() => save(input, changed));
    latest.current = saved.catch(() => undefined);
    return saved;
  };
};
