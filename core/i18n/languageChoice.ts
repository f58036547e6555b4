import type { LanguageDetectorModule } from "i18next";
import { defaultLanguage } from "./languages";

const storageKey = "interfaceLanguage";

/** The language chosen here before, those of the browser, else French. */
export const languageChoice: LanguageDetectorModule = {
  type: "languageDetector",
  detect: () =>
    [localStorage.getItem(storageKey), ...navigator.languages, defaultLanguage]
      .filter((language) => language !== null)
      .map((language) => language.split("-")[0]!),
  cacheUserLanguage: (language) => localStorage.setItem(storageKey, language),
};
