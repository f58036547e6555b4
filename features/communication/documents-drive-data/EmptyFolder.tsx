/*
 * Tells that there is nothing to list, in a folder as well as among the newest documents.
 */
import { useTranslation } from "react-i18next";
import { EmptyState } from "../../../ui/feedback/EmptyState";

export const EmptyFolder = () => {
  const { t } = useTranslation("translation");
  return (
    <EmptyState
      className="py-12"
      title={t("companyDrive.common.content.noResult.title")}
      message={t("companyDrive.common.content.noResult.description")}
    />
  );
};
