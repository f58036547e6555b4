import { getRouteApi } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { FramePage } from "../../../frame/layout/FramePage";
import { hiddenFieldTexts } from "./hiddenFieldTexts";
import { SurveyEmbedView } from "./SurveyEmbedView";

const route = getRouteApi("/_authenticated-layout/survey");

/** The company's running survey, in its form service. */
export const SurveyPage = () => {
  const { t } = useTranslation("core");
  const { survey, surveyHiddenFieldValues } = route.useLoaderData();
  return (
    <FramePage title={t("components.appMenu.userItems.survey")}>
      <SurveyEmbedView
        key={survey.id}
        survey={survey}
        surveyHiddenFieldValues={hiddenFieldTexts(surveyHiddenFieldValues)}
      />
    </FramePage>
  );
};
