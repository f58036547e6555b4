/*
 * Shows the bank account as a section whose tag tells whether an account is stored.
 * BankAccountFormLoader runs the same query, so both read one cached result and the tag follows a
 * change in it.
 */
import { useTranslation } from "react-i18next";
import { BankAccountFormLoader } from "./BankAccountFormLoader";
import { BankAccountSection } from "./BankAccountSection";
import { useUserBankAccountQuery } from "./WalletBankAccount.generated";

export const UserBankAccount = () => {
  const { t } = useTranslation("translation", { keyPrefix: "UserBankAccount" });
  const { data } = useUserBankAccountQuery();
  // One stored account is enough; an empty list or no payment user gives the tag for what is still
  // to be completed.
  const isComplete = Boolean(data?.viewer?.mangopayUser?.bankAccountsPagination.nodes.length);
  return (
    <BankAccountSection
      title={t("title")}
      linkTo="/account/bank-account/iban"
      chip={
        data?.viewer
          ? isComplete
            ? { color: "success", label: t("chip.complete") }
            : { color: "danger", label: t("chip.toComplete") }
          : undefined
      }
    >
      <BankAccountFormLoader />
    </BankAccountSection>
  );
};
