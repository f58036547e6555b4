/*
 * Shows either the folder form or the import form in one dialog, depending on the addition. While
 * an import runs, the form reports itself busy and the dialog refuses to close.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { DocumentImportForm } from "../document-import/DocumentImportForm";
import { usePublishDocument } from "../document-import/usePublishDocument";
import type { DriveAddPanelProps } from "./DriveAddMenu";
import { FolderCreateDialog } from "./FolderCreateDialog";

/**
 * Links an addition to its translation key: "addFolder" gives
 * companyDrive.admin.modal.folderCreate.title.
 */
const titles = { addFolder: "folderCreate", importDocument: "documentCreate" } as const;

const DriveAddPanel = ({ opened, addition, folderId, onClose }: DriveAddPanelProps) => {
  const { t } = useTranslation("translation");
  const publishDocument = usePublishDocument();
  const [isImporting, setIsImporting] = useState(false);

  return (
    <Dialog
      opened={opened}
      // Files on their way would go on unseen, and their failures with them.
      onOpenChange={() => isImporting || onClose()}
      closable={!isImporting}
      title={t(`companyDrive.admin.modal.${titles[addition]}.title`)}
    >
      {addition === "addFolder" ? (
        <FolderCreateDialog folderId={folderId} onFolderCreated={onClose} />
      ) : (
        <DocumentImportForm
          folderId={folderId}
          onBusyChange={setIsImporting}
          onDocumentCreated={(documents) => {
            // Closes first, as publishing ends on another page.
            onClose();
            const [document] = documents;
            // A post can target one document only, so an import of one drafts a post and an import
            // of three just closes.
            if (document && documents.length === 1) void publishDocument(document);
          }}
        />
      )}
    </Dialog>
  );
};

export default DriveAddPanel;
