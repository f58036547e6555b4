export const createNewslettersTables = () => ({});
