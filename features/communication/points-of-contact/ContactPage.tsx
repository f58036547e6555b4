/*
 * Shows the company's contacts beside a box that leads to the FAQ, or else an error, a loader, an
 * empty state or nothing. Two queries run side by side: the page's own decides which of these it
 * is, and the list's gives the count for the titles once it has answered. ContactPageList then
 * asks for the list with the same variables, so it shares the request begun here instead of
 * starting after the page.
 */
import { useTranslation } from "react-i18next";
import { useRefreshStoredList } from "../../../core/graphql/useRefreshStoredList";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Loader } from "../../../ui/controls/Loader";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { QuestionBoxImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { FaqBox } from "../question-box/FaqBox";
import { ContactPageList, contactPageSize } from "./ContactPageList";
import { useCompanyContactListQuery, useContactPageQuery } from "./PointsOfContact.generated";

/** Whom an employee can call or write to in the company. */
export const ContactPage = () => {
  const { t } = useTranslation(["translation", "core"]);
  const { id: companyId } = useSelectedCompany();
  const { data, error, refetch } = useContactPageQuery();
  // Asked for at the same time: the list finds it in the cache.
  const { data: list } = useCompanyContactListQuery({
    variables: { companyId, take: contactPageSize },
  });
  // The flag turns true once the page's own query has data. The call has to stay above the early
  // returns, as React needs the same hooks in each render.
  useRefreshStoredList(Boolean(data), "pointsOfContactPagination");

  // Phones have their way back whatever there is to show.
  const header = <MobileAppHeader backTo="/home" />;
  // The error counts only while there is no data, so one that comes beside data doesn't take the
  // page away.
  if (!data)
    return (
      <>
        {header}
        {error ? (
          <QueryError as="h1" onRetry={() => refetch()} className="m-auto" />
        ) : (
          <Loader className="m-auto" />
        )}
      </>
    );
  const company = data.viewer?.company;
  // Without a viewer or a company the page stays blank, phone header included.
  if (!company) return null;
  // Until the list has answered, the page's own company gives the count. If the page says 12 and
  // the list later says 13, the titles go from 12 to 13.
  const known = list?.company ?? company;
  const count = known.pointsOfContactPagination.totalCount;
  // This rests on the page's own query alone, so the choice needn't wait for the list. The title
  // element is written out here because this branch isn't wrapped in Page.
  if (!company.pointsOfContactPagination.totalCount)
    return (
      <>
        <title>{`${t("contacts.title", { count: 0 })} · Plenvo`}</title>
        {header}
        <EmptyState
          size="page"
          message={t("contacts.emptyState.message")}
          className="m-auto py-12"
        />
      </>
    );
  return (
    <Page
      title={t("contacts.title", { count })}
      phoneTitle={t("core:components.mobileAppHeader.titles.contacts", { count })}
      backTo="/home"
    >
      <div className="grid items-start gap-6 xl:grid-cols-[minmax(0,3fr)_minmax(0,1fr)]">
        <ContactPageList companyId={company.id} />
        <FaqBox image={QuestionBoxImage} title={t("faq.infoBox.title")}>
          <Text>
            <Translation i18nKey="faq.infoBox.paragraph1" components={{ 1: <strong /> }} />
          </Text>
          <ButtonLink to="/home/faq" fluid className="max-w-80">
            {t("faq.infoBox.button")}
          </ButtonLink>
        </FaqBox>
      </div>
    </Page>
  );
};
