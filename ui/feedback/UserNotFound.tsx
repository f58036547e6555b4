/*
 * Shows the empty state whose translated title says the user wasn't found.
 */
import { useTranslation } from "react-i18next";
import { EmptyState } from "./EmptyState";

export const UserNotFound = () => {
  const { t } = useTranslation("auth");
  return <EmptyState title={t("auth.errors.userNotFound")} />;
};
