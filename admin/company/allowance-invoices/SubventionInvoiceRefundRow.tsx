import { useTranslation } from "react-i18next";
import type { SubventionInvoiceRefundRowFragment } from "./AllowanceInvoices.generated";
import { InvoiceLine } from "./InvoiceLine";

export const SubventionInvoiceRefundRow = ({
  fragment: { amount, creditNote },
}: {
  fragment: SubventionInvoiceRefundRowFragment;
}) => {
  const { t } = useTranslation("common", { keyPrefix: "components.subventionInvoiceRefundRow" });
  return (
    <InvoiceLine
      label="common:components.subventionInvoiceRefundRow.label"
      paper={creditNote}
      amount={Math.abs(amount)}
      download={t("button.download")}
    />
  );
};
