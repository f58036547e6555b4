/** French sets these signs apart from their word, but never on another line. */
const keepSignsWithWords = (texts: string) =>
  texts.replace(/ (?=[!?:;»%€])/g, "\u00a0").replaceAll("« ", "«\u00a0");

/** French has a form of its own for whole millions; where no text needs it, they read like any many. */
const withMillions = (_: string, value: unknown) => {
  if (typeof value !== "object" || value === null || Array.isArray(value)) return value;
  const millions = Object.entries(value)
    .filter(([key]) => key.endsWith("_other"))
    .map(([key, text]) => [key.replace(/other$/, "many"), text]);
  return { ...Object.fromEntries(millions), ...value };
};

/** Makes texts of what their file holds. */
export const readTexts = (language: string, file: string) =>
  language === "fr" ? JSON.parse(keepSignsWithWords(file), withMillions) : JSON.parse(file);
