/*
 * Wraps the download of a document for a button: it keeps the busy state, tracks a download that
 * went well and shows a toast for one that failed.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { isNetworkFailure } from "../../../core/errors/graphqlErrors";
import { toast } from "../../../core/notices/toasts";
import { downloadCompanyDocument } from "./downloadCompanyDocument";

/** Downloads one document, once at a time, and says so when that fails. */
export const useCompanyDocumentDownload = (id: string, name: string | null) => {
  const { t } = useTranslation(["communication", "errors"]);
  const { track } = useTracking();
  const [isDownloading, setIsDownloading] = useState(false);

  const download = async () => {
    // A second click while the first download runs is dropped, not queued.
    if (isDownloading) return;
    setIsDownloading(true);
    try {
      await downloadCompanyDocument(id);
      track("u_communication_document_download", {
        document_id: id,
        document_name: name || "untitled document",
      });
    } catch (error) {
      // Anything but a network failure is told as not found, including the error thrown when the
      // document has no file to save.
      toast.error(
        t(
          isNetworkFailure(error)
            ? "components.driveDocumentCard.errors.generic"
            : "errors:companyDrive.request.download.notFound",
        ),
      );
    }
    // Reached after a failure too, as the catch doesn't throw again; otherwise the document
    // couldn't be tried once more.
    setIsDownloading(false);
  };
  return { isDownloading, download };
};
