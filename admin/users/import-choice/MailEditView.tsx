/*
 * Connects the funnel that changes mail domains to the ending shared by the import views, with its
 * own success text.
 */
import { useTranslation } from "react-i18next";
import { MailEditFunnel } from "../e-mail-domain-change/MailEditFunnel";
import { useImportCompleted } from "./useImportCompleted";

export const MailEditView = () => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.MailEditView" });
  const complete = useImportCompleted(t("success"));
  return <MailEditFunnel title={t("title")} onFunnelCompleted={complete} />;
};
