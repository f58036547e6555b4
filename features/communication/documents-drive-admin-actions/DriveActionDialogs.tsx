import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";
import { useDriveAction } from "./DriveActionContext";

export interface DriveActionPanelsProps {
  opened: boolean;
  /** The folder that the page shows. */
  folderId: string;
}

const DriveActionPanels = lazyOverlay<DriveActionPanelsProps>(() => import("./DriveActionPanels"));

/** The dialog of what an administrator has chosen in a menu. */
export const DriveActionDialogs = ({ folderId }: { folderId: string }) => (
  <DriveActionPanels opened={useDriveAction().actionModalOpen !== undefined} folderId={folderId} />
);
