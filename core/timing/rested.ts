/**
 * Resolves when the second of a double press has passed. A button that has become another, or rows that
 * have moved, stand still for so long: the press was not meant for them.
 */
export const rested = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 600));
