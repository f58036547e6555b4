import { loadScript } from "./loadScript";

interface SurveyedPerson {
  writeKey: string;
  userId: string;
  traits: Record<string, unknown>;
}
type Survey = ((person: SurveyedPerson) => void) & { q?: unknown[] };

const page = window as Window & { satismeter?: Survey };

/** Loads the survey widget for a person; later calls tell it who is there now. */
export const askSatisfaction = (person: SurveyedPerson) => {
  if (!page.satismeter) {
    const waiting: Survey = (...command) => void (waiting.q ??= []).push(command);
    page.satismeter = waiting;
    loadScript("https://app.satismeter.com/js");
  }
  page.satismeter(person);
};
