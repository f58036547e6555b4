/** In cents: the provider takes no smaller card payment. */
export const minimumPayment = 50;

export interface FundOffer {
  /** What is left of the fund. */
  left: number;
  isEnabled: boolean;
  /** For each line of the cart: may this fund pay it? */
  mayPay: boolean[];
}

export interface FundShare {
  /** The part of the cart that it may pay, as far as it reaches. */
  eligible: number;
  selected: number;
  isAdjusted: boolean;
}

/**
 * Lets each fund in turn pay what it may of the lines. What remains for the card is nothing or at
 * least the smallest payment: the last funds pay a little less for that.
 */
export const shareFunds = (lines: number[], funds: FundOffer[]): FundShare[] => {
  const unpaid = [...lines];
  const shares = funds.map(({ left, isEnabled, mayPay }) => {
    const payable = lines.reduce((sum, amount, index) => sum + (mayPay[index] ? amount : 0), 0);
    let selected = 0;
    if (isEnabled)
      for (const [index, amount] of unpaid.entries()) {
        const paid = mayPay[index] ? Math.min(amount, left - selected) : 0;
        unpaid[index] = amount - paid;
        selected += paid;
      }
    return { eligible: Math.min(payable, left), selected, isAdjusted: false };
  });

  const rest = unpaid.reduce((sum, amount) => sum + amount, 0);
  let missing = rest > 0 ? Math.max(minimumPayment - rest, 0) : 0;
  for (const share of shares.toReversed()) {
    const less = Math.min(share.selected, missing);
    if (less === 0) continue;
    share.selected -= less;
    share.isAdjusted = true;
    missing -= less;
  }
  return shares;
};
