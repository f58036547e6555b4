import i18next from "i18next";
import { get, type FieldErrors } from "react-hook-form";

/**
 * Number fields hold NaN for a text that is no number. Every rule refuses it, for reasons of its
 * own ("more than 0"); this puts the true one in their place.
 */
export const nameNonNumbers = (errors: FieldErrors, values: unknown): void => {
  for (const [key, error] of Object.entries(errors)) {
    if (!error) continue;
    if (Number.isNaN(get(values, key))) {
      const message = i18next.t("forms:errors.number");
      Object.assign(error, { type: "number", message, types: { number: message } });
    } else if (typeof error.type !== "string")
      nameNonNumbers(error as FieldErrors, get(values, key));
  }
};
