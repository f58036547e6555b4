/*
 * Gives a component the action to download one document and a flag that tells whether it is
 * running. A failure ends here as a toast, so callers need not catch it.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { downloadCompanyDocument } from "./downloadCompanyDocument";

/** Downloads one document, once at a time, and says so when that fails. */
export const useCompanyDocumentDownload = (id: string, name: string | null) => {
  const { t } = useTranslation("communication");
  const { track } = useTracking();
  const [isDownloading, setIsDownloading] = useState(false);

  const download = async () => {
    if (isDownloading) return;
    setIsDownloading(true);
    try {
      // Throws if the query fails or there is no file to open, which skips the tracking below.
      await downloadCompanyDocument(id);
      track("u_communication_document_download", {
        document_id: id,
        document_name: name || "untitled document",
      });
    } catch {
      toast.error(t("components.driveDocumentCard.errors.generic"));
    }
    // Reached after success and failure alike, as the catch does not throw again; otherwise the
    // button would stay blocked.
    setIsDownloading(false);
  };
  return { isDownloading, download };
};
