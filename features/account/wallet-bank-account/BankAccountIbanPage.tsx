/*
 * Shows the bank account form on a page of its own for phones. A successful save returns to the
 * wallet page, replacing this entry so that Back does not reopen the form.
 */
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { BankAccountFormLoader } from "./BankAccountFormLoader";
import { BankAccountPhonePage } from "./BankAccountPhonePage";

export const BankAccountIbanPage = () => {
  const { t } = useTranslation();
  const navigate = useNavigate();
  return (
    <BankAccountPhonePage title={t("UserBankAccount.title")}>
      <BankAccountFormLoader
        onRefetch={() => void navigate({ to: "/account/bank-account", replace: true })}
      />
    </BankAccountPhonePage>
  );
};
