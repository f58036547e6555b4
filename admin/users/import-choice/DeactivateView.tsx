/*
 * Puts the deactivation funnel on screen and gives it the ending shared by the import views, with
 * a toast text of its own.
 */
import { useTranslation } from "react-i18next";
import { UsersDeactivateFunnel } from "../deactivation/UsersDeactivateFunnel";
import { useImportCompleted } from "./useImportCompleted";

export const DeactivateView = () => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.DeactivateView" });
  const complete = useImportCompleted(t("toast"));
  return <UsersDeactivateFunnel title={t("title")} onFunnelCompleted={complete} />;
};
