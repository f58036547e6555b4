import i18next from "i18next";
import { get, type FieldError, type FieldErrors } from "react-hook-form";

export interface ErrorLine {
  key: string;
  message: string | undefined;
}

/** Every failing rule of a field, a line each. */
export const fieldErrorLines = (errors: FieldErrors, name: string): ErrorLine[] => {
  const error: FieldError | undefined = get(errors, name);
  if (!error) return [];
  // Members of the value are wrong, and the control marks them itself.
  if (typeof error.type !== "string" && typeof error.message !== "string")
    return [{ key: `${name}.members`, message: i18next.t("forms:errors.invalid") }];
  if (!error.types) return [{ key: `${name}.${error.type}`, message: error.message }];
  return Object.entries(error.types).flatMap(([rule, messages]) =>
    Array.isArray(messages)
      ? messages.filter(Boolean).map((text) => ({ key: `${name}.${rule}.${text}`, message: text }))
      : typeof messages === "string" && messages
        ? [{ key: `${name}.${rule}`, message: messages }]
        : [],
  );
};
