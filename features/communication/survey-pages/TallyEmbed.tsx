import { useEffect } from "react";
import { withQueryParams } from "../../../core/links/withQueryParams";
import { links } from "../../../core/settings/links";
import { FormFrame } from "../../../ui/frames/FormFrame";
import { formOf } from "./formOf";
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
