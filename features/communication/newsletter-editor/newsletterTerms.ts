import type { NewsletterFormValues } from "./newsletterFormSchema";
import { toNewsletterInput } from "./toNewsletterInput";

/** What is sent, and to whom. */
export const newsletterTerms = (values: NewsletterFormValues) =>
  toNewsletterInput(values, (html) => html);
