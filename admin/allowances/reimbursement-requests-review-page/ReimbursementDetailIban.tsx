/*
 * Shows the employee's IBAN with a button that copies it and confirms this with a toast.
 */
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { ReimbursementLegend } from "../../../features/allowances/reimbursement-proofs/ReimbursementLegend";
import { Text } from "../../../ui/text/Text";
import { CopyToClipboardButton } from "../company-wallet-crediting/CopyToClipboardButton";

/** The account on which the employee will be paid. */
export const ReimbursementDetailIban = ({ IBAN }: { IBAN: string | null | undefined }) => {
  const { t } = useTranslation("translation", { keyPrefix: "CompanyReimbursementDetail" });
  // Null, undefined and an empty string all leave out the whole section, heading included. The
  // translation hook has to stay above this return, since hooks must run in the same order at
  // every render.
  if (!IBAN) return null;
  return (
    <section className="border-t border-neutral-lighter pt-5">
      <ReimbursementLegend>{t("iban")}</ReimbursementLegend>
      <div className="mt-1 flex items-center gap-2">
        <Text semibold className="min-w-0 wrap-anywhere tabular-nums">
          {IBAN}
        </Text>
        <CopyToClipboardButton value={IBAN} onSucces={() => toast.success(t("copied"))} />
      </div>
    </section>
  );
};
