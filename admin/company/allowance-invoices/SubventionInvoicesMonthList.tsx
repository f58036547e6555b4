import { Fragment } from "react";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import type { SubventionInvoiceGroupByYearFragment } from "./AllowanceInvoices.generated";
import { InvoiceMonthHeader } from "./InvoiceMonthHeader";
import { invoicesMonthTotal } from "./invoiceTotals";
import { SubventionInvoiceRefundRow } from "./SubventionInvoiceRefundRow";
import { SubventionInvoiceRow } from "./SubventionInvoiceRow";

interface SubventionInvoicesMonthListProps {
  invoices: readonly SubventionInvoiceGroupByYearFragment[];
  /** A day in the month. */
  formattedDate: Date;
}

export const SubventionInvoicesMonthList = ({
  invoices,
  formattedDate,
}: SubventionInvoicesMonthListProps) => {
  const { t } = useTranslation("common", { keyPrefix: "components.subventionInvoicesMonthList" });
  return (
    <>
      <InvoiceMonthHeader
        title={t("title", { month: formatDate(formattedDate, "MMMM") })}
        total={invoicesMonthTotal(invoices)}
      />
      {invoices.map((invoice) => (
        <Fragment key={invoice.id}>
          {invoice.refunds.map((refund) => (
            <SubventionInvoiceRefundRow key={refund.id} fragment={refund} />
          ))}
          <SubventionInvoiceRow fragment={invoice} />
        </Fragment>
      ))}
    </>
  );
};
