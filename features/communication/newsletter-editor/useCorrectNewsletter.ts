import { useCorrection } from "../../../ui/forms/useCorrection";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import { audienceKind } from "../../targeting/audience/audienceKind";
import { toAudienceInput } from "../../targeting/audience/toAudienceInput";
import { ToldError } from "../content-form/ToldError";
import type { NewsletterFormFragment } from "./NewsletterEditor.generated";
import type { NewsletterFormValues } from "./newsletterFormSchema";
import { toNewsletterInput } from "./toNewsletterInput";
import { useReadNewsletter } from "./useReadNewsletter";

// The consent is kept in the audience, but is a choice of its own.
const cohort = audienceKind(({ additionalFilters: _consent, ...chosen }) =>
  toAudienceInput(chosen),
);

/** Gives a stored newsletter, and its whole input with what was changed in the form. */
export const useCorrectNewsletter = (
  form: SchemaForm<NewsletterFormValues>,
  newsletterId: string | undefined,
  toValues: (newsletter: NewsletterFormFragment) => NewsletterFormValues,
) => {
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const read = useReadNewsletter();
  const correct = useCorrection(
    form,
    async () => {
      const stored = newsletterId && (await read(newsletterId));
      return stored ? { ...toValues(stored), stored } : null;
    },
    { cohort },
  );

  return async (written: NewsletterFormValues, changed: Partial<NewsletterFormValues>) => {
    const values = await correct(written, changed);
    if (!values?.stored) throw new ToldError();
    const { stored } = values;
    const hasConsent = "consentEnforcement" in changed;
    const { additionalFilters } = (hasConsent ? written : toValues(stored)).cohort;
    const input = toNewsletterInput(
      { ...values, cohort: { ...values.cohort, additionalFilters } },
      formatHtmlForQuery,
      hasConsent || "cohort" in changed ? null : stored.cohort,
    );
    return { stored, input };
  };
};
