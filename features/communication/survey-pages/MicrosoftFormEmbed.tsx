import { withQueryParams } from "../outside-forms/withQueryParams";
import { links } from "../../../core/settings/links";
import { FormFrame } from "../outside-forms/FormFrame";
import { formOf } from "../outside-forms/formOf";

export const MicrosoftFormEmbed = ({ surveyId }: { surveyId: string }) => (
  <FormFrame
    title="MicrosoftForm"
    address={formOf(
      links.APP_MICROSOFT_FORMS_URL,
      withQueryParams("/pages/responsepage.aspx", { id: surveyId, embed: "true" }),
    )}
  />
);
