import { withQueryParams } from "../outside-forms/withQueryParams";
import { links } from "../../../core/settings/links";
import { FormFrame } from "../outside-forms/FormFrame";
import { formOf } from "../outside-forms/formOf";

export const GoogleFormEmbed = ({ surveyId }: { surveyId: string }) => (
  <FormFrame
    title="GoogleForm"
    address={formOf(
      links.APP_GOOGLE_FORMS_URL,
      withQueryParams(`/${encodeURIComponent(surveyId)}`, { embedded: "true" }),
    )}
  />
);
