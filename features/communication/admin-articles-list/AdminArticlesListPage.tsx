/*
 * Lists the selected company's articles for administrators, with one tab for current articles and
 * one for the archive. The tab is plain state that decides the filter, the list's key and whether
 * articles can be highlighted.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Tabs } from "../../../ui/navigation/Tabs";
import { ArticlesList } from "./ArticlesList";

export const AdminArticlesListPage = () => {
  const { t } = useTranslation("translation");
  const { id } = useSelectedCompany();
  // The archive asks for articles whose `archivedAt` is not null, the other tab for those where it
  // is null. As the flag is also the list's key, changing tabs mounts a new list, and an article
  // waiting in an open dialog of the old one is forgotten.
  const [isArchive, setIsArchive] = useState(false);

  return (
    <Page
      title={t("articles.title")}
      backTo="/admin/relation"
      actions={
        <ButtonLink to="/admin/relation/articles/add" iconLeft="PlusOutline">
          {t("articles.add.button.label")}
        </ButtonLink>
      }
      introduction={
        <Tabs
          options={[
            {
              label: t("users.articlesTabs.allArticles"),
              icon: "DocOutline",
              selected: !isArchive,
              onClick: () => setIsArchive(false),
            },
            {
              label: t("articles.articlesTabs.archivedArticles"),
              icon: "ArchiveOutline",
              selected: isArchive,
              onClick: () => setIsArchive(true),
            },
          ]}
        />
      }
    >
      <ArticlesList
        key={String(isArchive)}
        filter={{
          category: { company: { id: { is: id } } },
          archivedAt: isArchive ? { isNot: null } : { is: null },
        }}
        highlightable={!isArchive}
      />
    </Page>
  );
};
