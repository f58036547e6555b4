import { links } from "../../../core/settings/links";
import { withQueryParams } from "../outside-forms/withQueryParams";
import type { SurveyInProgressFragment } from "./SurveyPages.generated";
import { formOf } from "../outside-forms/formOf";

/** Where an administrator sees the survey, or its results. */
export const surveyViewAddress = ({
  provider,
  providerId,
}: Pick<SurveyInProgressFragment, "provider" | "providerId">): string | undefined => {
  const id = encodeURIComponent(providerId);
  switch (provider) {
    case "GOOGLE_FORM":
      return formOf(links.APP_GOOGLE_FORMS_URL, `/${id}`);
    case "MICROSOFT_FORM":
      return formOf(
        links.APP_MICROSOFT_FORMS_URL,
        withQueryParams("/pages/responsepage.aspx", { id: providerId }),
      );
    case "TALLY":
      return formOf(links.APP_TALLY_URL, `/r/${id}`);
    case "TYPEFORM":
      return formOf(links.APP_TYPEFORM_ADMIN_URL, `/form/${id}/results`);
    default:
      return undefined;
  }
};
