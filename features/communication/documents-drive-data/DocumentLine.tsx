/*
 * Draws one document as the content of a DriveList line: file type, folder and date, name,
 * description and buttons. The name's button and the icon button share one download hook.
 * Administrators also get the pin and the menu. FolderContent uses it within a folder,
 * MostRecentDocumentsView across folders.
 */
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { useCompanyDocumentDownload } from "../document-download/useCompanyDocumentDownload";
import { DocumentMenu } from "../documents-drive-admin-actions/DocumentMenu";
import { DocumentPin } from "../documents-drive-admin-actions/DocumentPin";
import type {
  CompanyDocumentLineFragment,
  DocumentHighlightFragment,
} from "./DocumentsDriveData.generated";
import { FileTypeTile } from "./FileTypeTile";

interface DocumentLineProps {
  documentLine: CompanyDocumentLineFragment;
  /**
   * Adds the pin and the menu; MostRecentDocumentsView leaves it out, so its lines have neither.
   */
  isAdmin?: boolean;
  /** Names the folder, among documents of several. */
  showParent?: boolean;
  /**
   * The highlight that targets this document, or undefined when none was found; it is handed on to
   * the pin.
   */
  highlight?: DocumentHighlightFragment | undefined;
  isRoot: boolean;
}

/** One document: a press anywhere on its line downloads it. */
export const DocumentLine = ({
  documentLine,
  isAdmin = false,
  showParent = false,
  highlight,
  isRoot,
}: DocumentLineProps) => {
  const { t } = useTranslation("translation");
  const { id, name, description, file, parent, updatedAt } = documentLine;
  // Called once for both buttons, so the icon button shows the progress whichever of them was
  // pressed.
  const { isDownloading, download } = useCompanyDocumentDownload(id, name);
  // Within a folder the name is shown without showParent. In the newest list a document in
  // "Contracts" reads "Contracts · date", while one that lies directly in the drive shows the date
  // alone. A missing parent also leaves just the date.
  const folder = (showParent || !isRoot) && parent?.name;

  // The name's after: layer is absolute and stretches to the nearest positioned ancestor, the
  // relative li of DriveList. A positioned element put in between would shrink the area that can
  // be pressed. The tooltip is raised with z-1 because the layer would otherwise cover it. In the
  // date, whitespace-pre keeps the space before the dot, which would collapse at the start of its
  // span.
  return (
    <>
      <FileTypeTile fileName={file.originalName} />
      <div className="min-w-0 grow">
        {/* A long folder name gives way to the date. */}
        <Text type="note" className="flex text-neutral-medium">
          {folder && <span className="truncate">{folder}</span>}
          <span className="shrink-0 whitespace-pre">
            {folder && " · "}
            {t("common:dates.short", { date: updatedAt })}
          </span>
        </Text>
        <div className="flex min-w-0 items-center gap-1.5">
          {/* The button at the end does the same for keyboards. */}
          <button
            type="button"
            tabIndex={-1}
            onClick={() => void download()}
            className="truncate font-bold after:absolute after:inset-0 after:rounded-[inherit]"
          >
            {name}
          </button>
          {description && (
            <Tooltip
              id={`document-description-${id}`}
              placement="top"
              label={description}
              className="relative z-1 hidden shrink-0 md:block"
            >
              <span className="grid size-6 place-items-center text-neutral-medium">
                <KitIcon name="InfoCircleOutline" />
              </span>
            </Tooltip>
          )}
        </div>
      </div>
      <div className="flex shrink-0 items-center md:gap-2">
        {isAdmin && <DocumentPin documentId={id} highlight={highlight} />}
        <IconButton
          size="small"
          icon="DownloadOutline"
          label={t("companyDrive.common.content.type.document.download", { name })}
          loading={isDownloading}
          onClick={() => void download()}
        />
        {isAdmin && <DocumentMenu documentLine={documentLine} />}
      </div>
    </>
  );
};
