import { countryCodes } from "./countryCodes";
import { nationalities } from "./nationalities";

interface PlaceOption {
  label: string;
  value: string;
}

// French in both languages, as the papers that they are compared with.
const countryNames = new Intl.DisplayNames("fr", { type: "region" });
const countryName = (code: string) => countryNames.of(code) ?? code;

const byLabel = (one: PlaceOption, other: PlaceOption) => one.label.localeCompare(other.label);

export const getCountryOptions = (): PlaceOption[] =>
  countryCodes.map((value) => ({ label: countryName(value), value })).toSorted(byLabel);

/** Nationalities of the same name are told apart by their country. */
export const getNationalityOptions = (): PlaceOption[] => {
  const labels = Object.values(nationalities);
  const isShared = (label: string) => labels.indexOf(label) !== labels.lastIndexOf(label);
  return Object.entries(nationalities)
    .map(([value, label]) => ({
      label: isShared(label) ? `${label} (${countryName(value)})` : label,
      value,
    }))
    .toSorted(byLabel);
};

export const countryOptions = getCountryOptions();
export const nationalityOptions = getNationalityOptions();
