import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { openInNewTab } from "../../../core/links/openInNewTab";
import {
  importActionKey,
  importStatusAnalyticsLabel,
} from "../../../features/targeting/recipients-preview/analyticsLabels";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tooltip } from "../../../ui/controls/Tooltip";
import type { ImportItemFragment } from "./DashboardImportTab.generated";

/** To what an import has done, and to the file that it came from. */
export const ImportRowActions = ({ row }: { row: ImportItemFragment }) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardImportTab.tooltip",
  });
  const { track } = useTracking();
  const { id, inputFileUrl, recap, status, type } = row;
  const about = { import_id: id, import_type: importActionKey(type) };
  return (
    <span className="flex gap-2">
      {recap && status !== "PENDING" && (
        <Tooltip placement="top" label={t("navigate")}>
          <ButtonLink
            to="/admin/users/imports/$importId"
            params={{ importId: id }}
            variant="stroke"
            color="neutral"
            size="small"
            iconOnly="EyeOnOutline"
            aria-label={t("navigate")}
            onClick={() =>
              track("a_import_summary-button_click", {
                ...about,
                import_status: importStatusAnalyticsLabel(status),
              })
            }
          />
        </Tooltip>
      )}
      {inputFileUrl && (
        <Tooltip placement="top" label={t("download")}>
          <IconButton
            icon="DownloadOutline"
            label={t("download")}
            variant="stroke"
            size="small"
            onClick={() => {
              track("a_import_download-import-file_click", about);
              openInNewTab(inputFileUrl);
            }}
          />
        </Tooltip>
      )}
    </span>
  );
};
