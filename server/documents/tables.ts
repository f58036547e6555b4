export const createDocumentsTables = () => ({});
