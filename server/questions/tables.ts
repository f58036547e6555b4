export const createQuestionsTables = () => ({});
