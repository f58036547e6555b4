import { withQueryParams } from "../../../core/links/withQueryParams";
import { links } from "../../../core/settings/links";
import { FormFrame } from "../../../ui/frames/FormFrame";
import { formOf } from "./formOf";

export const MicrosoftFormEmbed = ({ surveyId }: { surveyId: string }) => (
  <FormFrame
    title="MicrosoftForm"
    address={formOf(
      links.APP_MICROSOFT_FORMS_URL,
      withQueryParams("/pages/responsepage.aspx", { id: surveyId, embed: "true" }),
    )}
  />
);
