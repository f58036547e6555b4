import { downloadFile } from "../../../core/files/downloadFile";
import { restRequest } from "../../../core/rest/rest";
import type { CohortUserValue } from "../../../features/targeting/audience/cohortUserValue";
import { exportCohort } from "../../../features/targeting/recipients-preview/exportCohort";
import type { UserImportKind } from "../import-fields/userImportKind";

interface Template {
  funnelType: UserImportKind;
  companyId: string;
  cohort: CohortUserValue | undefined;
}

/** Saves a file to fill in: an empty one, or one with the people that are to be changed. */
export const downloadTemplate = async ({ funnelType, companyId, cohort }: Template) => {
  if (funnelType === "upsert" || funnelType === "update") {
    const isAll = funnelType === "upsert";
    if (!isAll && !cohort) return;
    await exportCohort({
      value: isAll ? { mode: "ALL", companyId } : cohort,
      granteeTypes: ["USER"],
      exportFullUsers: true,
      companyId,
      importType: funnelType,
      ...(isAll && { fileName: "plenvo_full_users" }),
    });
    return;
  }
  const answer = await restRequest("/v1/cohort/users/export-empty-users-file", {
    method: "POST",
    headers: { "admin-mode-enabled": "true" },
    json: { companyId, importType: `users-${funnelType}` },
  });
  downloadFile(await answer.blob(), { name: "plenvo_empty_users_model.xlsx" });
};
