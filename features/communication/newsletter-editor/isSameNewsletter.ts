import { isSame } from "../../../core/values/isSame";
import type { NewsletterFormValues } from "./newsletterFormSchema";
import { toNewsletterInput } from "./toNewsletterInput";

const termsOf = (values: NewsletterFormValues) => toNewsletterInput(values, (html) => html);

/** Whether both are the same mail to the same people. */
export const isSameNewsletter = (
  shown: NewsletterFormValues,
  stored: NewsletterFormValues,
): boolean => isSame(termsOf(shown), termsOf(stored));
