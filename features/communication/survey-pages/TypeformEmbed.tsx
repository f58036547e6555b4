import { links } from "../../../core/settings/links";
import { FormFrame } from "../outside-forms/FormFrame";
import type { HiddenFieldsEmbedProps } from "./TallyEmbed";
import { formOf } from "../outside-forms/formOf";

/** The service reads hidden fields from the fragment, which no server on the way sees. */
export const TypeformEmbed = ({ surveyId, surveyHiddenFieldValues }: HiddenFieldsEmbedProps) => {
  const hidden = new URLSearchParams(surveyHiddenFieldValues).toString();
  const path = `/to/${encodeURIComponent(surveyId)}${hidden && `#${hidden}`}`;
  return <FormFrame title="TypeForm" address={formOf(links.APP_TYPEFORM_URL, path)} />;
};
