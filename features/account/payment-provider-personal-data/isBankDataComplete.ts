interface BankData {
  billingAddress?: object | null;
  birthdate?: Date | null;
  nationality?: string | null;
}

/** Whether the payment provider can open a wallet for a person. */
export const isBankDataComplete = ({ billingAddress, birthdate, nationality }: BankData): boolean =>
  Boolean(billingAddress && birthdate && nationality);
