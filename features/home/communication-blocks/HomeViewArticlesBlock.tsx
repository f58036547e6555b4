/*
 * Places the articles carousel in a home page block. Its links lead to the same two pages as those
 * of the article categories block, while title and link text have keys of their own.
 */
import { useTranslation } from "react-i18next";
import { ArticlesCarousel } from "../../communication/article-cards/ArticlesCarousel";
import { HomeBlockEditLink, HomeBlockLink } from "../home-page/HomeBlockLink";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";

export const HomeViewArticlesBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation("home");
  return (
    <HomeViewBlock
      {...props}
      title={t("components.articles.title")}
      cta={<HomeBlockLink to="/home/articles">{t("components.articles.cta")}</HomeBlockLink>}
      editButton={<HomeBlockEditLink to="/admin/relation/articles" />}
    >
      <ArticlesCarousel isPreloaded />
    </HomeViewBlock>
  );
};
