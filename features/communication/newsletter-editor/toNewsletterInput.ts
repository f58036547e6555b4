import type { NewsletterAddInput } from "../../../core/graphql/types.generated";
import { toAudienceInput } from "../content-form/toAudienceInput";
import type { NewsletterFormValues } from "./newsletterFormSchema";

export const toNewsletterInput = (
  { senderName, replyToEmail, subject, headlineHTML, contents, cohort }: NewsletterFormValues,
  formatHtmlForQuery: (html: string) => string,
): NewsletterAddInput => ({
  senderName,
  // Its absence clears the stored one.
  ...(replyToEmail && { replyToEmail }),
  subject,
  headlineHTML: formatHtmlForQuery(headlineHTML),
  contents,
  ...toAudienceInput(cohort),
});
