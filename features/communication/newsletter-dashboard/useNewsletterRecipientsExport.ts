import { useState } from "react";
import { downloadFile } from "../../../core/files/downloadFile";
import { restRequest } from "../../../core/rest/rest";

/** Saves those to whom a newsletter was sent as a spreadsheet. */
export const useNewsletterRecipientsExport = (
  cohortId: string | undefined,
  onFailure: () => void,
) => {
  const [isExporting, setIsExporting] = useState(false);
  const download = async () => {
    if (!cohortId || isExporting) return;
    setIsExporting(true);
    try {
      const answer = await restRequest(`/v1/cohort/user/${encodeURIComponent(cohortId)}`);
      downloadFile(await answer.blob(), { name: "plenvo_cohort_user_export.csv" });
    } catch {
      onFailure();
    }
    setIsExporting(false);
  };
  return { isExporting, download };
};
