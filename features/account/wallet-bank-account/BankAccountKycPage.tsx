/*
 * Shows the identity check on its own phone page; BankAccountPhonePage redirects to the wallet
 * page in wider windows.
 */
import { useTranslation } from "react-i18next";
import { BankAccountPhonePage } from "./BankAccountPhonePage";
import { KycStatusSection } from "./KycStatusSection";

export const BankAccountKycPage = () => {
  const { t } = useTranslation();
  return (
    <BankAccountPhonePage title={t("UserIdConfirmation.title")}>
      <KycStatusSection />
    </BankAccountPhonePage>
  );
};
