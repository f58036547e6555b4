import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { InvoiceMonthHeader } from "./InvoiceMonthHeader";

/** A month in which nothing was billed. */
export const SubventionInvoiceRowEmpty = ({ date }: { date: Date }) => {
  const { t } = useTranslation();
  return (
    <div className="text-neutral-medium">
      <InvoiceMonthHeader
        title={t("company.subventionInvoiceRowEmpty.title", { month: formatDate(date, "MMMM") })}
        total={0}
      />
    </div>
  );
};
