interface Invoice {
  amount: number;
  refunds: readonly { amount: number }[];
}

/** Credit notes count by their size: some are stored below zero, some above. */
const refundsTotal = ({ refunds }: Pick<Invoice, "refunds">): number =>
  refunds.reduce((sum, { amount }) => sum + Math.abs(amount), 0);

export const invoicesMonthTotal = (invoices: readonly Invoice[]): number =>
  invoices.reduce((sum, invoice) => sum + invoice.amount - refundsTotal(invoice), 0);
