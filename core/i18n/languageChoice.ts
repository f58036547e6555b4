import type { LanguageDetectorModule } from "i18next";

const storageKey = "interfaceLanguage";

/** The language chosen here before, else those of the browser. */
export const languageChoice: LanguageDetectorModule = {
  type: "languageDetector",
  detect: () =>
    [localStorage.getItem(storageKey), ...navigator.languages]
      .filter((language) => language !== null)
      .map((language) => language.split("-")[0]!),
  cacheUserLanguage: (language) => localStorage.setItem(storageKey, language),
};
