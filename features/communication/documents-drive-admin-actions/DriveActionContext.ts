import { createContext, useContext } from "react";

/** The dialogs that a menu can open. */
export type DriveAction =
  | "FOLDER_UPDATE"
  | "FOLDER_DOWNLOAD"
  | "FOLDER_DELETE"
  | "DOCUMENT_UPDATE"
  | "DOCUMENT_DELETE";

interface OpenAction {
  actionModalOpen?: DriveAction;
  folderActionId?: string;
  documentActionId?: string;
}

interface DriveActionState extends OpenAction {
  /** Opens a dialog in place of any other. */
  openAction: (action: OpenAction) => void;
  resetActionState: () => void;
}

const nothing = () => {};

export const DriveActionContext = createContext<DriveActionState>({
  openAction: nothing,
  resetActionState: nothing,
});

/** What an administrator is about to do on a page of the drive. */
export const useDriveAction = () => useContext(DriveActionContext);
export type { OpenAction };
