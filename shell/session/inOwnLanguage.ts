import i18next from "i18next";
import { languages } from "../../core/i18n/languages";

interface Person {
  id: string;
  preferences: { properties: { language: string | null } | null } | null;
}

let greetedId: string | undefined;

/**
 * Lets a person in once the texts are in the language that they chose for their account, so that no
 * screen, nor any request of it, begins in another. One picked later, in the settings, stays.
 */
export const inOwnLanguage = <Entry>(person: Person, entry: Entry): Entry | Promise<Entry> => {
  if (greetedId === person.id) return entry;
  greetedId = person.id;
  const chosen = languages.find((known) => known === person.preferences?.properties?.language);
  if (!chosen || chosen === i18next.language) return entry;
  return i18next.changeLanguage(chosen).then(() => entry);
};
