import type { NewsletterEditInput } from "../../../core/graphql/types.generated";
import { toAudienceInput, type StoredAudience } from "../../targeting/audience/toAudienceInput";
import type { NewsletterFormValues } from "./newsletterFormSchema";

export const toNewsletterInput = (
  { senderName, replyToEmail, subject, headlineHTML, contents, cohort }: NewsletterFormValues,
  formatHtmlForQuery: (html: string) => string,
  /** Of an audience that nobody has changed here: it goes back as it is. */
  audience?: StoredAudience | null,
): NewsletterEditInput => ({
  senderName,
  ...(replyToEmail && { replyToEmail }),
  subject,
  headlineHTML: formatHtmlForQuery(headlineHTML),
  // One that was deleted since has no id.
  contents: contents.filter(({ contentId }) => contentId),
  ...toAudienceInput(cohort, audience),
});
