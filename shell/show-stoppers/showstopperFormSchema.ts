import i18next from "i18next";
import * as z from "zod/mini";

const choice = z.optional(z.boolean());

/** The consents that a person gives once; the terms count only where they are still to be accepted. */
export const showstopperFormSchema = (mustAcceptTerms: boolean) =>
  z.object({
    terms: choice.check(
      z.refine((isAccepted) => !mustAcceptTerms || isAccepted === true, {
        error: () => i18next.t("user:forms.userPreferenceShowstopper.fields.tos.errors.isTrue"),
      }),
    ),
    companyNewsletter: choice,
    globalNewsletter: choice,
    partnerNewsletter: choice,
  });
