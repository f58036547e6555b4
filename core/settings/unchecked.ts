import { readPublished } from "./published";

/** The settings as the page has them: for what runs before the others are checked, or when that fails. */
export const unchecked = readPublished((record) => record as Partial<Record<string, string>>);
