import { NetworkStatus } from "@apollo/client";
import { useTranslation } from "react-i18next";
import { listedNodes } from "../../../core/graphql/listedEdges";
import { toast } from "../../../core/notices/toasts";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useCompanySubventionInvoicesQuery } from "./AllowanceInvoices.generated";
import { SubventionInvoiceGroupByYear } from "./SubventionInvoiceGroupByYear";

const pageSize = 10;

export const SubventionsInvoicesList = () => {
  const { t } = useTranslation(["translation", "errors"]);
  const { id: companyId } = useSelectedCompany();
  const { data, loading, networkStatus, refetch, fetchMore } = useCompanySubventionInvoicesQuery({
    variables: { companyId, skip: 0, take: pageSize },
    notifyOnNetworkStatusChange: true,
  });
  const company = data?.company;
  if (!company) return loading ? <PageLoader /> : <QueryError onRetry={() => refetch()} />;

  const { totalCount } = company.subventionInvoicePagination;
  const invoices = listedNodes(company.subventionInvoicePagination);
  const hasMore = invoices.length < totalCount;
  const loadMore = () =>
    fetchMore({ variables: { skip: invoices.length } }).catch(() =>
      toast.error(t("errors:default")),
    );

  if (!totalCount)
    return (
      <div className="flex max-w-3xl flex-col gap-4">
        <Text type="heading-4" as="h3">
          {t("company.subventionsInvoices.noData.title")}
        </Text>
        <Alert>
          <Translation i18nKey="company.subventionsInvoices.noData.description" />
        </Alert>
      </div>
    );
  return (
    <>
      <SubventionInvoiceGroupByYear
        invoices={invoices}
        companyCreatedAt={company.createdAt}
        hasMore={hasMore}
      />
      {hasMore && (
        <Button
          variant="stroke"
          fluid
          iconRight="ChevronDownOutline"
          loading={networkStatus === NetworkStatus.fetchMore}
          onClick={() => void loadMore()}
        >
          {t("company.subventionsInvoices.loadMore")}
        </Button>
      )}
    </>
  );
};
