export const createArticlesTables = () => ({});
