import type {
  NewsletterAddInput,
  NewsletterEditInput,
} from "../../../core/graphql/types.generated";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { toAudienceInput } from "../content-form/toAudienceInput";
import type { NewsletterFormValues } from "./newsletterFormSchema";

export const toNewsletterInput = (
  { senderName, replyToEmail, subject, headlineHTML, contents, cohort }: NewsletterFormValues,
  formatHtmlForQuery: (html: string) => string,
): NewsletterAddInput => ({
  senderName,
  replyToEmail: replyToEmail || null,
  subject,
  headlineHTML: formatHtmlForQuery(headlineHTML),
  contents,
  ...toAudienceInput(cohort),
});

/** Of a newsletter's whole input, what was changed. The consent is a part of the audience. */
export const toNewsletterUpdate = (
  input: NewsletterAddInput,
  { cohort, consentEnforcement, ...changed }: Partial<NewsletterFormValues>,
): NewsletterEditInput | undefined => {
  const hasAudience = cohort !== undefined || consentEnforcement !== undefined;
  return onlyChanged(input, {
    ...changed,
    ...(hasAudience && { usersArgsFilter: true, selectionMode: true }),
  });
};
