import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { links } from "../../../core/settings/links";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { speaker } from "../../../ui/pictures/pictures";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { SurveyInProgressFragment } from "./SurveyPages.generated";
import { surveyViewAddress } from "./surveyViewAddress";

/** Tells that a survey runs, with the ways to see it and to have it changed. */
export const SurveyInProgressView = ({ survey }: { survey: SurveyInProgressFragment }) => {
  const { t } = useTranslation("survey", { keyPrefix: "SurveyInProgressView" });
  const { track } = useTracking();
  const trackClick = (event: string) => () =>
    track(event, { survey_provider: survey.provider, survey_id: survey.id });
  // The texts are already encoded for an address.
  const mail = `mailto:${links.APP_ADMIN_SUPPORT_EMAIL ?? ""}?subject=${t("mailTo.subject")}&body=${t("mailTo.body")}`;

  return (
    <section className="flex items-center gap-8 rounded-xl border border-neutral-lighter bg-white p-5 md:p-8">
      <div className="flex min-w-0 grow flex-col gap-4">
        <KitIcon name="ClockOutline" size={24} className="text-primary-dark" />
        <Text type="heading-3" as="h2">
          <Translation
            i18nKey={`survey:SurveyInProgressView.${survey.endsAt ? "title" : "titleWithoutEnd"}`}
            values={{ endsAt: survey.endsAt }}
            components={{ 1: <span className="whitespace-nowrap text-primary-dark" /> }}
          />
        </Text>
        <Text>
          <Translation
            i18nKey="survey:SurveyInProgressView.visualize"
            components={{
              1: (
                <OutsideLink
                  href={surveyViewAddress(survey)}
                  onClick={trackClick("a_communication_survey-visualize-button_click")}
                />
              ),
            }}
          />
        </Text>
        <Text>
          <Translation
            i18nKey="survey:SurveyInProgressView.edit"
            components={{
              1: (
                <OutsideLink
                  href={mail}
                  onClick={trackClick("a_communication_survey-update-button_click")}
                />
              ),
            }}
          />
        </Text>
      </div>
      <img src={speaker} alt="" className="size-32 shrink-0 max-lg:hidden" />
    </section>
  );
};
