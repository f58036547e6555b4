/** Key of the title of every dialog that holds the crediting of the wallet. */
export const creditingTitle = (
  features: { mangopayBankingAlias?: boolean | null } | null | undefined,
) =>
  features?.mangopayBankingAlias
    ? "subventionWalletBankingAlias.BankingAliasTitle"
    : "subventionWalletNoBankingAlias.title";
