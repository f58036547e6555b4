/*
 * Runs the importation funnel as "upsert"; the kind called "update" belongs to the choice that
 * leads to the edit page.
 */
import { useTranslation } from "react-i18next";
import { UsersImportationFunnel } from "../import-funnels/UsersImportationFunnel";
import { useImportCompleted } from "./useImportCompleted";

export const UpdateView = () => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.UpdateView" });
  const complete = useImportCompleted(t("toast"));
  return (
    <UsersImportationFunnel funnelType="upsert" title={t("title")} onFunnelCompleted={complete} />
  );
};
