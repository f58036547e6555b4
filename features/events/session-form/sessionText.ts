import i18next from "i18next";

/** A text of the session form that is written when a rule is broken, in the language of then. */
export const sessionText = (key: string, values?: Record<string, unknown>) => () =>
  i18next.t(`gathering:forms.gatheringSession.${key}`, values);
