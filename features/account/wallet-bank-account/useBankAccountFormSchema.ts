import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { isValidIban } from "../../../core/money/isValidIban";
import type { MangopayIbanFragment } from "./WalletBankAccount.generated";

export interface BankAccountValues {
  ownerName: string;
  IBAN: string;
}

export const toBankAccountValues = (
  account: MangopayIbanFragment | undefined,
): BankAccountValues => ({
  ownerName: account?.ownerName ?? "",
  IBAN: account?.IBAN ?? "",
});

export const useBankAccountFormSchema = () => {
  const { t } = useTranslation(["translation", "forms"]);
  const required = () =>
    z.string().check(z.minLength(1, { error: t("forms:errors.required"), abort: true }));
  return z.object({
    ownerName: required(),
    IBAN: required().check(z.refine(isValidIban, t("UserBankAccountForm.invalidIban"))),
  });
};
