import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { NewsletterForm } from "../newsletter-editor/NewsletterForm";

export const NewsletterCreatePage = () => {
  const { t } = useTranslation("communication");
  const company = useSelectedCompany();
  return (
    <Page title={t("forms.newsletterForm.title")} backTo="/admin/relation/mail" width="text">
      <NewsletterForm companyId={company.id} />
    </Page>
  );
};
