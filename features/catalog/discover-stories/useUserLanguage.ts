import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { defaultLanguage } from "../../../core/i18n/languages";
import { useUserLanguagePreferencesQuery } from "./DiscoverStories.generated";

/** The language that the viewer has chosen. When it becomes known, the interface takes it over. */
export const useUserLanguage = () => {
  const { i18n } = useTranslation();
  const { data, loading } = useUserLanguagePreferencesQuery();
  const preferred = data?.viewer?.preferences?.properties?.language;

  useEffect(() => {
    // Only a new answer counts: a language picked since then stays.
    if (preferred && preferred !== i18n.language) void i18n.changeLanguage(preferred);
  }, [preferred, i18n]);

  return { language: preferred || i18n.language || defaultLanguage, loading };
};
