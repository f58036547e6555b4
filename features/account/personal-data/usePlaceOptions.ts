/*
 * Gives components the place options in the current i18next language; a change of language gives
 * new labels on the next render.
 */
import { useTranslation } from "react-i18next";
import type { Language } from "../../../core/i18n/languages";
import { getCountryOptions, getNationalityOptions } from "./placeOptions";

/**
 * i18next types the language as a plain string; the cast isn't checked at run time.
 */
const useLanguage = () => useTranslation().i18n.language as Language;

/** Countries by their names in the person's language. */
export const useCountryOptions = () => getCountryOptions(useLanguage());

export const useNationalityOptions = () => getNationalityOptions(useLanguage());
