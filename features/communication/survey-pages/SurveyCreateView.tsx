import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { Page } from "../../../frame/layout/Page";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { SurveyCreateGuide } from "./SurveyCreateGuide";
import { SurveyInProgressView } from "./SurveyInProgressView";
import { useSurveyCreateViewQuery } from "./SurveyPages.generated";

/** How an administrator gets a survey to the company's people, or the one that is running. */
export const SurveyCreateView = () => {
  const { t } = useTranslation("survey", { keyPrefix: "SurveyCreateView" });
  const { track } = useTracking();
  const { data, error, refetch } = useSurveyCreateViewQuery();
  const survey = data?.viewer?.company?.activeSurvey;
  const visit =
    data &&
    (survey
      ? "a_communication_survey-inprogress-page_visit"
      : "a_communication_create-survey-page_visit");

  useEffect(() => {
    if (visit) track(visit);
  }, [visit, track]);

  const content = () => {
    if (survey) return <SurveyInProgressView survey={survey} />;
    if (data) return <SurveyCreateGuide />;
    return error ? <QueryError onRetry={refetch} /> : <Loader className="mx-auto my-12" />;
  };
  return (
    <Page
      title={t("title")}
      backTo="/admin/relation"
      width="text"
      introduction={<Text className="text-neutral-dark md:-mt-4">{t("subtitle")}</Text>}
    >
      {content()}
    </Page>
  );
};
