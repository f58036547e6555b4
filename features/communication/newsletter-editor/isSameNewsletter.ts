import { isSameText } from "../../../ui/forms/isSameText";
import type { NewsletterFormValues } from "./newsletterFormSchema";
import { toNewsletterInput } from "./toNewsletterInput";

/** Whether both are the same mail to the same people. */
export const isSameNewsletter = (
  { headlineHTML: shownText, ...shown }: NewsletterFormValues,
  { headlineHTML: storedText, ...stored }: NewsletterFormValues,
): boolean => {
  const restOf = (values: typeof shown) =>
    JSON.stringify(toNewsletterInput({ ...values, headlineHTML: "" }, (html) => html));
  return isSameText(shownText, storedText) && restOf(shown) === restOf(stored);
};
