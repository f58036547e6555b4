/*
 * Flattens the stored preferences into the values that the settings controls work with, and fills
 * each gap.
 */
import type { UserPreferencesFragment } from "./Settings.generated";

export type NewsletterName = "company" | "global" | "partner";

export interface SettingsValues {
  newsletters: Record<NewsletterName, boolean>;
  push: boolean;
  /** Stays as it is stored, also when the interface doesn't speak it. */
  language: string;
  twoFactor: boolean;
}

export const toSettingsValues = (
  viewer: UserPreferencesFragment | null | undefined,
  interfaceLanguage: string,
): SettingsValues => {
  // Any step may be missing, down to the viewer. Then each switch is false and the language is the
  // interface's: nothing stored and "fr" passed in gives "fr".
  const { newsletters, pushNotifications, language } = viewer?.preferences?.properties ?? {};
  return {
    newsletters: {
      global: newsletters?.global ?? false,
      company: newsletters?.company ?? false,
      partner: newsletters?.partner ?? false,
    },
    push: pushNotifications?.global ?? false,
    language: language ?? interfaceLanguage,
    twoFactor: viewer?.isTwoFactorEnabled ?? false,
  };
};
