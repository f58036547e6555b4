import { Fragment, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { links } from "../../../core/settings/links";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { speaker } from "../../../ui/pictures/pictures";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { surveyProviders } from "./surveyProviders";

const Step = ({ children }: { children: ReactNode }) => (
  <li className="rounded-xl border border-neutral-lighter bg-white p-5">{children}</li>
);

const bold = { 1: <strong /> };

/** The three steps from an idea to a survey that everybody sees. */
export const SurveyCreateGuide = () => {
  const { t } = useTranslation("survey", { keyPrefix: "SurveyCreateView" });
  const { track } = useTracking();
  const submissionLink = (origin: "text" | "button") => ({
    href: links.APP_SURVEY_FORM_URL,
    target: "_blank",
    rel: "noopener noreferrer",
    onClick: () =>
      track("a_communication_survey-submission-form-button_click", { click_origine: origin }),
  });

  return (
    <>
      <ol className="flex flex-col gap-3">
        <Step>
          <Translation i18nKey="survey:SurveyCreateView.steps.step1.title" components={bold} />
          {surveyProviders.map(({ value, name, link }, i) => (
            <Fragment key={value}>
              {i > 0 && ", "}
              <OutsideLink
                href={link}
                onClick={() =>
                  track("a_communication_survey-provider_click", { survey_provider: value })
                }
              >
                {name}
              </OutsideLink>
            </Fragment>
          ))}
        </Step>
        <Step>
          <Translation
            i18nKey="survey:SurveyCreateView.steps.step2.title"
            components={{ ...bold, 2: <OutsideLink {...submissionLink("text")} /> }}
          />
        </Step>
        <Step>
          <Translation i18nKey="survey:SurveyCreateView.steps.step3.title" components={bold} />
          <Text className="mt-2 text-neutral-dark">
            <Translation
              i18nKey="survey:SurveyCreateView.steps.step3.description"
              components={bold}
            />
          </Text>
          <Text className="mt-2 text-neutral-dark">{t("steps.step3.results")}</Text>
        </Step>
      </ol>
      <div className="flex flex-wrap items-center gap-5 rounded-xl bg-primary-lightest p-5 md:flex-nowrap md:p-6">
        <img src={speaker} alt="" className="size-20 shrink-0" />
        <div>
          <Text>
            <Translation i18nKey="survey:SurveyCreateView.cta.text" components={bold} />
          </Text>
          <ButtonAnchor {...submissionLink("button")} className="mt-4">
            {t("cta.button")}
          </ButtonAnchor>
        </div>
      </div>
    </>
  );
};
