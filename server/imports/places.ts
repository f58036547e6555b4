import { languages } from "../../core/i18n/languages";
import { countryCodes } from "../../core/places/countryCodes";
import { nationalities } from "../../core/places/nationalities";
import { fold } from "../query/text";

const countries = new Map<string, string>();
for (const language of languages) {
  const names = new Intl.DisplayNames(language, { type: "region" });
  for (const code of countryCodes) countries.set(fold(names.of(code) ?? code), code);
}
for (const code of countryCodes) countries.set(code.toLowerCase(), code);

// Two countries may share a name: their people must be given by the country.
const peoples = new Map<string, string | undefined>();
for (const language of languages)
  for (const [code, name] of nationalities(language)) {
    const known = peoples.get(fold(name));
    peoples.set(fold(name), peoples.has(fold(name)) && known !== code ? undefined : code);
  }

/** The code of a country that is given by its code or its name. */
export const readCountry = (text: string): string | undefined => countries.get(fold(text));

/** "FR", "Française", "French" or "France". */
export const readNationality = (text: string): string | undefined =>
  readCountry(text) ?? peoples.get(fold(text));
