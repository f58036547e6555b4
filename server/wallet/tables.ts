export const createWalletTables = () => ({});
