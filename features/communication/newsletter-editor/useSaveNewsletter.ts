import { useRef } from "react";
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
  const known = useRef(Promise.resolve(newsletterId));

  return (values: NewsletterFormValues): Promise<string> => {
    const before = known.current;
    const input = toNewsletterInput(values, formatHtmlForQuery);
    const save = async () => {
      const id = await before;
      if (id) {
        const { data } = await update({ variables: { newsletterId: id, input } });
        if (!data?.newsletterEdit) throw new Error("Newsletter update failed");
        return id;
      }
      const { data } = await create({ variables: { companyId, input } });
      if (!data?.newsletterAdd) throw new Error("Newsletter creation failed");
      return data.newsletterAdd.newsletter.id;
    };
    const saved = save();
    known.current = saved.catch(() => before);
    return saved;
  };
};
