import { toDate, type DateValue } from "../../../core/dates/dates";

interface Dated {
  periodStart: DateValue;
}

export interface InvoiceMonth<Invoice> {
  /** A day in it. */
  month: Date;
  /** Those of the month that are loaded. */
  invoices: Invoice[];
}

const monthNumber = (date: DateValue) => {
  const day = toDate(date);
  return day.getFullYear() * 12 + day.getMonth();
};

const dayIn = (month: number) => new Date(Math.floor(month / 12), month % 12, 1);

/**
 * Every month from the last one back to the company's first, or to where the loaded invoices end:
 * what is not loaded yet is not a month without invoice. West of Paris, the first invoice comes while
 * its month still goes on.
 */
export const listInvoiceMonths = <Invoice extends Dated>(
  invoices: readonly Invoice[],
  companyCreatedAt: DateValue,
  hasMore: boolean,
): InvoiceMonth<Invoice>[] => {
  const first = Math.max(
    monthNumber(new Date()) - 1,
    ...invoices.map(({ periodStart }) => monthNumber(periodStart)),
  );
  const last = monthNumber(
    (hasMore ? invoices.at(-1)?.periodStart : companyCreatedAt) ?? new Date(),
  );
  return Array.from({ length: Math.max(0, first - last + 1) }, (_, ago) => ({
    month: dayIn(first - ago),
    invoices: invoices.filter(({ periodStart }) => monthNumber(periodStart) === first - ago),
  }));
};
