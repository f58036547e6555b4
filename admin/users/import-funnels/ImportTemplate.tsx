import { useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import type { CohortUserValue } from "../../../features/targeting/audience/cohortUserValue";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import type { UserImportKind } from "../import-fields/userImportKind";
import { downloadTemplate } from "./downloadTemplate";

interface ImportTemplateProps {
  funnelType: UserImportKind;
  cohort: CohortUserValue | undefined;
}

/** Where to get a file that the import understands. */
export const ImportTemplate = ({ funnelType, cohort }: ImportTemplateProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.ImportFileStep" });
  const { id: companyId } = useSelectedCompany();
  const [isLoading, setIsLoading] = useState(false);
  const isUpdate = funnelType === "update";
  const hasPeople = isUpdate || funnelType === "upsert";

  const download = async () => {
    setIsLoading(true);
    await downloadTemplate({ funnelType, companyId, cohort }).catch(showApiError);
    setIsLoading(false);
  };

  return (
    <Alert color={isUpdate ? "warning" : "neutral"}>
      {isUpdate && <strong className="block">{t("getTemplate.update.title")}</strong>}
      <span className="block">{t(`getTemplate.${funnelType}.content`)}</span>
      <Button
        variant="ghost"
        size="small"
        iconLeft="DownloadOutline"
        loading={isLoading}
        onClick={() => void download()}
        className="mt-2 -ml-3"
      >
        {t(hasPeople ? "upsertDownloadLink" : "downloadLink")}
      </Button>
    </Alert>
  );
};
