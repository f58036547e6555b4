/*
 * Builds the schema inside a hook because its messages are translated.
 */
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";

/** Whether the IBAN is one is for the server to say. */
export const useUserIbanCreateSchema = () => {
  const { t } = useTranslation("treasury", {
    keyPrefix: "components.userIbanCreateButton.form.fields",
  });
  const required = (field: "iban" | "ownerName") => {
    const error = t(`${field}.errors.required_error`);
    // Trimming comes first: "   " becomes "" and fails the minimum of 1.
    return z.string(error).check(z.trim(), z.minLength(1, error));
  };
  return z.object({
    ownerName: required("ownerName"),
    iban: required("iban"),
    label: z.string().check(z.trim()),
  });
};

/**
 * The values after trimming, as submit receives them.
 */
export type UserIbanValues = z.output<ReturnType<typeof useUserIbanCreateSchema>>;
