/*
 * Makes the sorted options for choosing a country or a nationality in a given language. Country
 * names come from the platform's `Intl.DisplayNames`, nationality names from the app's own list.
 * Where several nationalities share a name, the country name from the first source is added to
 * tell them apart.
 */
import type { Language } from "../../../core/i18n/languages";
import { countryCodes } from "../../../core/places/countryCodes";
import { nationalities } from "../../../core/places/nationalities";

interface PlaceOption {
  label: string;
  value: string;
}

/**
 * The `DisplayNames` object is built once per language and reused by the returned function for
 * each code. A code without a name is shown as itself.
 */
const countryNames = (language: Language) => {
  const names = new Intl.DisplayNames(language, { type: "region" });
  return (code: string) => names.of(code) ?? code;
};

const byLabel = (one: PlaceOption, other: PlaceOption) => one.label.localeCompare(other.label);

/**
 * `map` and `toSorted` both make new arrays, so the shared `countryCodes` keep their order.
 */
export const getCountryOptions = (language: Language): PlaceOption[] => {
  const nameOf = countryNames(language);
  return countryCodes.map((value) => ({ label: nameOf(value), value })).toSorted(byLabel);
};

/** Nationalities of the same name are told apart by their country. */
export const getNationalityOptions = (language: Language): PlaceOption[] => {
  const nameOf = countryNames(language);
  const all = nationalities(language);
  // Labels are gathered before any suffix is added, since sharing is judged by the bare names.
  const labels = all.map(([, label]) => label);
  // A label is shared if its first and last positions differ: in ["A", "B", "A"], "A" is found at
  // 0 and 2, while "B" is at 1 both times and stays without a country.
  const isShared = (label: string) => labels.indexOf(label) !== labels.lastIndexOf(label);
  return all
    .map(([value, label]) => ({
      label: isShared(label) ? `${label} (${nameOf(value)})` : label,
      value,
    }))
    .toSorted(byLabel);
};
