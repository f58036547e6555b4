export const createIntegrationsTables = () => ({});
