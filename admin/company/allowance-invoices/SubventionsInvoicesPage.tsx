import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { SectionHeader } from "../../../ui/text/SectionHeader";
import { Translation } from "../../../ui/text/Translation";
import { SubventionsInvoicesList } from "./SubventionsInvoicesList";

/** What the company was billed for its allowances. */
export const SubventionsInvoicesPage = () => {
  const { t } = useTranslation();
  useTrackOnMount("a_company_subventions-invoices-page_view");
  return (
    <>
      <SectionHeader title={t("company.subventionsInvoices.mainTitle")}>
        <p>
          <Translation
            i18nKey="company.subventionsInvoices.title"
            components={{ underline: <span className="underline underline-offset-2" /> }}
          />
        </p>
        <p className="mt-2">
          <strong>{t("company.subventionsInvoices.infoBold")}</strong>{" "}
          {t("company.subventionsInvoices.info")}
        </p>
      </SectionHeader>
      <SubventionsInvoicesList />
    </>
  );
};
