/*
 * Places the carousel of article categories in a home page block, with a link to all articles and
 * one to their administration. The block's props are spread first, so the title and links set here
 * win over any of the same name.
 */
import { useTranslation } from "react-i18next";
import { ArticleCategoriesCarousel } from "../../communication/article-cards/ArticleCategoriesCarousel";
import { HomeBlockEditLink, HomeBlockLink } from "../home-page/HomeBlockLink";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";

export const HomeViewArticleCategoriesBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation("home");
  return (
    <HomeViewBlock
      {...props}
      title={t("components.articleCategories.title")}
      cta={
        <HomeBlockLink to="/home/articles">{t("components.articleCategories.cta")}</HomeBlockLink>
      }
      editButton={<HomeBlockEditLink to="/admin/relation/articles" />}
    >
      <ArticleCategoriesCarousel isPreloaded />
    </HomeViewBlock>
  );
};
