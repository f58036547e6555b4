import { countryCodes } from "../payment-provider-personal-data/countryCodes";

export const countryOptionsForLanguage = (language: string) => {
  const names = new Intl.DisplayNames(language, { type: "region" });
  return countryCodes
    .map((value) => ({ value, label: names.of(value) ?? value }))
    .toSorted((one, other) => one.label.localeCompare(other.label));
};
