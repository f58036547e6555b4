import { useEffect } from "react";
import { withQueryParams } from "../outside-forms/withQueryParams";
import { links } from "../../../core/settings/links";
import { FormFrame } from "../outside-forms/FormFrame";
import { formOf } from "../outside-forms/formOf";
import { loadTallyEmbeds } from "./loadTallyEmbeds";

export interface HiddenFieldsEmbedProps {
  surveyId: string;
  surveyHiddenFieldValues: Record<string, string>;
}

/** The service's script gives the frame its address, so that the form can follow its own height. */
export const TallyEmbed = ({ surveyId, surveyHiddenFieldValues }: HiddenFieldsEmbedProps) => {
  useEffect(() => void loadTallyEmbeds(), []);
  return (
    <FormFrame
      title="TallyForm"
      loading="lazy"
      addressAttribute="data-tally-src"
      address={formOf(
        links.APP_TALLY_URL,
        withQueryParams(`/embed/${encodeURIComponent(surveyId)}`, {
          dynamicHeight: "1",
          ...surveyHiddenFieldValues,
        }),
      )}
    />
  );
};
