import { downloadFile } from "../../../core/files/downloadFile";
import { serialize } from "../../../core/graphql/scalarsLink";
import type { SubventionGranteeType } from "../../../core/graphql/types.generated";
import { restRequest } from "../../../core/rest/rest";
import { cohortToUsersFilter } from "../audience/cohortToUsersFilter";
import type { CohortUserValue } from "../audience/cohortUserValue";

interface CohortExport {
  value: CohortUserValue | null | undefined;
  granteeTypes: readonly SubventionGranteeType[];
  /** All that is known of each person, to be edited and imported again. */
  exportFullUsers: boolean;
  companyId?: string | undefined;
  importType?: string | undefined;
  /** Without its extension. */
  fileName?: string;
}

/** Saves the people of an audience as a spreadsheet. */
export const exportCohort = async ({
  value,
  granteeTypes,
  exportFullUsers,
  companyId,
  importType,
  fileName = "plenvo_cohort_user_export",
}: CohortExport): Promise<void> => {
  const filter = serialize("UsersArgsFilter", cohortToUsersFilter(value));
  const [path, json, extension] = exportFullUsers
    ? [
        "export-filtered-full-users",
        { filter, companyId, ...(importType && { importType: `users-${importType}` }) },
        "xlsx",
      ]
    : ["export-with-beneficiaries-count", { filter, beneficiaryType: granteeTypes }, "csv"];
  const answer = await restRequest(`/v1/cohort/users/${path}`, {
    method: "POST",
    headers: { "admin-mode-enabled": "true" },
    json,
  });
  downloadFile(await answer.blob(), { name: `${fileName}.${extension}` });
};
