/*
 * Picks one of four views from a single query: a loader, an error with a retry, an empty state
 * whose button adds the first contact, or the full list. The total count decides between the last
 * two, so a query result with a new count swaps them without navigation.
 */
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useRefreshStoredList } from "../../../core/graphql/useRefreshStoredList";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { SectionHeader } from "../../../ui/text/SectionHeader";
import { AddContactAction } from "./AddContactAction";
import { ContactsAdministration } from "./ContactsAdministration";
import { useAdminContactPageQuery } from "./PointsOfContactAdministration.generated";

/** Whom employees can call or write to, as administrators keep them. */
export const AdminContactsPage = () => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "views.AdminContactsPage" });
  useTrackOnMount("a_company_contact-page_view");
  const { data, error, refetch } = useAdminContactPageQuery();
  useRefreshStoredList(Boolean(data), "pointsOfContactPagination");
  const company = data?.viewer?.company;

  // An error matters only while there is no company to show. An answer with neither company nor
  // error stays on the loader.
  if (!company) return error ? <QueryError onRetry={() => refetch()} /> : <PageLoader />;
  // The list runs its own query, so it gets just the company's id.
  if (company.pointsOfContactPagination.totalCount > 0)
    return <ContactsAdministration companyId={company.id} />;
  return (
    <>
      <SectionHeader title={t("title", { count: 0 })} isOnPhoneHeader>
        {t("content")}
      </SectionHeader>
      <EmptyState
        message={t("emptyState")}
        action={<AddContactAction companyId={company.id} />}
        className="py-8"
      />
    </>
  );
};
