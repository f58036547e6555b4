export const createReportsTables = () => ({});
