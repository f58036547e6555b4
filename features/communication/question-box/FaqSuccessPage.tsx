/*
 * Confirms that a question was sent and offers the way back home.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { ClockImage } from "../../../ui/pictures/pictures";

export const FaqSuccessPage = () => {
  // FaqQuestionCreate takes its toast from the same prefix, so those who left early read the same
  // title as those who land here.
  const { t } = useTranslation("translation", {
    keyPrefix: "translation.faq.validationScreen",
  });
  return (
    <>
      <title>{`${t("title")} · Plenvo`}</title>
      <EmptyState
        size="page"
        imgSrc={ClockImage}
        title={t("title")}
        message={t("content")}
        action={<ButtonLink to="/home">{t("button")}</ButtonLink>}
        className="m-auto py-12"
      />
    </>
  );
};
