import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { openInNewTab } from "../../../core/links/openInNewTab";
import { toast } from "../../../core/notices/toasts";
import { isEmptyDeep } from "../../../core/values/isEmptyDeep";
import type { CompanyDocumentLineFragment } from "./DocumentsDriveData.generated";

/** Opens a document's file; one that is gone, or that may not be opened, is told of. */
export const useDownloadDocument = () => {
  const { t } = useTranslation("errors");
  const { track } = useTracking();

  return ({ id, name, file }: CompanyDocumentLineFragment) => {
    if (isEmptyDeep(file.url) || !openInNewTab(file.url))
      return toast.error(t("errors:companyDrive.request.download.notFound"));
    return track("u_communication_document_download", {
      document_id: id,
      document_name: name || "untitled document",
    });
  };
};
