/*
 * Turns a declared transfer into rows of label, shown value and copied value, which CopyRows
 * displays. Amount and reference are always there, while IBAN, BIC and bank address each get a row
 * only when they have a value. The shown and the copied value differ for the amount and the bank,
 * and are the same string elsewhere.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import type { SubventionTransferSummaryFragment } from "./CompanyWalletCrediting.generated";
import { CopyRows } from "./CopyRows";
import { bankAddressText } from "./bankAddressText";

interface SubventionTransferSummaryProps {
  /**
   * The owner's name is made optional, so a transfer that was loaded without it can be passed too.
   */
  transfer: Omit<SubventionTransferSummaryFragment, "bankAccountOwnerName"> &
    Partial<Pick<SubventionTransferSummaryFragment, "bankAccountOwnerName">>;
}

/** All that the bank's form for a transfer asks for. */
export const SubventionTransferSummary = ({ transfer }: SubventionTransferSummaryProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionWalletCreditingSummary" });
  const formatMoney = useFormatMoney();
  const {
    declaredDebitedFundsAmount: amount,
    wireReference,
    bankAccountIBAN,
    bankAccountBIC,
    bankAccountOwnerName,
    bankAccountAddress,
  } = transfer;
  // For rows whose text is copied exactly as it is shown.
  const row = (label: string, value: string) => ({ label, value, copied: value });
  // Null without an address, and an empty string when each part of it is missing; both are falsy
  // and leave the bank row out.
  const address = bankAccountAddress && bankAddressText(bankAccountAddress);
  // The amount is shown formatted but copied as a plain number in euros: 54321 cents are copied as
  // "543.21", and 1250 as "12.5". The bank row shows an element, so its copied text has to be
  // given apart.
  return (
    <CopyRows
      rows={[
        { label: t("amount"), value: formatMoney(amount), copied: String(amount / 100) },
        row(t("reference"), wireReference),
        ...(bankAccountIBAN ? [row(t("iban"), bankAccountIBAN)] : []),
        ...(bankAccountBIC ? [row(t("bic"), bankAccountBIC)] : []),
        ...(address
          ? [
              {
                label: t("bank"),
                value: (
                  <>
                    {bankAccountOwnerName && <strong>{bankAccountOwnerName}, </strong>}
                    {address}
                  </>
                ),
                copied: address,
              },
            ]
          : []),
      ]}
    />
  );
};
