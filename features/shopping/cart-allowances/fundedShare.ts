interface Amounts {
  fundsAmount: number;
  pricesAmountAfterTaxes: number;
  discountSubventionsAmount: number;
}

/** What allowances pay of the articles, and what they could: prices after every discount. */
export const fundedShare = ({
  fundsAmount,
  pricesAmountAfterTaxes,
  discountSubventionsAmount,
}: Amounts) => {
  const total = pricesAmountAfterTaxes - discountSubventionsAmount;
  return {
    funded: fundsAmount,
    total,
    percent: total > 0 ? Math.min((fundsAmount / total) * 100, 100) : 0,
    rest: Math.max(total - fundsAmount, 0),
  };
};
