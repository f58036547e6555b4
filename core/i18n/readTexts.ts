/** French sets these signs apart from their word, but never on another line. */
const keepSignsWithWords = (texts: string) =>
  texts.replace(/ (?=[!?:;»%€])/g, "\u00a0").replaceAll("« ", "«\u00a0");

/** Makes texts of what their file holds. */
export const readTexts = (language: string, file: string) =>
  JSON.parse(language === "fr" ? keepSignsWithWords(file) : file);
