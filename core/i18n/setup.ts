import i18next, { type InitOptions } from "i18next";
import { initReactI18next } from "react-i18next";
import { setDateLocale } from "../dates/dates";
import { env } from "../settings/env";
import { registerFormatters } from "./formatters";
import { defaultLanguage, languages, type Language } from "./languages";
import { languageChoice } from "./languageChoice";
import { guardValue, literalValues } from "./literalValues";
import { textsOverHttp } from "./textsOverHttp";
import { startNamespaces } from "./textsUrl";

type MissingKeyHandler = Exclude<InitOptions["missingKeyHandler"], false | undefined>;
const reportMissing: MissingKeyHandler = (_, group, key, _fallback, _update, { defaultValue }) => {
  // Some screens show before their texts are there.
  if (defaultValue === undefined && i18next.hasResourceBundle(i18next.language, group))
    console.error(`Missing text: ${group}:${key}`);
};

/** Starts the texts. Screens wait in their loading boundary until those they need are there. */
export const i18nSetup = async () => {
  i18next.on("languageChanged", (language) => {
    document.documentElement.lang = language;
    setDateLocale(language as Language);
  });
  const loading = i18next
    .use(textsOverHttp)
    .use(languageChoice)
    .use(initReactI18next)
    .use(literalValues)
    .init({
      supportedLngs: languages,
      fallbackLng: false,
      load: "languageOnly",
      ns: startNamespaces,
      defaultNS: "translation",
      returnNull: false,
      // Screens escape markup themselves; a value must only never be read as part of the text.
      interpolation: { escapeValue: true, escape: guardValue },
      postProcess: [literalValues.name],
      // A misspelt key shows itself to whoever builds the screen; the journeys fail on it.
      saveMissing: env.APP_ENV !== "production",
      saveMissingPlurals: false,
      missingKeyHandler: reportMissing,
    });
  // Before any text is built, so that none is built without them.
  registerFormatters();
  await loading;
};

/** What a language lacks is said in French. Those texts come after the first screen's own. */
export const addFallbackTexts = async () => {
  i18next.options.fallbackLng = [defaultLanguage];
  await i18next.loadLanguages(defaultLanguage);
};
