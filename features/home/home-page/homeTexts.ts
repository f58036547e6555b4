/** The groups of texts that the home page needs besides the first ones. */
export const homeTexts = ["home", "communication", "gathering"];
