import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { Text } from "../../../ui/text/Text";
import { ArticleCategoriesCarousel } from "../article-cards/ArticleCategoriesCarousel";
import { ArticlesCarousel } from "../article-cards/ArticlesCarousel";

/** The latest articles and the categories to look further in. */
export const ArticlesHomePage = () => {
  const { t } = useTranslation("translation");
  return (
    <Page title={t("articles.main.title")} backTo="/home" className="gap-8 md:gap-10">
      <section className="flex min-w-0 flex-col gap-4">
        <Text type="heading-2">{t("articles.main.mostRecents.header.title")}</Text>
        <ArticlesCarousel />
      </section>
      {/* A company that has only begun has no category to head. */}
      <section className="flex min-w-0 flex-col gap-4 not-has-[li,[role=alert]]:hidden">
        <Text type="heading-2">{t("articles.main.categories.header.title")}</Text>
        <ArticleCategoriesCarousel />
      </section>
    </Page>
  );
};
