/*
 * Joins the edit funnel to the ending shared by the import views, under this view's own title and
 * toast text.
 */
import { useTranslation } from "react-i18next";
import { UsersEditFunnel } from "../deactivation/UsersEditFunnel";
import { useImportCompleted } from "./useImportCompleted";

export const EditView = () => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.EditView" });
  const complete = useImportCompleted(t("toast"));
  return <UsersEditFunnel title={t("title")} onFunnelCompleted={complete} />;
};
