import i18next from "i18next";
import * as z from "zod/mini";

/** A billion euros, in cents. */
const most = 1e11;

const text = (name: string) =>
  i18next.t(`translation:SubventionWalletCreditingForm.fundValue.${name}`);

/** An amount in cents; an empty field counts as nothing. */
export const fundValueSchema = () =>
  z.object({
    fundValue: z
      .custom<number, number | null>((value) => typeof value === "number" && value > 0, {
        error: text("error"),
        abort: true,
      })
      .check(z.refine((cents) => cents <= most, text("max"))),
  });
