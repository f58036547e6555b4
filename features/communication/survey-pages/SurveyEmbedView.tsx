import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { GoogleFormEmbed } from "./GoogleFormEmbed";
import { MicrosoftFormEmbed } from "./MicrosoftFormEmbed";
import type { ActiveSurveyFragment } from "./SurveyPages.generated";
import { TallyEmbed } from "./TallyEmbed";
import { TypeformEmbed } from "./TypeformEmbed";

const embeds: Partial<Record<string, typeof TallyEmbed>> = {
  GOOGLE_FORM: GoogleFormEmbed,
  MICROSOFT_FORM: MicrosoftFormEmbed,
  TALLY: TallyEmbed,
  TYPEFORM: TypeformEmbed,
};

interface SurveyEmbedViewProps {
  survey: ActiveSurveyFragment;
  surveyHiddenFieldValues: Record<string, string>;
}

export const SurveyEmbedView = ({ survey, surveyHiddenFieldValues }: SurveyEmbedViewProps) => {
  useTrackOnMount("u_survey_survey-page_view");
  const Embed = embeds[survey.provider];
  // The server may know newer services.
  if (!Embed) return null;
  return <Embed surveyId={survey.providerId} surveyHiddenFieldValues={surveyHiddenFieldValues} />;
};
