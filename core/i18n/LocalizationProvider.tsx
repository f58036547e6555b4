import type { i18n as Localization } from "i18next";
import type { DayPickerLocale } from "react-day-picker/locale";
import { createContext, use, useEffect, useState, type ReactNode } from "react";
import { defaultLanguage, languages, type Language } from "./languages";

const LocalizationContext = createContext<Language | undefined>(undefined);

const toLanguage = (language: string | undefined): Language =>
  languages.find((known) => known === language) ?? defaultLanguage;

interface LocalizationProviderProps {
  i18n: Localization;
  children: ReactNode;
}

export const LocalizationProvider = ({ i18n, children }: LocalizationProviderProps) => {
  const [language, setLanguage] = useState(() => toLanguage(i18n.language));
  useEffect(() => {
    const follow = (next: string) => setLanguage(toLanguage(next));
    follow(i18n.language);
    i18n.on("languageChanged", follow);
    return () => i18n.off("languageChanged", follow);
  }, [i18n]);
  return <LocalizationContext value={language}>{children}</LocalizationContext>;
};

const load: Record<Language, () => Promise<DayPickerLocale>> = {
  fr: async () => (await import("react-day-picker/locale/fr")).fr,
  en: async () => (await import("react-day-picker/locale/en-GB")).enGB,
};
const locales = new Map<Language, Promise<DayPickerLocale>>();

/** Loads once, with the first calendar that asks: most visits never see one. */
const localeOf = (language: Language) => {
  const known = locales.get(language);
  if (known) return known;
  const loading = Promise.all([load[language](), import("./formatDistanceLocale")]).then(
    ([locale, { formatDistanceLocale }]) => ({ ...locale, formatDistance: formatDistanceLocale }),
  );
  locales.set(language, loading);
  loading.catch(() => locales.delete(language));
  return loading;
};

/** The calendar's locale in the current language; the caller waits in its loading boundary. */
export const useLocalization = () => {
  const language = use(LocalizationContext);
  if (!language) throw new Error("useLocalization must be used within a LocalizationProvider");
  return { dateLocale: use(localeOf(language)) };
};
