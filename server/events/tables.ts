export const createEventsTables = () => ({});
