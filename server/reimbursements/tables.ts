export const createReimbursementsTables = () => ({});
