import { Outlet } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { NewsletterCreateBlock } from "./NewsletterCreateBlock";

const list = "/admin/relation/mail";

/** The company's mails: a way to write one, those being written and those sent. */
export const NewsletterDashboardLayout = () => {
  const { t } = useTranslation("translation", { keyPrefix: "newsletter.admin" });
  return (
    <Page
      title={t("title")}
      introduction={
        <>
          <NewsletterCreateBlock />
          <RouteTabs aria-label={t("title")}>
            <RouteTab to={list} activeOptions={{ exact: true, includeSearch: false }}>
              {t("list.tabs.draft")}
            </RouteTab>
            <RouteTab to={`${list}/sent`}>{t("list.tabs.sent")}</RouteTab>
          </RouteTabs>
        </>
      }
    >
      <Outlet />
    </Page>
  );
};
