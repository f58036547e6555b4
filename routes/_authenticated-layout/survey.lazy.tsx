/*
 * Draws the survey page once the loader has found an active survey.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SurveyPage } from "../../features/communication/survey-pages/SurveyPage";

export const Route = createLazyFileRoute("/_authenticated-layout/survey")({
  component: SurveyPage,
});
