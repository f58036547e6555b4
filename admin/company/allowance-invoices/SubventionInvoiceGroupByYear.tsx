import { getYear, type DateValue } from "../../../core/dates/dates";
import { Text } from "../../../ui/text/Text";
import type { SubventionInvoiceGroupByYearFragment } from "./AllowanceInvoices.generated";
import { listInvoiceMonths } from "./listInvoiceMonths";
import { SubventionInvoiceRowEmpty } from "./SubventionInvoiceRowEmpty";
import { SubventionInvoicesMonthList } from "./SubventionInvoicesMonthList";

interface SubventionInvoiceGroupByYearProps {
  invoices: readonly SubventionInvoiceGroupByYearFragment[];
  companyCreatedAt: DateValue;
  /** Fewer are loaded than there are. */
  hasMore: boolean;
}

export const SubventionInvoiceGroupByYear = ({
  invoices: loaded,
  companyCreatedAt,
  hasMore,
}: SubventionInvoiceGroupByYearProps) => {
  const months = listInvoiceMonths(loaded, companyCreatedAt, hasMore);
  const years = [...new Set(months.map(({ month }) => getYear(month)))];
  return years.map((year) => (
    <section key={year} className="flex flex-col gap-3">
      <Text type="heading-3" as="h3" className="tabular-nums">
        {year}
      </Text>
      <ul className="divide-y divide-neutral-lighter rounded-xl border border-neutral-lighter">
        {months
          .filter(({ month }) => getYear(month) === year)
          .map(({ month, invoices }) => (
            <li key={month.getTime()} className="px-4 py-3 md:px-6">
              {invoices.length ? (
                <SubventionInvoicesMonthList invoices={invoices} formattedDate={month} />
              ) : (
                <SubventionInvoiceRowEmpty date={month} />
              )}
            </li>
          ))}
      </ul>
    </section>
  ));
};
