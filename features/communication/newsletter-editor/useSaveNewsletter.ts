import { useRef } from "react";
import type { NewsletterAddInput } from "../../../core/graphql/types.generated";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import {
  useNewsletterFormCreateMutation,
  useNewsletterFormUpdateMutation,
} from "./NewsletterEditor.generated";
import type { NewsletterFormValues } from "./newsletterFormSchema";
import { toNewsletterInput } from "./toNewsletterInput";

/**
 * Saves what the form holds and gives the newsletter's id. Saves follow each other, whatever asked
 * for them: only the first creates a newsletter, and an older text never replaces a newer one.
 */
export const useSaveNewsletter = (companyId: string, newsletterId: string | undefined) => {
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [create] = useNewsletterFormCreateMutation();
  const [update] = useNewsletterFormUpdateMutation();
  const known = useRef(newsletterId);
  const latest = useRef<Promise<unknown>>(Promise.resolve());

  const createOnce = useDraftOnce(async (input: NewsletterAddInput) => {
    const { data } = await create({ variables: { companyId, input } });
    if (!data?.newsletterAdd) throw new Error("Newsletter creation failed");
    return data.newsletterAdd.newsletter.id;
  });

  const save = async (input: NewsletterAddInput): Promise<string> => {
    if (!known.current) {
      const { id, holds } = await createOnce(input);
      known.current = id;
      if (holds === input) return id;
    }
    const { data } = await update({ variables: { newsletterId: known.current, input } });
    if (!data?.newsletterEdit) throw new Error("Newsletter update failed");
    return known.current;
  };

  return (values: NewsletterFormValues): Promise<string> => {
    const input = toNewsletterInput(values, formatHtmlForQuery);
    const saved = latest.current.then(() => save(input));
    latest.current = saved.catch(() => undefined);
    return saved;
  };
};
