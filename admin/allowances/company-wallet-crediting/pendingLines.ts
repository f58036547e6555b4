interface Transfer {
  /** In cents. */
  declaredDebitedFundsAmount: number;
}

const shownCount = 3;

const sum = (transfers: readonly Transfer[]) =>
  transfers.reduce((total, transfer) => total + transfer.declaredDebitedFundsAmount, 0);

/** The first transfers one by one, and the others on one line. */
export const pendingLines = <T extends Transfer>(transfers: readonly T[], totalCount: number) => {
  const rest = transfers.slice(shownCount);
  return {
    amount: sum(transfers),
    listed: transfers.slice(0, shownCount),
    others: rest.length
      ? { count: Math.max(totalCount - shownCount, 0), amount: sum(rest) }
      : undefined,
  };
};
