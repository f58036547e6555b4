export const createTargetingTables = () => ({});
