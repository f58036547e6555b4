export const createPublicationsTables = () => ({});
