/*
 * Places the question box card in a home page block with a link to the administration of the
 * questions. No "cta" is passed, since the card has its own button to the questions page.
 */
import { useTranslation } from "react-i18next";
import { HomeBlockEditLink } from "../home-page/HomeBlockLink";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";
import { QuestionBoxCard } from "./QuestionBoxCard";

export const HomeViewQuestionBoxBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation("home");
  return (
    <HomeViewBlock
      {...props}
      title={t("components.questionBox.title")}
      editButton={<HomeBlockEditLink to="/admin/relation/faq" />}
      width={{ tablet: 2, desktop: 2 }}
      hiddenTitleMobile
    >
      <QuestionBoxCard className="grow" />
    </HomeViewBlock>
  );
};
