import { withQueryParams } from "../../../core/links/withQueryParams";
import { links } from "../../../core/settings/links";
import { FormFrame } from "../../../ui/frames/FormFrame";
import { formOf } from "./formOf";

export const GoogleFormEmbed = ({ surveyId }: { surveyId: string }) => (
  <FormFrame
    title="GoogleForm"
    address={formOf(
      links.APP_GOOGLE_FORMS_URL,
      withQueryParams(`/${encodeURIComponent(surveyId)}`, { embedded: "true" }),
    )}
  />
);
