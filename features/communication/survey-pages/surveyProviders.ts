import type { SurveyProvider } from "../../../core/graphql/types.generated";
import { links } from "../../../core/settings/links";

interface ProviderInfo {
  value: SurveyProvider;
  name: string;
  /** Where the service presents itself. */
  link: string | undefined;
}

/** The services whose forms can be a company's survey. */
export const surveyProviders: readonly ProviderInfo[] = [
  { value: "GOOGLE_FORM", name: "Google Forms", link: links.APP_GOOGLE_FORMS_ABOUT_URL },
  { value: "MICROSOFT_FORM", name: "Microsoft Forms", link: links.APP_MICROSOFT_FORMS_ABOUT_URL },
  { value: "TYPEFORM", name: "Typeform", link: links.APP_TYPEFORM_ABOUT_URL },
  { value: "TALLY", name: "Tally", link: links.APP_TALLY_ABOUT_URL },
];
