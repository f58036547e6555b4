/*
 * Mounts the survey creation view directly at the relation survey path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SurveyCreateView } from "../../../../features/communication/survey-pages/SurveyCreateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/survey")({
  component: SurveyCreateView,
});
