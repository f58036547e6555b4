import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { formatIsoDate } from "../../../core/dates/dates";
import type { SubventionInvoiceRowFragment } from "./AllowanceInvoices.generated";
import { InvoiceLine } from "./InvoiceLine";

export const SubventionInvoiceRow = ({ fragment }: { fragment: SubventionInvoiceRowFragment }) => {
  const { t } = useTranslation("common", { keyPrefix: "components.subventionInvoiceRow" });
  const { track } = useTracking();
  const { amount, invoice } = fragment;
  return (
    <InvoiceLine
      label="common:components.subventionInvoiceRow.label"
      paper={invoice}
      amount={amount}
      download={t("button.download")}
      onDownload={() =>
        track("a_company_subventions-invoices_downloaded", {
          invoice_id: invoice.id,
          invoice_name: invoice.identifier,
          invoice_date: formatIsoDate(invoice.createdAt),
        })
      }
    />
  );
};
