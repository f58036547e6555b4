import { useTranslation } from "react-i18next";
import { defaultLanguage } from "../../../core/i18n/languages";
import { useUserLanguagePreferencesQuery } from "./DiscoverStories.generated";

/** The language that the viewer has chosen, else that of the interface. */
export const useUserLanguage = () => {
  const { i18n } = useTranslation();
  const { data, loading } = useUserLanguagePreferencesQuery();
  const preferred = data?.viewer?.preferences?.properties?.language;
  return { language: preferred || i18n.language || defaultLanguage, loading };
};
