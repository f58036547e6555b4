/*
 * Runs the importation funnel in its "add" form and hands it the shared ending, which shows this
 * view's own toast text.
 */
import { useTranslation } from "react-i18next";
import { UsersImportationFunnel } from "../import-funnels/UsersImportationFunnel";
import { useImportCompleted } from "./useImportCompleted";

export const AddView = () => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.AddView" });
  const complete = useImportCompleted(t("toast"));
  return (
    <UsersImportationFunnel funnelType="add" title={t("title")} onFunnelCompleted={complete} />
  );
};
