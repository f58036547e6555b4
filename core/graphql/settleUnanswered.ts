import { graphqlErrorsOf } from "../errors/graphqlErrors";

/**
 * Runs a change that may be done although its answer got lost. What the screens show has been read
 * anew by then, and `isDone` tells by it whether the change arrived.
 */
export const settleUnanswered = async (
  change: () => Promise<unknown>,
  isDone: () => boolean | null | undefined,
): Promise<void> => {
  try {
    await change();
  } catch (error) {
    if (graphqlErrorsOf(error).length || !isDone()) throw error;
  }
};
