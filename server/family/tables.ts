export const createFamilyTables = () => ({});
