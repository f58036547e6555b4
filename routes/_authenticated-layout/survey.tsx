/*
 * Loads the active survey before its page opens, showing a loader meanwhile.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";
import { PageLoader } from "../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/survey")({
  loader: async ({ context: { graphqlClient } }) => {
    const { ActiveSurveyViewDocument } =
      await import("../../features/communication/survey-pages/SurveyPages.generated");
    const { data } = await graphqlClient.query({ query: ActiveSurveyViewDocument });
    const survey = data?.viewer?.company?.activeSurvey;
    // No viewer, no company and no active survey all end here, and the visit goes to the root
    // address.
    if (!survey) throw redirect({ to: "/" });
    // A null payload becomes an empty object, so the page can read fields from it without a check.
    return { survey, surveyHiddenFieldValues: survey.hiddenFieldsPayload ?? {} };
  },
  pendingComponent: PageLoader,
});
