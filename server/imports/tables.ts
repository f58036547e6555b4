export const createImportsTables = () => ({});
